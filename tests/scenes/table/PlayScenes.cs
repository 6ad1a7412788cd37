/*
 * Puts the seats' plates, logos, stamps, the koi-koi choice and the windows on show over a dealt
 * table. Each scene goes through Dealt to Steps, which deals, fills in both plates and then runs
 * the scene's own coroutine. These coroutines change the shared GlobalStates before they show a
 * window. Open and StartTimer serve the windows that come with a countdown.
 */
using Zuvanta.Scenes.MatchScenes;

namespace Zuvanta.Scenes.TableScenes;

/// <summary>The views of the seats and the windows, over a dealt table.</summary>
public static class PlayScenes
{
    [TestScene("play-seats", "the plates with their faces, the turn changing every two seconds, and the countdown")]
    public static SceneObject Seats() => Dealt(static () => ChangeTurns());

    [TestScene("play-online", "the plates in an online competition, with the switch for the opponent's stamps")]
    public static SceneObject Online() => Dealt(static () => ShowOnline());

    [TestScene("play-logos", "the start, the own turn, and the opponent thinking")]
    public static SceneObject Logos() => Dealt(static () => ShowLogos());

    [TestScene("play-stamps", "greetings of both seats, then the window to choose from")]
    public static SceneObject Stamps() => Dealt(static () => ShowStamps());

    [TestScene("play-closing", "the table closes and opens again")]
    public static SceneObject Closing() => Dealt(static () => CloseAndOpen());

    [TestScene("play-choice", "the koi-koi choice with two yaku, doubled")]
    public static SceneObject Choice() => Dealt(static () => Choose(Yakus.TsukimideIppai, Yakus.Akatan));

    [TestScene("play-choice-one", "the koi-koi choice with one yaku after the opponent's koi-koi")]
    public static SceneObject ChoiceOfOne() => Dealt(static () => Choose(Yakus.Tane));

    [TestScene("play-choice-many", "the koi-koi choice with ten yaku and both doublings")]
    public static SceneObject ChoiceOfMany() => Dealt(static () => Choose(
        Yakus.Goko, Yakus.HanamideIppai, Yakus.TsukimideIppai, Yakus.Nomi, Yakus.Inoshikacho, Yakus.Akatan, Yakus.Aotan, Yakus.Tane, Yakus.Tan, Yakus.Kasu));

    [TestScene("play-yaku", "the list of yaku")]
    public static SceneObject YakuList() => Dealt(static () => Open(static () => GameYakuView.GetInstance()!));

    [TestScene("play-yaku-event", "the list of yaku with points of its own")]
    public static SceneObject EventYakuList() => Dealt(static () =>
    {
        // The rules are changed inside the delegate, so after the deal and before Open shows the
        // list. Inoshikacho gets 12 points, Kasu 0, and the ippai rule is switched off.
        var rules = GlobalStates.gameStates.GetRuleSettingKoikoi();
        rules.ippai = false;
        rules.yakuPointsOverrides[Yakus.Inoshikacho] = 12;
        rules.yakuPointsOverrides[Yakus.Kasu] = 0;
        return Open(static () => GameYakuView.GetInstance()!);
    });

    [TestScene("play-rules", "the rules")]
    public static SceneObject Rules() => Dealt(static () => Open(static () => RuleView2.GetInstance()!));

    static IEnumerator<Wait> ChangeTurns()
    {
        // The countdown is started once, while the loop below goes on for as long as the scene
        // does.
        StartTimer(12);
        for (int turn = 0; ; turn++)
        {
            // Seat 0 has the turn when turn is even, seat 1 when it is odd.
            foreach (var area in Stage.FindAll<GameStateArea>()) area.SetActive(area.seat == turn % 2, true);
            yield return Wait.Seconds(2);
        }
    }

    static IEnumerator<Wait> ShowOnline()
    {
        // Set before the plates are touched, as they are to be shown as in an online game.
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.NetworkRating;
        // Switches the mute of the stamps every second, beginning with stamps on, and never ends
        // by itself.
        for (bool isMute = false; ; isMute = !isMute)
        {
            foreach (var area in Stage.FindAll<GameStateArea>())
            {
                area.competitionNameBack.ActiveSelf = true;
                area.SetActive(area.seat == 0, false);
                area.SetStampMute(isMute);
            }
            yield return Wait.Seconds(1);
        }
    }

