using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zuvanta.Platform;

/// <summary>The packed list of all content: which addresses there are, what each one is and in which bundle it lies.</summary>
public sealed partial class CatalogueIndex
{
    public const string FileName = "catalogue.json";

    /// <summary>Changes whenever any content does.</summary>
    public string Version { get; init; } = "";

    /// <summary>The labels that exist, also those that no asset carries.</summary>
    public string[] Labels { get; init; } = [];

    public Dictionary<string, BundleInfo> Bundles { get; init; } = [];

    public Dictionary<string, AssetInfo> Assets { get; init; } = [];

    public static CatalogueIndex Read(Stream stream) =>
        JsonSerializer.Deserialize(stream, Json.Default.CatalogueIndex)
        ?? throw new InvalidDataException("The catalogue is empty.");

    public void Write(Stream stream) => JsonSerializer.Serialize(stream, this, Json.Default.CatalogueIndex);

    [JsonSourceGenerationOptions(
        PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault)]
    [JsonSerializable(typeof(CatalogueIndex))]
    sealed partial class Json : JsonSerializerContext;
}
