using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>
/// Lets keys and pads press whatever button a finger could: directions lead a frame from button to button, Enter presses the framed one.
/// The frame stays away while something on the table follows the keys, and goes when the pointer is used. A window that Enter has
/// opened has it at once.
/// </summary>
public sealed class KeyCursor : Component
{
    /// <summary>Also the space bar and a pad's main button.</summary>
    public const string Enter = "Circle 1";

    const float AxisThreshold = 0.5f;

    /// <summary>How much further a button seems to be for each step aside from the way.</summary>
    const float Detour = 2;

    /// <summary>How far the frame reaches beyond a button.</summary>
    const float Margin = 14;

    static readonly (string Axis, string Stick, Vector2 Way)[] ways =
    [
        ("CrossX 1", "LeftStickX 1", Vector2.UnitX), ("CrossX 1", "LeftStickX 1", -Vector2.UnitX),
        ("CrossY 1", "LeftStickY 1", Vector2.UnitY), ("CrossY 1", "LeftStickY 1", -Vector2.UnitY),
    ];

    public required RectCursor frame;

    readonly DirectionState[] directions = new DirectionState[ways.Length];

    /// <summary>Pressed by Enter last. The frame goes on to what lies over it, and comes back when that has gone.</summary>
    Button? opener;

    /// <summary>What could be pressed when Enter was: none of it has just been opened.</summary>
    Button[] earlier = [];

    /// <summary>When the frame has glided to its button, which it then follows.</summary>
    double arrival;

    /// <summary>The framed button; none while the frame is hidden.</summary>
    public Button? Chosen { get; private set; }

    /// <summary>For what goes on at any press, because there is nothing to choose.</summary>
    public static bool IsAnythingPressed => Input.WasPressed(PointerButton.Left) || Input.WasPressed(Enter) || Input.WasPressed(Input.BackKey);

    public static KeyCursor? GetInstance() => Stage.Find<KeyCursor>();

    public static void LoadInstance()
    {
        if (GetInstance() == null) Stage.Place(OverlayTemplates.KeyCursor(), Stage.Persistent);
    }

    protected override void OnFrame()
    {
        Vector2? way = ReadWay();
        if (Input.IsTyping && (way != null || LeavesLine()))
        {
            Pointers.Selected = null;
            Input.IsTyping = false;
            way ??= -Vector2.UnitY;
            // The key is still held when it counts as a direction again.
            for (int i = 0; i < ways.Length; i++) directions[i].Advance(true, 0);
        }
        bool enters = Input.WasPressed(Enter);
        bool isElsewhere = IsElsewhere();
        // What the back key opens, such as the question whether to quit, isn't to be answered by the next Enter.
        bool goesBack = Input.WasPressed(Input.BackKey) && opener != null && CanPress(opener);
        // Buttons that have gone would keep their whole scene in memory.
        if (goesBack || isElsewhere || Input.WasPressed(PointerButton.Left) || !opener.Exists() || !opener.Object.IsActive) (opener, earlier) = (null, []);
        if (Chosen != null && (Input.WasPressed(PointerButton.Left) || !CanPress(Chosen) || isElsewhere)) Leave();
        if (Chosen == null && opener != null && !IsAwaited()) Choose(CanPress(opener) ? opener : MainButton());
        // A button may still move with its window.
        if (Chosen != null && Stage.Time > arrival) Surround(Chosen, glides: false);
        if (way == null && !enters || isElsewhere) return;

        // The first press only shows where the frame is. On the table only up and down do: the others choose and play cards.
        if (Chosen == null)
        {
            if (way is { X: 0 } || !IsAwaited()) Choose(InOrder().FirstOrDefault());
        }
        else if (enters)
        {
            (opener, earlier) = (Chosen, [.. Buttons()]);
            Pointers.Click(Chosen.Object);
        }
        else if (Next(Chosen, way!.Value) is { } next) Choose(next);
        else if (Array.Find(Stage.FindAll<TextField>(), CanType) is { } line) line.Focus();
    }

    /// <summary>Keys that a single line has no use for. A pad can't write at all: each of its directions leads out of a line.</summary>
    static bool LeavesLine() => (Input.WasStruck(Key.Up) || Input.WasStruck(Key.Down)) && Pointers.Selected?.Get<TextField>() is { Edit.IsMultiline: false };

