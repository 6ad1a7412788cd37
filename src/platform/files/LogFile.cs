using System.Text;

namespace Zuvanta.Platform;

/// <summary>A file for the lines of a game without a console. What can't be written, as on a full disk, is lost, and the game goes on.</summary>
public sealed class LogFile : TextWriter
{
    const int LongestKept = 1_000_000;

    readonly string path;

    public override Encoding Encoding => Encoding.UTF8;

    /// <summary>What earlier runs have written stays until it gets long: it may tell why they have ended.</summary>
    public LogFile(string path)
    {
        this.path = path;
        Try(() =>
        {
            if (new FileInfo(path) is { Exists: true, Length: > LongestKept } file) file.Delete();
        });
    }

    public override void Write(char value) => Write(value.ToString());

    public override void Write(string? value) => Try(() => File.AppendAllText(path, value));

    public override void WriteLine(string? value) => Write(value + Environment.NewLine);

    static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // There is nowhere to tell it.
        }
    }
}
