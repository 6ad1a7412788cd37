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
    /// <summary>Runs a reading; false, with a line in the log, if it met something of the wrong kind.</summary>
    public static bool TryRead(Action read)
    {
        try
        {
            read();
            return true;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException or OverflowException)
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

    /// <param name="before">Hears of each field before it is read.</param>
    public static void Fill(object record, JsonElement source, Action<string>? before = null)
    {
        foreach (var field in FieldsOf(record.GetType()))
        {
            before?.Invoke(field.Name);
            if (Find(source, field.Name) is { } value) Take(field.FieldType, value, read => field.SetValue(record, read));
        }
    }

    /// <summary>None where the key is missing or null.</summary>
    public static JsonElement? Find(JsonElement source, string key) =>
        source.TryGetProperty(key, out var value) && value.ValueKind != JsonValueKind.Null ? value : null;

    /// <summary>Empty where there is none.</summary>
    public static string FindText(JsonElement source, string key) => Find(source, key) is { } value ? ReadText(value) : "";

    /// <summary>None where there is none.</summary>
    public static int? FindNumber(JsonElement source, string key) => Find(source, key) is { ValueKind: JsonValueKind.Number } value ? value.GetInt32() : null;

    public static bool FindFlag(JsonElement source, string key) => Find(source, key) is { ValueKind: JsonValueKind.True };

    /// <summary>A text, or a number above 0 as one.</summary>
    public static string ReadText(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString()!,
        JsonValueKind.Number when value.TryGetInt64(out long number) && number > 0 => number.ToString(),
        _ => "",
    };

    /// <summary>Actions and seeds are longer than the numbers of JSON, so that they come as texts; 0 for what is none.</summary>
    public static ulong ReadAction(JsonElement value) =>
        ulong.TryParse(ReadText(value), NumberStyles.None, CultureInfo.InvariantCulture, out ulong action) ? action : 0;

    static FieldInfo[] FieldsOf(Type record) => record.GetFields(BindingFlags.Instance | BindingFlags.Public);

    /// <summary>Stores a value. One that has parts is stored before they are read, so that damage costs only what comes after it.</summary>
    static void Take(Type type, JsonElement value, Action<object> store)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) store(ReadText(value));
        else if (type == typeof(int)) store(value.GetInt32());
        else if (type == typeof(long)) store(value.GetInt64());
        else if (type == typeof(float)) store(value.GetSingle());
        else if (type == typeof(bool)) store(value.GetBoolean());
        else if (type == typeof(ulong)) store(ReadAction(value));
        else
        {
            object read = Activator.CreateInstance(type)!;
            store(read);
            if (read is IList list) FillList(list, type.GetGenericArguments()[0], value);
            else if (read is IDictionary map) FillMap(map, type.GetGenericArguments()[1], value);
            else if (read is IReader reader) reader.ReadJson(value);
            else Fill(read, value);
        }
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
            if (IsOfKind(type, element)) Take(type, element, read => list.Add(read));
    }

    static void FillMap(IDictionary map, Type type, JsonElement value)
    {
        foreach (var member in value.EnumerateObject())
            if (IsOfKind(type, member.Value)) Take(type, member.Value, read => map[member.Name] = read);
    }

    static bool IsOfKind(Type type, JsonElement value) =>
        type == typeof(string) ? ReadText(value).Length > 0
        : type == typeof(ulong) || typeof(IEnumerable).IsAssignableFrom(type) || value.ValueKind == (type.IsPrimitive ? JsonValueKind.Number : JsonValueKind.Object);

    /// <summary>A record that comes in a form of its own.</summary>
    public interface IReader
    {
        void ReadJson(JsonElement source);
    }
}
