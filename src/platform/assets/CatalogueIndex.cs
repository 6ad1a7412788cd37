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

    /// <summary>Assets of different kinds may share an address, such as the text that describes a figure and the sheet with its parts.</summary>
    public List<AssetInfo> Assets { get; init; } = [];

    /// <summary>Throws <see cref="InvalidDataException"/> when the file holds no catalogue.</summary>
    public static CatalogueIndex Read(string file) => Parse(File.ReadAllBytes(file), file);

    /// <summary>Throws <see cref="InvalidDataException"/>, naming the source, when the data holds no catalogue.</summary>
    public static CatalogueIndex Parse(byte[] data, string source)
    {
        try
        {
            var index = JsonSerializer.Deserialize(data, Json.Default.CatalogueIndex) ?? throw new JsonException("There is nothing in it.");
            if (index.Assets.Find(asset => !index.Bundles.ContainsKey(asset.Bundle)) is { } lost)
                throw new JsonException($"The bundle of {lost.Address} is missing.");
            return index;
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{source} is no catalogue: {e.Message}", e);
        }
    }

    public void Write(Stream stream) => JsonSerializer.Serialize(stream, this, Json.Default.CatalogueIndex);

    [JsonSourceGenerationOptions(
        PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault)]
    [JsonSerializable(typeof(CatalogueIndex))]
    sealed partial class Json : JsonSerializerContext;
}
