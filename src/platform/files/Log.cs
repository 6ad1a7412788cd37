namespace Zuvanta.Platform;

/// <summary>The one place where the program writes what happened; any thread may write.</summary>
public static class Log
{
    /// <summary>Receives every line; writes to the error stream until it is replaced.</summary>
    public static Action<LogLevel, string> Sink { get; set; } = WriteToConsole;

    public static void Info(string text) => Sink(LogLevel.Info, text);

    public static void Warning(string text) => Sink(LogLevel.Warning, text);

    public static void Error(string text) => Sink(LogLevel.Error, text);

    /// <summary>Whoever starts the game by hand sees only what is wrong; a file that the lines are sent to gets all of them.</summary>
    static void WriteToConsole(LogLevel level, string text)
    {
        if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {text}");
        else if (Console.IsErrorRedirected) Console.Error.WriteLine(text);
    }
}
