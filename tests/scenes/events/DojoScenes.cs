/*
 * Opens the "compe" place through House.At and shows the practice hall there in several states.
 * Hall leaves the place as it comes; the other scenes go through At, whose routine Open waits for
 * the controller, fills it with Sample's data and only then runs the scene's own action. That
 * order matters, since the windows are meant to open over a hall that is already filled.
 */
using Zuvanta.Scenes.ShellScenes;
using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Scenes.EventScenes;

public static class DojoScenes
{
    [TestScene("dojo", "the practice hall as a new player finds it, with a server of its own")]
    public static SceneObject Hall() => House.At("compe");

    [TestScene("dojo-run", "the practice hall in the middle of a run")]
    public static SceneObject Run() => At(static () => { });

    [TestScene("dojo-record", "how far a run has come")]
    public static SceneObject Record() => At(static () => CompetitionWindowRecord.start(Sample()));

    [TestScene("dojo-hard", "the question before a run that one girl plays to its end")]
    public static SceneObject HardMode() => At(static () => CompetitionWindowHardModeStart.start(Sample()));

    [TestScene("dojo-price", "the question before a run that costs something")]
    public static SceneObject Price() => At(static () => CompetitionWindowCostConfirm.start(Sample()));

    static SceneObject At(Action arrived) => House.At("compe", () => Open(arrived));

    static IEnumerator<Wait> Open(Action arrived)
    {
        // The pattern is false for null as well as for another mode, so the routine passes only
        // when a controller exists and is ready, and the next line may use it unchecked.
        yield return Wait.Until(static () => Stage.Find<BattleCompeController>() is { m_mode: ControllerBase.MODE_MAIN });
        Stage.Find<BattleCompeController>()!.Fill(Sample());
        arrived();
    }

    /// <summary>
    /// Builds a new object at each call, so a window and the hall behind it hold equal values but
    /// don't share an instance.
    /// </summary>
    static DojoBattle Sample() => new()
    {
        text = "争奪道場",
        season_text = "9月の陣",
        rule_text = "「月見で一杯」を作って\n勝てば、二勝分。",
        end = new DateTimeOffset(2026, 9, 30, 23, 59, 59, TimeSpan.Zero).ToUnixTimeMilliseconds(),
        cost_type = Items.Price.Item,
        cost_value = 1,
        cost_ticket = "20100001",
        dan = 4,
        condition = new() { rank_up = 3, rank_reset = 3 },
        record = new() { win_count = 2, lose_count = 1 },
        try_now = true,
        leading = new() { character = "10100012", dan = 11 },
    };
}
