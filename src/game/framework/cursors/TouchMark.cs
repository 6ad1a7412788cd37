/*
 * Holds one persistent object that, in the frame of a left press, moves its effect to the pointer
 * and plays the clip from there.
 */
namespace Zuvanta.Framework;

/// <summary>Plays a small effect wherever the screen is touched.</summary>
public sealed class TouchMark : Component
{
    public static TouchMark? instance => Only<TouchMark>.Current;

    /// <summary>The effect, with a clip "Play".</summary>
    public SceneObject? touchMarkObj;

    public static void LoadInstance()
    {
        // The check keeps a second call from placing another mark.
        if (instance == null) Stage.Place(OverlayTemplates.TouchMark(), Stage.Persistent);
    }

    public static TouchMark? GetInstance() => Stage.Find<TouchMark>();

    protected override void OnWake() => Only<TouchMark>.Enter(this);

    protected override void OnDestroy() => Only<TouchMark>.Leave(this);

    protected override void OnFrame()
    {
        // Only the frame of the press passes, so holding the button does not restart the clip.
        if (touchMarkObj == null || !Input.WasPressed(PointerButton.Left)) return;
        touchMarkObj.Rect.WorldPosition = Pointers.Position;
        touchMarkObj.Get<ClipPlayer>()?.Play("Play");
    }
}
