using System.Text;
using System.Text.Json;

namespace Zuvanta.Api;

/// <summary>The form in which records are kept on this machine: JSON with its checksum, ciphered, as Base64.</summary>
static class LocalFile
{
    /// <summary>None if the file is damaged.</summary>
    public static T? Read<T>(string path, Crypto.Key key) where T : class
    {
        try
        {
            SafeFile.RemoveDrafts(path);
            if (CheckSumData.check(Crypto.decrypt(File.ReadAllText(path), key)) is { } json) return CUtil.fromJson<T>(json);
            DebugLogger.LogWarning($"{path} is damaged.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or InvalidDataException)
        {
            DebugLogger.LogWarning($"{path} can't be read: {e.Message}");
        }
        return null;
    }

    /// <summary>False if that fails; the old file is whole then.</summary>
    /// <param name="isSecret">Rather writes nothing than a record that everybody can read.</param>
    public static bool Write(string path, object record, Crypto.Key key, bool isSecret)
    {
        string text = CheckSumData.create(CUtil.toJson(record, prettyPrint: false));
        string ciphered = Crypto.encrypt(text, key);
        if (isSecret && ciphered == text)
        {
            DebugLogger.LogWarning($"{path} can't be ciphered.");
            return false;
        }
        try
        {
            SafeFile.Write(path, Encoding.UTF8.GetBytes(ciphered));
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DebugLogger.LogWarning($"{path} can't be written: {e.Message}");
            return false;
        }
    }

    /// <summary>Makes one file the same as another one, which is whole. If that fails, the next time tries again.</summary>
    public static void Copy(string from, string to)
    {
        try
        {
            byte[] data = File.ReadAllBytes(from);
            if (!File.Exists(to) || !File.ReadAllBytes(to).AsSpan().SequenceEqual(data)) SafeFile.Write(to, data);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DebugLogger.LogWarning($"{from} can't be copied: {e.Message}");
        }
    }

    /// <summary>Gives a damaged file another name, under which somebody may still look at it. If that fails, the next file takes its place.</summary>
    public static void PutAside(string path)
    {
        try
        {
            if (File.Exists(path)) File.Move(path, path + ".damaged", overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DebugLogger.LogWarning($"{path} can't be put aside: {e.Message}");
        }
    }
}