    static bool CanType(TextField line) =>
        line.Interactable && Stage.ObjectAt(line.Rect.WorldMiddle)?.GetInParents<TextField>() == line;

    /// <summary>The keys belong to something else now.</summary>
    static bool IsElsewhere() => Input.IsTyping || Array.Exists(Stage.FindAll<InputTargetBase>(), static target => target.ReadsKeys);

    static bool IsAwaited() => Array.Exists(Stage.FindAll<InputTargetBase>(), static target => target.AwaitsKeys);

    static IEnumerable<Button> Buttons() => Stage.FindAll<Button>().Where(CanPress);

    static bool CanPress(Button button) => button.Exists() && button.IsUsable && BackKeyManager.captureCurrentEventData(button) != null;

    /// <summary>From the upper left on, those with words first: a window isn't opened for the cross in its corner.</summary>
    static IEnumerable<Button> InOrder() => Buttons()
        .OrderByDescending(HasWords)
        .ThenByDescending(static button => button.Rect.WorldMiddle.Y)
        .ThenBy(static button => button.Rect.WorldMiddle.X);

    /// <summary>What a window has been opened for; none while only a cover is there.</summary>
    Button? MainButton() => InOrder().Except(earlier).Where(HasWords)
        .OrderByDescending(static button => button.Get<Picture>()?.Address == "ui/button-primary")
        .FirstOrDefault();

    static bool HasWords(Button button) => button.Object.GetInChildren<Label>() != null;

    /// <summary>
    /// The nearest one on the way. One that lies rather beside it counts only if it is beyond the framed button, and one that lies around
    /// that only if there is nothing else. The ground beside a window never counts: no frame could be seen there.
    /// </summary>
    static Button? Next(Button from, Vector2 way)
    {
        var middle = from.Rect.WorldMiddle;
        float reach = Math.Abs(Vector2.Dot(Corner(from, from.Rect.Max) - middle, way));
        return Buttons()
            .Where(static button => button.Object.GetInParents<InputBlocker>() == null)
            .Select(button => (Button: button, Ahead: Vector2.Dot(button.Rect.WorldMiddle - middle, way), Aside: Aside(button)))
            .Where(other => other.Ahead > Math.Max(1, Math.Min(reach, other.Aside)))
            .OrderBy(other => other.Button.Rect.Contains(middle))
            .ThenBy(static other => other.Ahead + Detour * other.Aside)
            .FirstOrDefault().Button;

        // To the nearest point of a wide button, not to its middle.
        float Aside(Button button) =>
            Math.Abs(Vector2.Dot(Vector2.Clamp(middle, Corner(button, button.Rect.Min), Corner(button, button.Rect.Max)) - middle, new(way.Y, way.X)));
    }

    static Vector2 Corner(Button button, Vector2 corner) => button.Rect.PointToWorld(corner);

    Vector2? ReadWay()
    {
        Vector2? way = null;
        for (int i = 0; i < ways.Length; i++)
        {
            var (axis, stick, direction) = ways[i];
            float sign = direction.X + direction.Y;
            directions[i].Advance(Input.Axis(axis) * sign > AxisThreshold || Input.Axis(stick) * sign > AxisThreshold, Stage.Delta);
            if (directions[i].buttonRepeat) way = direction;
        }
        return way;
    }

    void Choose(Button? button)
    {
        if (button == null || button == Chosen) return;
        bool glides = Chosen != null;
        if (!glides) frame.Show(true);
        Chosen = button;
        // What comes next in a list can be chosen only when it is in sight.
        Scrolling.Centre(button.Object);
        CommonSE.PlaySE(SEType.s_select01);
        arrival = Stage.Time + (glides ? RectCursor.CUSROR_MOVE_DURATION : 0);
        Surround(button, glides);
    }

    void Leave()
    {
        Chosen = null;
        frame.StopAnimation();
        frame.Hide(true);
    }

    void Surround(Button button, bool glides)
    {
        Vector2 min = button.Rect.PointToWorld(button.Rect.Min), max = button.Rect.PointToWorld(button.Rect.Max);
        frame.MoveCursorWorldPosition((min + max) / 2, max - min + new Vector2(2 * Margin), glides);
    }
}
