using Microsoft.AspNetCore.Http;

namespace Zuvanta.Server.Hosting;

/// <summary>One request on its way to its answer.</summary>
sealed class Call(PlayerData playerData, Transaction data, HttpRequest request) : Work(playerData, data)
{
    Player? player;

    public Signature Signature { get; } = Signature.Read(request);

    /// <summary>The signed-in player for whom this is done.</summary>
    public Player Player
    {
        get => player ?? throw new InvalidOperationException("This request isn't made for a player.");
        set => player = value;
    }

    /// <summary>Where the game has found this server.</summary>
    public string Address => $"{request.Scheme}://{request.Host}";

    /// <summary>A value of the address; empty if there is none.</summary>
    public string Query(string name) => request.Query[name].ToString();

    /// <summary>The girl whom the address names.</summary>
    public string QueryGirl(string name) => Tables.Girls.ContainsKey(Query(name)) ? Query(name) : throw new Refusal(Refusal.Unreadable);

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
            case Access.Game or Access.GameOfPlayer when !Secret.AreEqual(request.Headers["tamsu-nezumi"].ToString(), Settings.ApiKey):
            case Access.Developer when !Settings.TakesDeveloperRequests || !Secret.AreEqual(request.Headers["zuvanta"].ToString(), Settings.DeveloperWord):
                throw new Refusal(Refusal.Forbidden);
            case Access.GameOfPlayer or Access.Developer:
                string user = Query("user_id");
                if (!Sessions.IsOpen(Data, user)) throw new Refusal(Refusal.NotSignedIn);
                Player = Find(user);
                break;
            case Access.Player:
                AdmitSigner();
                break;
            case Access.Visitor when Sessions.FindToken(Data, Signature) == null:
                throw new Refusal(Refusal.NotSignedIn);
        }
    }

    /// <summary>The player whom the address names.</summary>
    public Player FindNamed() => Account.Exists(Data, Query("user_id")) ? Find(Query("user_id")) : throw new Refusal(Refusal.Unreadable);

    /// <summary>Lets in the player who has signed the request.</summary>
    public void AdmitSigner()
    {
        string named = Query("user_id");
        if (Sessions.FindToken(Data, Signature) == null || named.Length > 0 && named != Signature.User)
            throw new Refusal(Account.Exists(Data, Signature.User) ? Refusal.NotSignedIn : Refusal.NoAccount);
        Player = Find(Signature.User);
        Presence.Note(Signature.User);
    }
}
