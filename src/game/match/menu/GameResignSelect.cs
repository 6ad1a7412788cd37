namespace Zuvanta.Match;

/// <summary>Asks whether the player really wants to resign, or to leave a practice match.</summary>
public sealed class GameResignSelect : TableWindow
{
    public const string ResignButton = "main_button_resign";

    public required Label titleText, messageText, resignText;

    public static GameResignSelect? GetInstance() => Stage.Find<GameResignSelect>();

    protected override SEType GetClickSE(string buttonName) => buttonName == ResignButton ? SEType.s_ok01 : SEType.s_cancel;

    protected override void Fill(RuleSettingKoikoi rules) =>
        (titleText.Text, messageText.Text, resignText.Text) = GlobalStates.gameStates.IsTrainingGame()
            ? (GameMenuSelect2.TEXT_EXIT, "練習はここまでにします。\nよろしいですか？", "終わる")
            : (GameMenuSelect2.TEXT_RESIGN, "この対局を負けにして終わります。\nよろしいですか？", "降参する");
}
