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

    const string TokenField = "csrf_token";

    public static byte[] Write(object value) => JsonSerializer.SerializeToUtf8Bytes(value, value.GetType(), Options);

    public static object? Read(byte[] text, Type type) => JsonSerializer.Deserialize(text, type, Options);

    /// <summary>Where a kind of reply carries the next request token; none if it doesn't.</summary>
    public static FieldInfo? FindToken(Type reply) => reply.GetField(TokenField);
}
