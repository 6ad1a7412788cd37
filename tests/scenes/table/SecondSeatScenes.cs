/*
 * Shows the table, the calls and the staging from the side of player 1, so that player numbers and
 * seats differ. Table builds a match from a record made by PlayOn. Calls and Staging go through
 * Prepare, which deals, changes the players and loads sounds, and then announce by player number.
 */
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Scenes.ResultScenes;

namespace Zuvanta.Scenes.TableScenes;

/// <summary>An online game as the player who moves second: こはる sits below, ねね above.</summary>
public static class SecondSeatScenes
{
    /// <summary>
    /// Player numbers, not seats; GameKoikoi2.GetSeat turns one into the other.
    /// </summary>
    const int Own = 1, Other = 0;

    [TestScene("second-table", "the table of a game under way")]
    public static SceneObject Table()
    {
        ViewStage.SetPlayers(true);
        // The record has to be in the room's data before the match is built from it.
        GlobalStates.networkDataRoomObj.client_param.kifu = PlayOn(seed: 8, moves: 11);
        return MatchScene.Build();
    }

    [TestScene("second-calls", "a yaku, the choice and the calls of the own player, then those of the other")]
    public static SceneObject Calls() => MatchScenes.TableScenes.With(Steps);

    [TestScene("second-staging", "the own player's yaku with movements and effects that she can choose")]
    public static SceneObject Staging() => MatchScenes.TableScenes.With(ChangeStaging);

    static IEnumerator<Wait> Prepare(TableDealer table)
    {
        table.Deal(1);
        // Comes before the voices are loaded, since GetSeat below must already answer for the
        // changed players.
        ViewStage.SetPlayers(true);
        yield return Wait.For(CommonSE.LoadInstanceCoroutine());
        for (int player = 0; player < GameKoikoi2.PLAYER_MAX; player++) yield return Wait.For(GameVoice.OfSeat(GameKoikoi2.GetSeat(player))!.LoadCoroutine(player));
        yield return Wait.For(GameJingle.GetInstance()!.LoadCoroutine());
        yield return Wait.For(YakuAnime2.GetInstance()!.LoadCoroutine());
    }

    static IEnumerator<Wait> Announce(int player) =>
        ViewStage.Until(closed => YakuAnime2.GetInstance()!.Show(player, Yakus.Akatan, Rule.GetYakuCards(Yakus.Akatan), closed));

    static IEnumerator<Wait> ChangeStaging(TableDealer table)
    {
        const int step = 5, firstEffect = 1025, effects = 16;
        yield return Wait.For(Prepare(table));
        // Shows every fifth movement, each with another effect: i = 0, 5 and 10 give 1025, 1030
        // and 1035, while i = 20 wraps round to 1029.
        for (int i = 0; i < CharaCutinObj.charaCutinParams.Length; i += step)
        {
            var staging = GlobalStates.networkDataSetting.GetSettingsWithUID(GameKoikoi2.GetUIDWithTeban(Own))!.effect["red"];
            (staging.move, staging.addon) = ([CharaCutinObj.charaCutinParams[i].id], [$"{firstEffect + i % effects}"]);
            // Loads again in each round, because the movement and the effect have just been
            // changed.
            yield return Wait.For(YakuAnime2.GetInstance()!.LoadCoroutine());
            yield return Wait.For(Announce(Own));
        }
    }

    static IEnumerator<Wait> Steps(TableDealer table)
    {
        yield return Wait.For(Prepare(table));
        // The own player's yaku, koi-koi and shobu come first, then the same three for the other;
        // each closes before the next opens.
        foreach (int player in (int[])[Own, Other])
        {
            yield return Wait.For(Announce(player));
            yield return Wait.For(ViewStage.Until(closed => KoikoiAnime.GetInstance()!.Show(player, closed)));
            yield return Wait.For(ViewStage.Until(closed => ShobuAnime.GetInstance()!.Show(player, closed)));
        }
    }

    /// <summary>The record of a game after so many moves, when the own player is to choose a card.</summary>
    static List<ulong> PlayOn(uint seed, int moves)
    {
        var bw = new Brimwell(Think.GetRuleKoikoi(), seed);
        // The seed is the first entry, followed by the actions in order.
        var record = new List<ulong> { seed };
        // As the seed counts as an entry, Count must reach moves + 1: for 11 moves at least 12
        // entries. Play then goes on until player 1 is to choose a card from the hand, so the
        // record may be longer.
        while (record.Count <= moves || bw.GetGameState() != GameState.HandMove || bw.GetPlayerToMove() != Own)
        {
            // The action is recorded and then made, so the record and the game stay in step.
            record.Add(bw.SelectAction(1));
            bw.MakeAction(record[^1]);
        }
        return record;
    }
}
