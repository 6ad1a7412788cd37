using System.Security.Cryptography;
using System.Text;

namespace Zuvanta.Server.Accounts;

/// <summary>
/// Replies to requests that changed something. A game that has lost a reply repeats the request with the same token and gets the same reply again;
/// nothing is done twice. Without that token nobody can read them.
/// </summary>
static class StoredReplies
{
    const int KeyLength = 32, TagLength = 16;

    /// <summary>Each key is used once, for the one reply to the one request from which it is derived.</summary>
    static readonly byte[] nonce = new byte[12];

    public static byte[]? Find(Transaction data, string token, string request)
    {
        var (id, key) = Derive(token, request);
        if (data.Find<byte[]>("SELECT reply FROM replies WHERE request = @1", id) is not { } stored) return null;
        byte[] reply = new byte[stored.Length - TagLength];
        using var cipher = new AesGcm(key, TagLength);
        cipher.Decrypt(nonce, stored.AsSpan(TagLength), stored.AsSpan(0, TagLength), reply);
        return reply;
    }

    /// <param name="tokenNumber">The reply is forgotten together with this token.</param>
    public static void Keep(Transaction data, string token, long tokenNumber, string request, byte[] reply)
    {
        var (id, key) = Derive(token, request);
        byte[] stored = new byte[TagLength + reply.Length];
        using var cipher = new AesGcm(key, TagLength);
        cipher.Encrypt(nonce, reply, stored.AsSpan(TagLength), stored.AsSpan(0, TagLength));
        data.Execute("INSERT INTO replies VALUES (@1, @2, @3)", id, tokenNumber, stored);
    }

    static (byte[] Id, byte[] Key) Derive(string token, string request)
    {
        // The request itself may be longer than what keys can be derived from.
        byte[] info = SHA256.HashData(Encoding.UTF8.GetBytes(request));
        byte[] both = HKDF.DeriveKey(HashAlgorithmName.SHA256, Encoding.UTF8.GetBytes(token), 2 * KeyLength, info: info);
        return (both[..KeyLength], both[KeyLength..]);
    }
}
