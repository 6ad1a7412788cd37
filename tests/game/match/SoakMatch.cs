/*
 * Plays a match frame by frame and stops at the first sign of trouble. The constructor derives all
 * settings from the number and starts the match. Play then repeats three steps: a frame passes,
 * Watch checks the table, and only then does the player act. Errors of the stage, differences and
 * standstills all end in Fail, which throws.
 */
using Zuvanta.Match;
using Zuvanta.Results;
using Zuvanta.Startup;

namespace Zuvanta.Tests.Match;

/// <summary>
/// One match, played to its end and compared with the engine after each step. Its number decides on seed, level,
/// speed and rules. Whatever goes wrong ends it with all that is needed to play it again, and a picture.
/// </summary>
sealed class SoakMatch
{
    /// <summary>No step takes longer, in seconds of stage time.</summary>
    const float LongestStep = 40;

    readonly Driver driver = new();
    readonly MatchPlayer player;
    readonly uint seed;
    readonly string about;
    GameKoikoi2.Mode mode;
    double since;

    public SoakMatch(int number)
    {
        // The order of the draws is part of what a number means; another draw in between would
        // turn every number into a different match.
        var random = new Random(number);
        int level = number % Think.charactorLevelIDs.Length, ownLevel = random.Next(Think.charactorLevelIDs.Length);
        seed = (uint)random.Next();
        player = new(driver, Think.GetCharactorIDWithLevel(ownLevel));
        GlobalStates.gameConfig2.playSpeed = number % GameConfig2.PLAYSPEED_RATES.Length;

        var rules = GlobalStates.ruleSettingKoikoi;
        bool Flip() => random.Next(2) == 1;
        (rules.ippai, rules.after, rules.over7, rules.teyaku) = (Flip(), Flip(), Flip(), Flip());
        rules.roundMode = Flip() ? RuleSettingKoikoi.RoundMode.Month3 : RuleSettingKoikoi.RoundMode.Month1;
        rules.timerMode = (RuleSettingKoikoi.TimerMode)random.Next(5);
        // Written down now, because the rules are cleared below and Fail needs the text from the
        // moment the handler is set.
        about = $"match {number}: seed {seed}, levels {ownLevel} and {level}, speed {GlobalStates.gameConfig2.playSpeed}, {rules}";

        Stage.ErrorHandler = (error, source) => Fail($"{source}: {error}");
        QuickMatch.Start(level);
        GlobalStates.gameStates.seed = seed;
        rules.Clear();
    }

    public void Play()
    {
        while (!IsOver())
        {
            driver.Frame();
            Watch();
            player.Act();
        }
    }

    /// <summary>
    /// False as long as there is no game, so Play also waits through the loading.
    /// </summary>
    static bool IsOver() => GameKoikoi2.GetInstance() is { IsGameEnd: true, activeMode: GameKoikoi2.Mode.Branch };

    void Watch()
    {
        if (GameKoikoi2.GetInstance() is not { } game) return;
        // The player acts whenever there is something to choose, so running out of time means that
        // a tap was lost.
        if (GlobalStates.gameStates.gameTimeoutCount[0] > 0) Fail($"a tap had no effect in {game.activeMode}");
        if (game.activeMode != mode)
        {
            mode = game.activeMode;
            since = Stage.Time;
            // Compared once, on entering a mode in which the cards should have come to rest.
            if (mode is GameKoikoi2.Mode.HandSelect or GameKoikoi2.Mode.HandMove or GameKoikoi2.Mode.PileOpen) Compare(game);
        }
        else if (Stage.Time > since + LongestStep) Fail($"nothing happens any more in {mode}");
    }

    void Compare(GameKoikoi2 game)
    {
        if (TableCheck.Differences(game).ToList() is { Count: > 0 } differences) Fail($"in {mode}: {string.Join("; ", differences)}");
    }

    void Fail(string what)
    {
        string picture = Path.GetFullPath($"soak-{seed}.png");
        Driver.SavePicture(picture);
        Assert.Fail($"{about}\n{what}\nhistory: {History()}\npicture: {picture}");
    }

    static string History()
    {
        var bw = GlobalStates.think.m_bw;
        // A failure may come before the engine has a game.
        if (bw == null) return "none";
        // The cards of one action are joined by a plus: cards 3 and 7, then card 12, read 3+7, 12.
        return string.Join(", ", Enumerable.Range(0, bw.GetGameLength()).Select(i => string.Join('+', Rule.CardsToCardList(bw.GetActionHistory(i)))));
    }
}
