/*
 * Checks that the voice each player chooses for sanko is told by the battle rooms and played for
 * the right seat. The choices come first, the own through the game's client and the rival's by
 * plain requests, because the rooms send the appearances along with the new match.
 */
using System.Text.Json.Nodes;

namespace Zuvanta.Tests;

/// <summary>How girls are staged, in a match between two players.</summary>
public sealed class OnlineStagingTests : OnlineStage
{
    const string OwnCall = "30011101", RivalsCall = "30041101";

    static readonly (string Item, int Count)[] gifts = [("20010001", 10), ("20010002", 5), ("20010003", 3)];

    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    [Fact]
    public void Both_players_hear_what_each_has_chosen()
    {
        StartGame();
        foreach (var (item, count) in gifts)
            Ask<OutGameAPIDataManager.CharPresentResponseJSON>(status => Client.PostCharacterPresent(item, count, "001", Client.GetFullMainCharacterID(), status));
        OutGameAPIDataManager.JSONEffectItems own = new();
        own.sanko.voice = OwnCall;
        Ask<OutGameAPIDataManager.JSONEffectItems>(status => Client.SetEffect(own, Client.GetMainCharacterID(), status));

        using var rival = NewRival();
        foreach (var (item, count) in gifts)
            rival.Post("/api/v1/char/present", new() { ["variation_id"] = "10040011", ["present"] = new JsonObject { ["item_id"] = item, ["item_type"] = "001", ["quantity"] = count } });
        // The path has a query already, so Post joins user_id to it with an ampersand.
        rival.Post("/api/v1/users/effect?char_id=004", new() { ["sanko"] = new JsonObject { ["voice"] = RivalsCall } });
        Meet(rival);
        Await(static () => Match is { IsInit: true });
        Assert.Equal(OwnCall, rival.AppearanceOf(Client.userDataFromServer!.user_id).GetProperty("voice").GetProperty("sanko")[0].GetString());
        Assert.Equal(RivalsCall, rival.AppearanceOf(rival.User).GetProperty("voice").GetProperty("sanko")[0].GetString());
        int seat = GlobalStates.GetPlayerTeban();
        Hear(seat, "Voice_001/" + OwnCall);
        Hear(1 - seat, "Voice_004/" + RivalsCall);
    }

    /// <summary>
    /// Shows the yaku for one seat and waits until just this clip plays; with another one, Await
    /// would run out and fail the test. Waiting for the end of the animation keeps the two calls
    /// apart.
    /// </summary>
    void Hear(int seat, string call)
    {
        var clip = Catalogue.LoadNow<SoundClip>(call).Result!;
        bool isOver = false;
        YakuAnime2.GetInstance()!.Show(seat, Yakus.Sanko, 0, () => isOver = true);
        // The own seat's source speaks for both players.
        Await(() => GameVoice.OfSeat(0)!.audioSource is { IsPlaying: true } voice && voice.Clip == clip);
        Await(() => isOver);
    }

    /// <summary>
    /// Waits until the request has finished, so that the gifts go one after another and before the
    /// choice of the voice.
    /// </summary>
    void Ask<T>(Func<OutGameAPIRequestStatus<T>, Steps> ask)
    {
        var request = Client.Ask(ask);
        Await(() => request.finished);
    }
}
