using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zuvanta.Framework;

/// <summary>How a bundle file is to be read; the catalogue carries it in ciphered form.</summary>
/// <param name="compression">"LZMA" when the server's file is compressed and must be expanded on arrival.</param>
/// <param name="key">Password of the file's cipher; none when it lies in the clear.</param>
public sealed record QrvRequestData(string compression = "", string key = "")
{
    [JsonIgnore]
    public bool isRecompress => compression == "LZMA";

    /// <summary>Reads what <see cref="ToString"/> has written; an empty text stands for a plain file.</summary>
    public static QrvRequestData Parse(string text)
    {
        if (text == "") return new QrvRequestData();
        try
        {
            return JsonSerializer.Deserialize<QrvRequestData>(Util.decrypt(text)) ?? throw new JsonException("There is nothing in it.");
        }
        catch (Exception e)
        {
            throw new InvalidDataException($"error='{e.Message}'", e);
        }
    }

    public override string ToString() => this == new QrvRequestData() ? "" : Util.encrypt(JsonSerializer.Serialize(this));

    /// <summary>Reads from, or writes to, a bundle file in the clear. Its name on the server or in the installation belongs to the cipher.</summary>
    public Stream Decipher(Stream stream, string file) =>
        key == "" ? stream : new SeekableAesStream(stream, key, Path.GetFileNameWithoutExtension(file));
}
