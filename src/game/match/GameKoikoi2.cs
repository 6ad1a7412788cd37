namespace Zuvanta.Match;

/// <summary>
/// Leads a match of Koi-Koi: a mode says what happens now, each mode runs one routine, and that routine sets the next mode.
/// The engine holds the truth; the cards on the table follow it.
/// </summary>
public sealed partial class GameKoikoi2 : Component
{
    public const int PLAYER_MAX = 2;

    /// <summary>Everything went well while the match was loading.</summary>
    public bool IsInit { get; private set; }

    public bool IsGameEnd { get; private set; }
    public bool IsGiveUp { get; private set; }
    public Mode activeMode { get; private set; } = Mode.None;
    public PlayingBGMType playingBGMType { get; private set; }

    public void SetMode(Mode mode) => activeMode = mode;

    public void ChangeScene(string scene) { }

    public void SceneBack() { }

    public void SetMenuButtonEnabled(bool sw) { }

    public void SetStateButtonEnabled(bool sw) { }

    public void SetPlayerActive(int player) { }

    public void OnButtonClick(SceneObject obj) { }

    public bool IsNewYakuMatch() => false;

    public bool OnMousePush(System.Numerics.Vector2 position) => false;
    public bool OnMouseMove(System.Numerics.Vector2 position) => false;
    public bool OnMousePull(System.Numerics.Vector2 position) => false;
    public bool OnMouseCancel(System.Numerics.Vector2 position) => false;
    public bool OnMouseHover(System.Numerics.Vector2 position) => false;
}
