/*
 * Builds match scenes in two ways. Play keeps the controller of the match and adds an AutoPlayer
 * that touches the cards; With switches the controller off and lets a TableDealer lay out a
 * position, which Steps deals and then animates if asked. Both begin by initialising the shared
 * GlobalStates.gameStates, so whatever a scene changes there has to be set afterwards.
 */
namespace Zuvanta.Scenes.MatchScenes;

public static class TableScenes
{
    [TestScene("table", "a dealt position with all cards in their places")]
    public static SceneObject Dealt() => With(static table => Steps(table));

    [TestScene("table-throw", "all cards fly from the pile to their places")]
    public static SceneObject Thrown() => With(static table => Steps(table, table.Throw));

    [TestScene("table-slam", "a card that completes a yaku")]
    public static SceneObject Slammed() => With(static table => Steps(table, table.Slam));

    [TestScene("table-full", "piles and yaku slips late in a round")]
    public static SceneObject Full() => With(static table => Steps(table, table.Capture));

    /// <summary>
    /// With runs first, as the argument, so its Init can't undo the game mode that WithArt sets.
    /// </summary>
    [TestScene("table-art", "piles late in a round between two players with decks of their own, some of it shining")]
    public static SceneObject Art() => WithArt(With(static table => Steps(table, table.Capture)));

    [TestScene("match", "a whole match that plays itself")]
    public static SceneObject Match() => Play(1);

    /// <summary>A match with a certain deal that plays itself.</summary>
    internal static SceneObject Play(uint seed)
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        GlobalStates.gameStates.seed = seed;
        return new("match") { Place = Place.Fill(), Components = { new AutoPlayer() }, Children = { MatchScene.Build() } };
    }

    /// <summary>Gives both players decks of their own.</summary>
    internal static SceneObject WithArt(SceneObject scene)
    {
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.Training;
        GlobalStates.networkDataSetting.setting = new() { [""] = Deck(1, [1, 30, 1, 55, 1, 80, 1, 100]), [GameKoikoi2.ComputerID] = Deck(3, [1]) };
        GlobalStates.networkDataSetting.IsRead = true;
        return scene;
    }

    /// <summary>
    /// Makes 48 card ids and one more of another form, with a level for each of the 49. Card 5 of
    /// series 1 becomes 62001022: month 5 / 4 + 1 = 2, then 3 - 5 % 4 = 2. Levels repeat in turn,
    /// so of eight, cards 1 and 9 share the second. Distinct is needed because ToDictionary throws
    /// on a repeated key.
    /// </summary>
    static NetworkDataSetting.Settings Deck(int series, int[] levels) => new()
    {
        main_character = GameKoikoi2.variationIDs[0],
        voice = NetworkDataSetting.YakuVoiceKeys.Distinct().ToDictionary(static key => key, static _ => new List<string> { "30211070" }),
        effect = NetworkDataSetting.YakuVoiceKeys.Distinct().ToDictionary(static key => key, static _ => new NetworkDataSetting.Effect { move = [GameKoikoi2.cutinIDs[0]], addon = ["1464"] }),
        fuda = [.. Enumerable.Range(0, 48).Select(card => $"62{series:D3}{card / 4 + 1:D2}{3 - card % 4}"), $"6100000{series}"],
        fuda_lv = [.. Enumerable.Range(0, 49).Select(card => levels[card % levels.Length])],
    };

    static IEnumerator<Wait> Steps(TableDealer table, Func<IEnumerator<Wait>>? next = null)
    {
        table.Deal(1);
        if (next == null) yield break;
        // Gives the coroutines that Deal has started time to arrange the cards before they are
        // moved again.
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(next());
    }

    internal static SceneObject With(Func<TableDealer, IEnumerator<Wait>> play)
    {
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        var scene = MatchScene.Build();
        // Switched off before the scene is returned, so the controller doesn't play a round of its
        // own over the dealer's cards.
        scene.Get<GameKoikoi2>()!.Enabled = false;
        scene.Add(new TableDealer { Play = play });
        return scene;
    }
}
