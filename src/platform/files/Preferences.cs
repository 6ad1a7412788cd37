using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zuvanta.Platform;

/// <summary>The player's small settings by key. A key that was never set answers none, which is not the same as 0 or "".</summary>
public static class Preferences
{
    const string FileName = "preferences.json";

    static string loadedFrom = "";
    static JsonObject values = [];
    static bool changed;

    static JsonObject Values
    {
        get
        {
            string file = Path.Combine(UserFolder.Data, FileName);
            if (file == loadedFrom) return values;
            loadedFrom = file;
            changed = false;
            return values = Load(file);
        }
    }

    public static int? GetInt(string key) => Get<int>(key);

    public static float? GetFloat(string key) => Get<float>(key);

    public static string? GetString(string key) => Values[key] is JsonValue value && value.TryGetValue(out string? text) ? text : null;

    public static void Set(string key, int value) => Set(key, JsonValue.Create(value));

    public static void Set(string key, float value) => Set(key, JsonValue.Create(value));

    public static void Set(string key, string value) => Set(key, JsonValue.Create(value));

    public static void Delete(string key) => changed |= Values.Remove(key);

    /// <summary>Writes what was set since the last time; a crash before leaves the old settings whole. If that fails, as on a full disk, the next time tries again.</summary>
    public static void Save()
    {
        if (!changed) return;
        try
        {
            SafeFile.Write(loadedFrom, JsonSerializer.SerializeToUtf8Bytes(Values));
            changed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The settings can't be written: {error.Message}");
        }
    }

    static T? Get<T>(string key) where T : struct => Values[key] is JsonValue value && value.TryGetValue(out T number) ? number : null;

    static void Set(string key, JsonNode? value)
    {
        Values[key] = value;
        changed = true;
    }

    static JsonObject Load(string file)
    {
        if (!File.Exists(file)) return [];
        try
        {
            return JsonNode.Parse(File.ReadAllBytes(file)) as JsonObject ?? throw new JsonException("There are no settings in it.");
        }
        catch (JsonException e)
        {
            string kept = file + ".damaged";
            File.Move(file, kept, overwrite: true);
            Log.Warning($"The settings can't be read and start afresh; the old file is kept as {kept}. {e.Message}");
            return [];
        }
    }
}
