using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Zuvanta;

/// <summary>Small tools that screens of all kinds use: JSON, diagnostics, files, pictures from the web.</summary>
public static partial class CUtil
{
    /// <summary>Seconds without progress after which a download is given up.</summary>
    const float WebTimeout = 10;

    static readonly JsonSerializerOptions compact = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepUsualValues } },
    };

    static readonly JsonSerializerOptions pretty = new(compact) { WriteIndented = true };

    public static string toJson(object? obj, bool prettyPrint = true) => JsonSerializer.Serialize(obj, prettyPrint ? pretty : compact);

    public static T? fromJson<T>(string json) => JsonSerializer.Deserialize<T>(json, compact);

    /// <summary>Writes a line that names the code it comes from.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void log(string fmt, params object?[] args) => log(2, fmt, args);

    /// <inheritdoc cref="log(string, object?[])"/>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void TRACE(string fmt, params object?[] args) => log(2, fmt, args);

    /// <summary>Writes a line that names the caller, or with a greater depth the caller's caller.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void log(int depth, string fmt, params object?[] args)
    {
        var frame = new StackFrame(depth, needFileInfo: true);
        var method = frame.GetMethod();
        string place = $"{Path.GetFileName(frame.GetFileName())}({frame.GetFileLineNumber()}) {method?.DeclaringType?.Name}.{method?.Name}()";
        try
        {
            string message = string.Format(fmt, args);
            DebugLogger.Log($"{DateTime.Now:HH:mm:ss.fff} [{Environment.CurrentManagedThreadId}] {place} {message}");
        }
        catch (FormatException e)
        {
            DebugLogger.LogError(e);
            DebugLogger.LogError($"[ERROR] fmt='{fmt}'");
        }
    }

    public static string getPathForDoc(string filename) => Path.Combine(UserFolder.Data, filename);

    /// <summary>Writes an object as JSON; false if that fails, and the old file stays whole.</summary>
    public static bool saveToFile(string filename, object? data)
    {
        try
        {
            SafeFile.Write(filename, JsonSerializer.SerializeToUtf8Bytes(data, pretty));
            return true;
        }
        catch (Exception e) when (IsFileError(e))
        {
            DebugLogger.LogWarning($"{filename} can't be written: {e.Message}");
            return false;
        }
    }

    /// <summary>Reads what <see cref="saveToFile"/> has written; none if that fails.</summary>
    public static T? loadFromFile<T>(string filename)
    {
        try
        {
            return fromJson<T>(File.ReadAllText(filename));
        }
        catch (Exception e) when (IsFileError(e))
        {
            DebugLogger.LogWarning($"{filename} can't be read: {e.Message}");
            return default;
        }
    }

    /// <summary>Where the pointer is inside a rectangle; false when the rectangle has no extent.</summary>
    public static bool screenPointToLocalPointInRectangle(Rect rt, out Vector2 pt)
    {
        pt = rt.FromWorld(Pointers.Position);
        return pt.X < float.MaxValue;
    }

    /// <summary>Fetches a picture under the connecting sign; the callback gets none if that fails. One without a web address is taken from the game's content.</summary>
    public static Steps getWebTextureAsync(string url, Action<Sprite?> completed, bool useCache)
    {
        if (!Uri.IsWellFormedUriString(url, UriKind.Absolute))
        {
            var load = Catalogue.Load<Sprite>(url);
            yield return Wait.For(load);
            completed(load.Result);
            load.Release();
            yield break;
        }
        var request = new PictureRequest(url, useCache) { Timeout = 0 };
        var connecting = ConnectEffect.start(ConnectEffect.Type.None);
        try
        {
            yield return Wait.For(UWRUtil.send(request, WebTimeout));
        }
        finally
        {
            connecting.stop();
        }
        if (request.Picture == null) DebugLogger.LogWarning($"{url}: {request.Error}");
        completed(request.Picture);
    }

    static bool IsFileError(Exception e) => e is IOException or UnauthorizedAccessException or JsonException or NotSupportedException or ArgumentException;

    /// <summary>A null for what can't be without a value, as a list, leaves the record's own.</summary>
    static void KeepUsualValues(JsonTypeInfo type)
    {
        foreach (var field in type.Properties)
        {
            if (field is not { IsSetNullable: false, PropertyType.IsValueType: false, Set: { } set }) continue;
            field.Set = (record, value) =>
            {
                if (value != null) set(record, value);
            };
        }
    }
}
