/*
 * Offers four buttons on WindowScenes.Ground, each of which puts something between the player and
 * the screen. Blockers are made anew at each press and end at a tap, while the cover and the small
 * panel are built once with the scene and only shown and hidden. The cover goes by itself after
 * 1.5 seconds through WindowScenes.Timed; the panel waits for its own button.
 */
namespace Zuvanta.Scenes.FrameworkScenes;

public static class CoverScenes
{
    [TestScene("covers", "what keeps the player from the screen: blockers, the cover of a table, a small panel; a tap or a moment ends each")]
    public static SceneObject Covers()
    {
        var scene = WindowScenes.Ground(
            ("dim", "暗くする", static () => Block(true)),
            ("clear", "見えない幕", static () => Block(false)),
            ("table", "卓の幕", static () => WindowScenes.Timed(1.5f, static () => WindowCover.GetInstance()!.Show(), static () => WindowCover.GetInstance()!.Hide())),
            ("panel", "小さな窓", static () => Stage.Find<Panel>()!.Open()));
        scene.Add(new GameInput());
        scene.Children.Add([Cover(), SmallPanel()]);
        return scene;
    }

    /// <summary>Until it is tapped.</summary>
    static void Block(bool isTranslucent)
    {
        // Starts without an action, because the action is the blocker's own stop and there is no
        // blocker to name until start has returned.
        var blocker = InputBlocker.start(isTranslucent, null);
        blocker.setAction(blocker.stop);
    }

    static SceneObject Cover()
    {
        // The name must stay the same as the one given to WindowMoves.WindowAt below, which picks
        // the object to animate by it.
        var all = new SceneObject("all")
        {
            Place = Place.Fill(),
            Components = { new Group(), new Fill(Palette.Cover) },
            Children = { Kit.Text("text", "対局者を待っています", Lettering.Message with { Color = Palette.White }, Place.Centre(900, 100)) },
        };
        var animator = new Animator(WindowMoves.WindowAt("all"));
        return new("WindowCover")
        {
            Place = Place.Fill(),
            Components = { new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MODAL }, animator, new WindowCover { allParent = all, animator = animator } },
            Children = { all },
        };
    }

    static SceneObject SmallPanel()
    {
        var panel = new Panel();
        // The button's action captures the panel, so the panel has to exist before the window is
        // built.
        var window = Kit.PlainWindow(Place.Fill(), Kit.PrimaryButton("close", "閉じる", Kit.ButtonAt(0, -80), _ => panel.Close()));
        return new("SmallPanel") { Place = Place.Centre(700, 420), Components = { panel }, Children = { window } };
    }

    sealed class Panel : MiniPanel
    {
        public void Open()
        {
            // The window is taken to be the last child, so anything else put into the panel has to
            // come before it.
            Object.Children[^1].ActiveSelf = true;
            ActivateClickBlocker(null, showShadow: true);
        }

        public void Close()
        {
            DeactivateClickBlocker();
            Object.Children[^1].ActiveSelf = false;
        }

        /// <summary>
        /// Hides only the window. The panel's own object stays active, so the button on the ground
        /// can still find it on the stage.
        /// </summary>
        protected override void OnStart() => Close();
    }
}
