using Microsoft.AspNetCore.Http;
using Zuvanta.Server.Accounts;
using Zuvanta.Server.Players;
using Zuvanta.Server.Storage;
using Zuvanta.Server.Tables;

namespace Zuvanta.Server.Hosting;

/// <summary>One request on its way to its answer.</summary>
sealed class Call(ServerSettings settings, GameTables tables, Transaction data, HttpRequest request)
{
    Player? player;

    public ServerSettings Settings => settings;

    public GameTables Tables => tables;

    /// <summary>What is done to it counts only if the request is answered.</summary>
    public Transaction Data => data;

    public Signature Signature { get; } = Signature.Read(request);

    public DateTimeOffset Now { get; } = settings.Clock.GetUtcNow();

    /// <summary>The signed-in player for whom this is done.</summary>
    public Player Player
    {
        get => player ?? throw new InvalidOperationException("This request isn't made for a player.");
        set => player = value;
    }

    public bool HasPlayer => player != null;

    /// <summary>A value of the address; empty if there is none.</summary>
    public string Query(string name) => request.Query[name].ToString();

    /// <summary>The girl whom the address names.</summary>
    public string QueryGirl(string name) => tables.Girls.ContainsKey(Query(name)) ? Query(name) : throw new Refusal(Refusal.Unreadable);

    /// <summary>The one of the player's girls whom the address names.</summary>
    public string QueryOwnedGirl()
    {
        string girl = QueryGirl("char_id");
        return Player.Get<Companions>().bonds.ContainsKey(girl) ? girl : throw new Refusal(Refusal.Unreadable);
    }

    /// <summary>Lets in who may make such a request, and nobody else.</summary>
    public void Admit(Access access)
    {
        switch (access)
        {
            case Access.Game or Access.GameOfPlayer when !Secret.AreEqual(request.Headers["tamsu-nezumi"].ToString(), settings.ApiKey):
            case Access.Developer when !settings.TakesDeveloperRequests || !Secret.AreEqual(request.Headers["zuvanta"].ToString(), settings.DeveloperWord):
                throw new Refusal(Refusal.Forbidden);
            case Access.GameOfPlayer or Access.Developer:
                string user = Query("user_id");
                if (!Sessions.IsOpen(data, user)) throw new Refusal(Refusal.NotSignedIn);
                Player = new(data, user);
                break;
            case Access.Player:
                AdmitSigner();
                break;
        }
    }

    /// <summary>Lets in the player who has signed the request.</summary>
    public void AdmitSigner()
    {
        string named = Query("user_id");
        if (Sessions.FindToken(data, Signature) == null || named.Length > 0 && named != Signature.User)
            throw new Refusal(Account.Exists(data, Signature.User) ? Refusal.NotSignedIn : Refusal.NoAccount);
        Player = new(data, Signature.User);
    }
}
