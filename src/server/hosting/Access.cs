namespace Zuvanta.Server.Hosting;

/// <summary>Who may make a request.</summary>
enum Access
{
    Anyone,

    /// <summary>Games that know the server's key.</summary>
    Game,

    /// <summary>Such games, for the player whom the address names and who must be signed in.</summary>
    GameOfPlayer,

    /// <summary>A signed-in player, for herself.</summary>
    Player,

    /// <summary>A signed-in player who wants to know something about the one whom the address names.</summary>
    Visitor,

    /// <summary>Those who know the developers' word, if the server takes their requests.</summary>
    Developer,
}
