/*
 * Checks that the library built for C behaves like the managed code: a C program and PlayHere play
 * the same rules and seed, and their texts must be equal to the last character. PlayHere therefore
 * has to write what play.c prints, in the same order. Library, program and rules file share one
 * temporary folder, which is removed even after a failure.
 */
using System.Diagnostics;
using System.Text;

namespace Zuvanta.Engine.Tests;

/// <summary>The engine as a C library, played by a C program.</summary>
[Collection("current game")]
public sealed class NativeLibraryTests
{
    [Fact]
    public void C_program_plays_the_same_match()
    {
        string folder = Directory.CreateTempSubdirectory("brimwell").FullName;
        try
        {
            var rules = new byte[LibBrimwell.RulesSize];
            TestRules.Match().CopyTo(rules);
            File.WriteAllBytes(Path.Combine(folder, "rules"), rules);

            Run(folder, ProjectFolder.PathOf("tools/native"), folder);
            // The linker finds the library through -L, the started program through the rpath;
            // without the latter it would not look in the temporary folder.
            Run(folder, "gcc", "-o", $"{folder}/play", ProjectFolder.PathOf("tests/engine/native/play.c"), $"-L{folder}", "-l:libBrimwell.so", $"-Wl,-rpath,{folder}");
            Assert.Equal(PlayHere(rules), Run(folder, $"{folder}/play", "rules"));
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    static string PlayHere(byte[] rules)
    {
        var text = new StringBuilder();
        var evaluation = new byte[LibBrimwell.SeedEvaluationSize];
        LibBrimwell.BW_GetSeedEvaluation(rules, 5, 10, evaluation);
        text.Append($"{Checksum.Of<byte>(evaluation)}\n");

        LibBrimwell.BW_Initialize(rules, 5);
        text.Append($"{GameTranscript.Describe()}\n");
        while (LibBrimwell.BW_GetGameState() != (int)GameState.GameOver)
        {
            LibBrimwell.BW_MakeAction(LibBrimwell.BW_SelectAction(20, 0, 0, 0));
            text.Append($"{GameTranscript.Describe()}\n");
        }
        LibBrimwell.BW_Release();
        return text.ToString();
    }

    static string Run(string folder, string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { WorkingDirectory = folder, RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        // Read before waiting: a program that fills the pipe would otherwise block while this side
        // waits for its exit.
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        Assert.True(process.ExitCode == 0, $"{program} ended with {process.ExitCode}: {output}");
        return output;
    }
}
