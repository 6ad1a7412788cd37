using System.Net;

namespace Zuvanta.Server.Battle;

/// <summary>A game that is connected, and who plays there.</summary>
sealed class Connection(GameSocket socket, IPAddress? machine)
{
    public GameSocket Socket => socket;

    /// <summary>Where the game runs.</summary>
    public IPAddress? Machine => machine;

    /// <summary>Stands in every message of the game.</summary>
    public string Token { get; } = Secret.NewToken();

    public long Since { get; } = Environment.TickCount64;

    /// <summary>None until the player has proved who she is, and after she has signed in elsewhere.</summary>
    public string? User { get; set; }

    /// <summary>The game has gone.</summary>
    public bool IsClosed { get; set; }

    /// <summary>The last match, also after its end: friends can ask for another one.</summary>
    public Room? Room { get; set; }

    public bool WantsRematch { get; set; }

    public void Tell(string api, object? content = null) => socket.Send(GameSocket.Compose(api, content));

    /// <summary>Tells the game that it can't go on like this.</summary>
    /// <param name="status">As of an HTTP reply.</param>
    public void Refuse(int status) => Tell("response_err", new { message = "", statusCode = status });
}
