namespace Zuvanta.Match;

/// <summary>The menu of the table: resign, rules, yaku.</summary>
public sealed class GameMenuSelect2 : TableWindow
{
    public const string TEXT_RESIGN = "降参", TEXT_EXIT = "練習戦終了";

    const string CloseButton = "main_button_none";

    /// <summary>A practice match is simply left.</summary>
    public required Label resignButtonText;

    public static GameMenuSelect2? GetInstance() => Stage.Find<GameMenuSelect2>();

    protected override SEType GetClickSE(string buttonName) => buttonName == CloseButton ? SEType.s_cancel : SEType.s_ok01;

    protected override void Fill(RuleSettingKoikoi rules) =>
        resignButtonText.Text = GlobalStates.gameStates.IsTrainingGame() ? TEXT_EXIT : TEXT_RESIGN;
}
