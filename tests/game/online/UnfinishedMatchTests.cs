namespace Zuvanta.Tests;

/// <summary>A game that ends in the middle of a match takes its server with it. Both find the match again.</summary>
public sealed class UnfinishedMatchTests : OnlineStage
{
    [Theory]
    [InlineData(GameKoikoi2.Mode.HandSelect, 5)]
    [InlineData(GameKoikoi2.Mode.HandMove, 30)]
    [InlineData(GameKoikoi2.Mode.OyaSelect, 1)]
    public void The_match_goes_on_after_the_next_start(GameKoikoi2.Mode mode, int moves)
    {
        StartGame();
        Tap("tamsuBattleButton");
        PlayUntil(() => Match is { } match && match.activeMode == mode && GlobalStates.networkDataRoomObj.client_param.kifu.Count >= moves);
        string room = GlobalStates.networkDataRoomObj.room_id;
        RestartServer();
        Restart();
        Await(static () => Match == null);
        Await(static () => Match != null);
        PlayUntil(static () => IsAtResult);
        Assert.Equal(room, GlobalStates.networkDataRoomObj.room_id);
        Assert.Equal(0, Match!.networkResultData!.err);
    }
}
