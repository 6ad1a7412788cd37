using System.Text;
using Microsoft.AspNetCore.Http;

namespace Zuvanta.Server.Hosting;

/// <summary>With what a player signs a request: the user id, and the token of the last reply.</summary>
readonly record struct Signature(string User, string Token)
{
    const string Scheme = "Basic ";

    /// <summary>Both empty if there is none, or none that can be read.</summary>
    public static Signature Read(HttpRequest request)
    {
        string header = request.Headers.Authorization.ToString();
        if (!header.StartsWith(Scheme, StringComparison.OrdinalIgnoreCase)) return new("", "");
        var bytes = new byte[header.Length];
        if (!Convert.TryFromBase64String(header[Scheme.Length..], bytes, out int length)) return new("", "");
        string text = Encoding.Latin1.GetString(bytes, 0, length);
        int colon = text.IndexOf(':');
        return colon < 0 ? new("", "") : new(text[..colon], text[(colon + 1)..]);
    }
}
