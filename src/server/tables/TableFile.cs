using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zuvanta.Server.Tables;

/// <summary>Reads tables so strictly that a slip in one is told at the start, with its place.</summary>
static class TableFile
{
    static readonly JsonSerializerOptions options = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <summary>For tables of the very records that games are sent.</summary>
    static readonly JsonSerializerOptions records = new(options) { PropertyNamingPolicy = null, IncludeFields = true };

    public static T Read<T>(string folder, string name, bool isOfRecords)
    {
        string path = Path.Combine(folder, name);
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(path), isOfRecords ? records : options) ?? throw new JsonException("There is nothing in it.");
        }
        catch (Exception error) when (error is JsonException or IOException)
        {
            throw new InvalidDataException($"The table {path} can't be read: {error.Message}", error);
        }
    }
}
