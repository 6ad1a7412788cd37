using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Zuvanta.Server.Hosting;

/// <summary>How records are written and read: their public fields, by their names.</summary>
static class Json
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        // A null where the record has no room for one is refused here, and not somewhere in an answer.
        RespectNullableAnnotations = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    const string TokenField = "csrf_token", ErrField = "err";

    public static byte[] Write(object value) => JsonSerializer.SerializeToUtf8Bytes(value, value.GetType(), Options);

    public static object? Read(byte[] text, Type type) => JsonSerializer.Deserialize(text, type, Options);

    /// <summary>Whether there is a null outside of fields, as in a list. Annotations are respected for fields only.</summary>
    public static bool HasHoles(byte[] text)
    {
        var reader = new Utf8JsonReader(text);
        for (var before = JsonTokenType.None; reader.Read(); before = reader.TokenType)
            if (reader.TokenType == JsonTokenType.Null && before != JsonTokenType.PropertyName) return true;
        return false;
    }

    /// <summary>Whether a reply tells the game that its request has been refused.</summary>
    public static bool IsRefusal(object reply) => reply.GetType().GetField(ErrField)?.GetValue(reply) is not (null or Err.None);

    /// <summary>Where a kind of reply carries the next request token; none if it doesn't.</summary>
    public static FieldInfo? FindToken(Type reply) => reply.GetField(TokenField);
}
