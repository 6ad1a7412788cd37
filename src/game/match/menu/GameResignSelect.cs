namespace Zuvanta.Match;

/// <summary>Asks whether the player really wants to resign.</summary>
public sealed class GameResignSelect : TableWindow
{
    public const string ResignButton = "main_button_resign";

    public static GameResignSelect? GetInstance() => Stage.Find<GameResignSelect>();

    protected override SEType GetClickSE(string buttonName) => buttonName == ResignButton ? SEType.s_ok01 : SEType.s_cancel;
}
