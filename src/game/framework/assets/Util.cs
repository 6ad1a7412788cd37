using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Zuvanta.Framework;

/// <summary>Ciphers texts for content that isn't meant to be read outside of the game.</summary>
public static class Util
{
    const int KeySize = 32, VectorSize = 16;

    /// <summary>The company that builds the game, a setting of the build; content is packed for it.</summary>
    static readonly string companyName = typeof(Util).Assembly.GetCustomAttribute<AssemblyCompanyAttribute>()!.Company;

    public static string encrypt(string text) => encAes256(text, companyName);

    public static string decrypt(string text) => decAes256(text, companyName);

    public static string encAes256(string text, string key) =>
        Convert.ToBase64String(aes256(Encoding.UTF8.GetBytes(text), encrypt: true, Encoding.UTF8.GetBytes(key)));

    /// <summary>Throws <see cref="FormatException"/> or <see cref="CryptographicException"/> when the text wasn't made with this key.</summary>
    public static string decAes256(string base64, string key) =>
        Encoding.UTF8.GetString(aes256(Convert.FromBase64String(base64), encrypt: false, Encoding.UTF8.GetBytes(key)));

    /// <summary>Ciphers or deciphers; keys and vectors that are too short are filled up with zeros.</summary>
    public static byte[] aes256(byte[] data, bool encrypt, byte[] key, byte[]? iv = null)
    {
        using var aes = Aes.Create();
        aes.Key = Fill(key, KeySize);
        byte[] vector = Fill(iv ?? [], VectorSize);
        return encrypt ? aes.EncryptCbc(data, vector) : aes.DecryptCbc(data, vector);
    }

    /// <summary>Seconds since the beginning of 1970, in universal time.</summary>
    public static double currentTime() => (DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds;

    static byte[] Fill(byte[] data, int size)
    {
        var filled = new byte[size];
        data.CopyTo(filled, 0);
        return filled;
    }
}
