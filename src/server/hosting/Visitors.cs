using System.Net;
using Microsoft.AspNetCore.Http;

namespace Zuvanta.Server.Hosting;

/// <summary>
/// Keeps web pages out. A browser sends their requests to any server that it can reach, also to one that only this machine reaches, and says where
/// the page comes from (Origin). A page whose name has been made to lead here calls the server by that name (Host).
/// </summary>
sealed class Visitors(IPAddress address)
{
    public Task Admit(HttpContext context, RequestDelegate next)
    {
        if (IsWelcome(context.Request)) return next(context);
        context.Response.StatusCode = Refusal.Forbidden;
        return Task.CompletedTask;
    }

    bool IsWelcome(HttpRequest request)
    {
        string origin = request.Headers.Origin.ToString();
        if (origin.Length > 0 && !string.Equals(origin, $"{request.Scheme}://{request.Host}", StringComparison.OrdinalIgnoreCase)) return false;
        // Whoever lets other machines in chooses the names by which they find the server.
        return !IPAddress.IsLoopback(address) || IsThisMachine(request.Host.Host);
    }

    static bool IsThisMachine(string host) =>
        host.Equals("localhost", StringComparison.OrdinalIgnoreCase) || IPAddress.TryParse(host, out var named) && IPAddress.IsLoopback(named);
}
