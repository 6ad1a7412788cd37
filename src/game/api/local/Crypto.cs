using System.Security.Cryptography;

namespace Zuvanta.Api;

/// <summary>Ciphers the files that the game keeps on this machine, each kind with a key of its own.</summary>
public static class Crypto
{
    /// <summary>Keys by kind, 32 hexadecimal digits each. They come from the settings; files written with other ones can't be read.</summary>
    public static string[] guids { get; set; } = ["", "", "", ""];

    public static string link(Key key) => guids[(int)key];

    /// <summary>The text as it is if it can't be ciphered, as without a key.</summary>
    public static string encrypt(string text, Key key) => Try(Util.encAes256, text, key);

    /// <summary>The text as it is if it wasn't ciphered with this key.</summary>
    public static string decrypt(string text, Key key) => Try(Util.decAes256, text, key);

    static string Try(Func<string, string, string> cipher, string text, Key key)
    {
        if (link(key).Length == 0) return text;
        try
        {
            return cipher(text, link(key));
        }
        catch (Exception e) when (e is FormatException or CryptographicException or ArgumentException)
        {
            return text;
        }
    }

    public enum Key { None, Account, Settings, Dummy, Max }
}
