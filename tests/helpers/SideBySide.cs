using System.Reflection;
using System.Text;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Zuvanta.Tests;

/// <summary>
/// Lets several processes share the tests of one program, whose stage exists only once in each. All know all tests, and each
/// test is run by whichever process takes it first; without a folder for their marks, everything runs here.
/// </summary>
public sealed class SideBySide(IMessageSink messages) : XunitTestFramework(messages)
{
    /// <summary>Names the folder in which a taken test leaves a mark.</summary>
    const string FolderVariable = "TESTS_TAKEN";

    static readonly string? folder = Environment.GetEnvironmentVariable(FolderVariable);

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) =>
        new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    static bool Take(IXunitTestCase test)
    {
        if (folder == null) return true;
        try
        {
            using var mark = new FileStream(Path.Combine(folder, test.UniqueID), FileMode.CreateNew);
            mark.Write(Encoding.UTF8.GetBytes(test.DisplayName));
            return true;
        }
        catch (IOException) when (File.Exists(Path.Combine(folder, test.UniqueID)))
        {
            return false;
        }
    }

    sealed class Executor(AssemblyName assembly, ISourceInformationProvider source, IMessageSink messages) : XunitTestFrameworkExecutor(assembly, source, messages)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> tests, IMessageSink results, ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, tests, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> tests, IMessageSink messages, IMessageSink results, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, tests, messages, results, options)
    {
        protected override async Task<RunSummary> RunTestCollectionAsync(IMessageBus bus, ITestCollection collection, IEnumerable<IXunitTestCase> tests, CancellationTokenSource stop)
        {
            var summary = new RunSummary();
            foreach (var test in tests)
                if (!stop.IsCancellationRequested && Take(test)) summary.Aggregate(await base.RunTestCollectionAsync(bus, collection, [test], stop));
            return summary;
        }
    }
}
