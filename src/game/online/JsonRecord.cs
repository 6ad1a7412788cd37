using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>
/// Fills records with what servers tell about matches, field by field. What is missing or null keeps the record's value, and lists and maps take
/// only elements of their kind. Any other value of the wrong kind throws; what stands before it has been read by then.
/// </summary>
public static class JsonRecord
{
    /// <summary>A record that comes in a form of its own.</summary>
    public interface IReader
    {
        void ReadJson(JsonElement source);
    }

    /// <summary>Runs a reading; false, with a line in the log, if it met something of the wrong kind.</summary>
    public static bool TryRead(Action read)
    {
        try
        {
            read();
            return true;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException)
        {
            DebugLogger.LogWarning($"A record of a match can't be read to its end: {e.Message}");
            return false;
        }
    }

    /// <summary>Gives a record the fields of another one.</summary>
    public static void Copy<T>(T from, T to) where T : class
    {
        foreach (var field in FieldsOf(typeof(T))) field.SetValue(to, field.GetValue(from));
    }

    public static T Read<T>(JsonElement source) where T : new()
    {
        var record = new T();
        Fill(record, source);
        return record;
    }

    public static void Fill(object record, JsonElement source)
    {
        foreach (var field in FieldsOf(record.GetType()))
            if (Find(source, field.Name) is { } value) field.SetValue(record, ReadValue(field.FieldType, value));
    }

    /// <summary>None where the key is missing or null.</summary>
    public static JsonElement? Find(JsonElement source, string key) =>
        source.TryGetProperty(key, out var value) && value.ValueKind != JsonValueKind.Null ? value : null;

    /// <summary>A text, or a number above 0 as one.</summary>
    public static string ReadText(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString()!,
        JsonValueKind.Number when value.TryGetInt64(out long number) && number > 0 => number.ToString(CultureInfo.InvariantCulture),
        _ => "",
    };

    /// <summary>Actions and seeds are longer than the numbers of JSON, so that they come as texts; 0 for what is none.</summary>
    public static ulong ReadAction(JsonElement value) =>
        ulong.TryParse(ReadText(value), NumberStyles.None, CultureInfo.InvariantCulture, out ulong action) ? action : 0;

    static FieldInfo[] FieldsOf(Type record) => record.GetFields(BindingFlags.Instance | BindingFlags.Public);

    static object ReadValue(Type type, JsonElement value)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return ReadText(value);
        if (type == typeof(int)) return value.GetInt32();
        if (type == typeof(long)) return value.GetInt64();
        if (type == typeof(float)) return value.GetSingle();
        if (type == typeof(bool)) return value.GetBoolean();
        if (type == typeof(ulong)) return ReadAction(value);
        object read = Activator.CreateInstance(type)!;
        if (read is IList list) FillList(list, type.GetGenericArguments()[0], value);
        else if (read is IDictionary map) FillMap(map, type.GetGenericArguments()[1], value);
        else if (read is IReader reader) reader.ReadJson(value);
        else Fill(read, value);
        return read;
    }

    /// <summary>A single text may stand for a list of one.</summary>
    static void FillList(IList list, Type type, JsonElement value)
    {
        if (value.ValueKind != JsonValueKind.Array)
        {
            if (type == typeof(string) && ReadText(value) is { Length: > 0 } text) list.Add(text);
            return;
        }
        foreach (var element in value.EnumerateArray())
            if (IsOfKind(type, element)) list.Add(ReadValue(type, element));
    }

    static void FillMap(IDictionary map, Type type, JsonElement value)
    {
        foreach (var member in value.EnumerateObject())
            if (IsOfKind(type, member.Value)) map[member.Name] = ReadValue(type, member.Value);
    }

    static bool IsOfKind(Type type, JsonElement value) =>
        type == typeof(string) ? ReadText(value).Length > 0
        : type == typeof(ulong) || typeof(IEnumerable).IsAssignableFrom(type) ? true
        : type.IsPrimitive ? value.ValueKind == JsonValueKind.Number
        : value.ValueKind == JsonValueKind.Object;
}
