using System.Collections.Concurrent;
using Zuvanta.Platform;

namespace Zuvanta.Tests;

/// <summary>Collects what the program logs while a test runs.</summary>
public sealed class LogCapture : IDisposable
{
    readonly Action<LogLevel, string> before = Log.Sink;
    readonly ConcurrentQueue<string> lines = [];

    public IReadOnlyList<string> Lines => [.. lines];

    public LogCapture() => Log.Sink = (_, text) => lines.Enqueue(text);

    public void Dispose() => Log.Sink = before;
}
