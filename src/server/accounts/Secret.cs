using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Zuvanta.Server.Accounts;

/// <summary>Passwords and tokens: how they are made, and what may be kept of them.</summary>
static class Secret
{
    /// <summary>Letters that can be copied from paper without taking one for another.</summary>
    const string Alphabet = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    const int SaltLength = 16, HashLength = 32;

    /// <summary>All passwords are made here and long, so that it needn't take long to hash one.</summary>
    const int Rounds = 20_000;

    public static string NewPassword(int length) => RandomNumberGenerator.GetString(Alphabet, length);

    public static string NewToken() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    /// <summary>What is kept of a token: too long to be guessed, it needs no salt.</summary>
    public static byte[] HashToken(string token) => SHA256.HashData(Encoding.UTF8.GetBytes(token));

    /// <summary>What is kept of a password: the rounds, the salt and the hash.</summary>
    public static string HashPassword(string password)
    {
        byte[] salt = RandomNumberGenerator.GetBytes(SaltLength);
        return $"{Rounds}.{Convert.ToHexString(salt)}.{Convert.ToHexString(Hash(password, salt, Rounds))}";
    }

    public static bool IsPassword(string password, string kept)
    {
        string[] parts = kept.Split('.');
        byte[] hash = Hash(password, Convert.FromHexString(parts[1]), int.Parse(parts[0], CultureInfo.InvariantCulture));
        return CryptographicOperations.FixedTimeEquals(hash, Convert.FromHexString(parts[2]));
    }

    /// <summary>Compares without telling by its time how much was right.</summary>
    public static bool AreEqual(string one, string other) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(one), Encoding.UTF8.GetBytes(other));

    static byte[] Hash(string password, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA256, HashLength);
}
