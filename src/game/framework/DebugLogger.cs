namespace Zuvanta.Framework;

/// <summary>Writes the game's diagnostics to the log. Names, passwords, tokens and keys of players don't belong there.</summary>
public static class DebugLogger
{
    public static void Log(object? o) => Platform.Log.Info($"{o}");

    public static void LogFormat(string format, params object?[] args) => Log(Fill(format, args));

    public static void LogWarning(object? o) => Platform.Log.Warning($"{o}");

    public static void LogWarningFormat(string format, params object?[] args) => LogWarning(Fill(format, args));

    public static void LogError(object? o) => Platform.Log.Error($"{o}");

    public static void LogErrorFormat(string format, params object?[] args) => LogError(Fill(format, args));

    /// <summary>For lines that a developer must not overlook, so they stand out like errors.</summary>
    public static void LogDebug(object? o) => LogError(o);

    public static void LogDebugFormat(string format, params object?[] args) => LogErrorFormat(format, args);

    static string Fill(string format, object?[] args) => string.Format(format, args);
}
