using Zuvanta.Online;
using Zuvanta.Server.Battle;

namespace Zuvanta.Server.Tests.Battle;

/// <summary>A server whose battle rooms don't wait long, and games that play there.</summary>
public abstract class BattleFixture : ServerFixture
{
    readonly List<OnlineGame> games = [];

    public override async Task DisposeAsync()
    {
        foreach (var game in games) await game.DisposeAsync();
        await base.DisposeAsync();
    }

    /// <summary>Tests that must not be overtaken on a busy machine set another one until they are ready.</summary>
    private protected static Pace Pace { get; } = new()
    {
        Opponent = TimeSpan.FromMilliseconds(300),
        Return = TimeSpan.FromMilliseconds(300),
    };

    private protected override void Adjust(ServerSettings settings) => settings.Pace = Pace;

    /// <summary>A player's game, signed in to the battle rooms.</summary>
    protected async Task<OnlineGame> Play(GameClient client)
    {
        var game = new OnlineGame(client);
        games.Add(game);
        await game.SignIn(Address);
        return game;
    }

    /// <summary>Two players who have found each other.</summary>
    protected async Task<(OnlineGame First, OnlineGame Second)> Match()
    {
        var (one, other) = (await Play(await NewClient().Join("はな")), await Play(await NewClient().Join("つき")));
        await Task.WhenAll(one.Enter(takesComputer: false), other.Enter(takesComputer: false));
        Assert.Equal(one.RoomId, other.RoomId);
        return one.Seats[0] == one.User ? (one, other) : (other, one);
    }

    /// <summary>Two friends of whom one has joined the other's room.</summary>
    protected async Task<(OnlineGame Host, OnlineGame Guest)> MatchFriends()
    {
        var (host, guest) = (await Play(await NewClient().Join("はな")), await Play(await NewClient().Join("つき")));
        string password = await host.Reserve();
        Assert.Equal(0, await guest.Join(password));
        await Task.WhenAll(host.Begin(), guest.Begin());
        return (host, guest);
    }

    /// <summary>From now on there is no room to store the end of a match.</summary>
    protected async Task FillDisk()
    {
        await Execute("CREATE TRIGGER big AFTER DELETE ON rooms BEGIN INSERT INTO accounts VALUES (old.room_id, zeroblob(1000000)); END");
        await Execute("PRAGMA max_page_count = 1");
    }

    protected Task MakeRoom() => Execute("PRAGMA max_page_count = 1000000");

    /// <summary>What a match has brought its player.</summary>
    protected static Task<NetworkGame.ResutData> ResultOf(OnlineGame game, string? room = null) =>
        game.Player.Get<NetworkGame.ResutData>($"online/get_result_data?room_id={room ?? game.RoomId}");

    protected static async Task<UserDataJSONFormatChild> DataOf(OnlineGame game) => (await game.Player.Get<UserDataJSONFormat>("users")).user_data;

    Task Execute(string sql) => PlayerData.Change(work =>
    {
        work.Data.Execute(sql);
        return true;
    });
}
