using System.Text;

namespace Zuvanta.Api;

/// <summary>A text with its checksum, so that a damaged file shows.</summary>
public sealed class CheckSumData
{
    public string? data;

    /// <summary>Over the UTF-8 bytes of the text itself, not of its form in JSON.</summary>
    public uint sum;

    public static string create(string json)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(json);
        return CUtil.toJson(new CheckSumData { data = json, sum = SaveLoad2.GetCheckSum(bytes, bytes.Length) }, prettyPrint: false);
    }

    /// <summary>The text, or none when the sum is another one; throws if there is no text at all.</summary>
    public static string? check(string json)
    {
        var read = CUtil.fromJson<CheckSumData>(json);
        string data = read?.data ?? throw new InvalidDataException("There is nothing in it.");
        byte[] bytes = Encoding.UTF8.GetBytes(data);
        return SaveLoad2.CheckSum(bytes, bytes.Length, read.sum) ? data : null;
    }
}