    static IEnumerator<Wait> ShowLogos()
    {
        var logos = Stage.FindAll<GameLogoAnime>();
        // Needs two logos on the table. Each is waited for, so the second starts when the first is
        // done.
        yield return Wait.For(logos[0].ShowCoroutine());
        yield return Wait.For(logos[1].ShowCoroutine());
        Stage.Find<GameThinkingLogo>()!.Show();
        yield return Wait.Seconds(2);
        Stage.Find<GameThinkingLogo>()!.Hide();
    }

    static IEnumerator<Wait> ShowStamps()
    {
        var slots = Stage.FindAll<GameStampObj>();
        // Both greetings start together, one per slot, and have 2.4 s before the window comes up.
        slots[0].Show(GameStampSelect.GetStampID2("003", 1), true);
        slots[1].Show(GameStampSelect.GetStampID2("001", 2), true);
        yield return Wait.Seconds(2.4f);
        var window = GameStampSelect.GetInstance()!;
        // The window has to finish its setup before Show.
        yield return Wait.For(window.InitCoroutine());
        window.Show(GameStampSelect.Type.Normal);
    }

    static IEnumerator<Wait> CloseAndOpen()
    {
        var furniture = KoikoiFirstAnime.GetInstance()!;
        // The order is that of a table between two games: furniture out, state reset, then both
        // parts of the way in. Each movement is waited for, so the reset doesn't fall into the
        // middle of one.
        yield return Wait.For(furniture.EndOutCoroutine());
        furniture.StateReset();
        yield return Wait.For(furniture.FirstInCoroutine());
        yield return Wait.For(furniture.FirstInCoroutine2());
    }

    static IEnumerator<Wait> Choose(params Yakus[] yaku)
    {
        var think = GlobalStates.think;
        var rules = GlobalStates.gameStates.GetRuleSettingKoikoi();
        // Enters each yaku as made by the player to move, with the points of the current rules,
        // before the choice is shown.
        foreach (var made in yaku) think.m_yakuMatch[think.m_playerToMove, (int)made] = rules.GetYakuPoints(made);
        // Index 1 - m_playerToMove is the opponent. With exactly two yaku the opponent has called
        // no koi-koi; with one or ten, one.
        GlobalStates.gameStates.koikoiCount[1 - think.m_playerToMove] = yaku.Length == 2 ? 0 : 1;
        // The choice stays open after this coroutine ends; the callback logs whether koi-koi or
        // shobu was chosen.
        KoikoiSelect.GetInstance()!.Show(null, 12, static koikoi => Log.Info(koikoi ? "koi-koi" : "shobu"));
        yield break;
    }

    /// <summary>
    /// Takes a function instead of a window, because the instance is to be looked up after the
    /// table has been dealt. The timer mode and the started countdown are both set to 20 seconds
    /// and should be changed together.
    /// </summary>
    static IEnumerator<Wait> Open(Func<TableWindow> find)
    {
        GlobalStates.gameStates.GetRuleSettingKoikoi().timerMode = RuleSettingKoikoi.TimerMode.Timer20;
        StartTimer(20);
        find().Show(static button => Log.Info($"closed by \"{button}\""));
        yield break;
    }

    static void StartTimer(float seconds)
    {
        // Several timers can be on the stage; the one directly under "table" is meant. First
        // throws if there is none, and a timer without a parent fails on null.
        var timer = Stage.FindAll<TimerObj2>().First(static timer => timer.Object.Parent!.Name == "table");
        // Reset comes first, so that the timer doesn't appear with an old value.
        timer.ResetTimer(seconds, 0);
        timer.Show(true);
        timer.StartTimer();
    }

    static SceneObject Dealt(Func<IEnumerator<Wait>> play) => MatchScenes.TableScenes.With(table => Steps(table, play));

    static IEnumerator<Wait> Steps(TableDealer table, Func<IEnumerator<Wait>> play)
    {
        table.Deal(1);
        // Both arrays are indexed by seat, so seats must be 0 or 1.
        string[] names = ["こはる", "ねね"], outfits = ["10030011", "10010011"];
        foreach (var area in Stage.FindAll<GameStateArea>())
        {
            area.nameText.Text = names[area.seat];
            // Gives seat 0 12 points and seat 1 8, so that the plates can be told apart.
            area.pointNumObj.SetValue(12 - 4 * area.seat);
            area.SetActive(area.seat == 0, false);
            // Faces load one after the other, and the scene's own coroutine waits for both.
            yield return Wait.For(area.iconObj.LoadCoroutine(outfits[area.seat]));
        }
        yield return Wait.For(play());
    }
}
