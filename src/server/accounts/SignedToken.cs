using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Zuvanta.Server.Accounts;

/// <summary>A text that proves for some time that this server has named somebody for a purpose.</summary>
sealed class SignedToken(string purpose, TimeSpan lifetime)
{
    /// <summary>Leads from the game server's login to the sign-in service. It names the account by its mark and so ends with the password.</summary>
    public static readonly SignedToken Custom = new("custom", TimeSpan.FromMinutes(10));

    /// <summary>Proves a user of the sign-in service to the game server. Games show the same one again when they have to sign in anew.</summary>
    public static readonly SignedToken Id = new("id", TimeSpan.FromDays(7));

    public string Issue(ServerSettings settings, string subject)
    {
        long end = (settings.Clock.GetUtcNow() + lifetime).ToUnixTimeSeconds();
        string claim = $"{subject}.{end}";
        return $"{claim}.{Sign(settings, claim)}";
    }

    /// <summary>Who was named; none if the token is false or too old.</summary>
    public string? Read(ServerSettings settings, string token)
    {
        int last = token.LastIndexOf('.');
        if (last < 0 || !Secret.AreEqual(token[(last + 1)..], Sign(settings, token[..last]))) return null;
        int middle = token.LastIndexOf('.', last - 1);
        long end = long.Parse(token.AsSpan(middle + 1, last - middle - 1), CultureInfo.InvariantCulture);
        return end > settings.Clock.GetUtcNow().ToUnixTimeSeconds() ? token[..middle] : null;
    }

    string Sign(ServerSettings settings, string claim) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Convert.FromHexString(settings.SigningKey), Encoding.UTF8.GetBytes($"{purpose}.{claim}")));
}
