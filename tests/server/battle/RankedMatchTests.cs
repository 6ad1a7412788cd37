using Zuvanta.Online;
using Zuvanta.Server.Battle;

namespace Zuvanta.Server.Tests.Battle;

public sealed class RankedMatchTests : BattleFixture
{
    [Fact]
    public async Task A_computer_player_sits_down_when_nobody_comes()
    {
        var client = await NewClient().Join();
        await using var game = new OnlineGame(client);
        var reply = await game.SignIn(Address);
        Assert.True(reply.GetProperty("auth").GetBoolean());
        Assert.False(reply.TryGetProperty("err", out _));
        await game.Enter();
        Assert.True(game.Room.GetProperty("bot").GetBoolean());
        Assert.Equal(2, game.Room.GetProperty("setting").EnumerateObject().Count());
        await game.Play();

        int own = Array.IndexOf(game.Seats, game.User);
        var result = await client.Get<NetworkGame.ResutData>($"online/get_result_data?room_id={game.RoomId}");
        Assert.Equal((0, game.Points[own]), (result.err, result.last_mon));
        Assert.True(result.zeni > 0 && result.bonus_item.Count > 0);
    }
}
