/*
 * Answers questions about pointer, keys and pads, nearly all of them through IsActiveTarget, which
 * refuses windows that may not take input now. Once a frame OnFrame picks the windows of the
 * highest level, advances the stored state of each direction for each player, and then records the
 * pointer. Down, press, repeat and up of directions come from that stored state, while named
 * buttons, axes and mouse buttons are read from the device at the moment of the question. Windows
 * that gain or lose input are told through IInputTargetListener.
 */
using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>
/// Pointer, keys and pads of a table scene, asked for by window: every question names the window that asks,
/// and only the windows of the highest claimed level get an answer.
/// </summary>
public sealed class GameInput : Component
{
    public const string BUTTON_CIRCLE = "Circle", BUTTON_CROSS = "Cross", BUTTON_TRIANGLE = "Triangle", BUTTON_SQUARE = "Square";
    public const string BUTTON_L1 = "L1", BUTTON_R1 = "R1", BUTTON_L2 = "L2", BUTTON_R2 = "R2", BUTTON_L3 = "L3", BUTTON_R3 = "R3", BUTTON_START = "Start";
    public const int PLAYER_MAX = 2;
    /// <summary>
    /// A larger number wins: while a window at 30 claims input, those at 10 and 20 get none.
    /// Windows of equal order share it.
    /// </summary>
    public const int INPUTTARGET_ORDER_DEFAULT = 10, INPUTTARGET_ORDER_MENU = 20, INPUTTARGET_ORDER_MODAL = 30;
    public const string ACTIVATE_MESSAGE = nameof(IInputTargetListener.OnInputTargeteActivate);

    public static readonly string BUTTON_ENTER = BUTTON_CIRCLE, BUTTON_CANCEL = BUTTON_CROSS, BUTTON_CAMERAANGLE = BUTTON_R3;
    /// <summary>
    /// Two of these roles lie on the square button, so one press answers to both; the window that
    /// asks decides what it means.
    /// </summary>
    public static readonly string BUTTON_CHANGE_MOTIKOMA = BUTTON_TRIANGLE, BUTTON_MAINMENU = BUTTON_SQUARE, BUTTON_CHANGE_DIFFICULTY = BUTTON_SQUARE;

    /// <summary>Seconds until a held direction repeats for the first time, and then between repeats.</summary>
    public static readonly float REPEAT_INTERVAL_FIRST = 0.5f, REPEAT_INTERVAL = 0.15f;

    /// <summary>How far above the finger the pointer is reported, on a screen of the base size.</summary>
    public static readonly Vector2 MOUSE_DRAG_OFFSET_BASE = new(0, 80);

    const string MouseLeft = "Mouse Left", MouseRight = "Mouse Right";
    const float AxisThreshold = 0.2f;
    const float LeastMove = 1e-10f;
    static readonly Vector2 BaseScreen = new(GlobalStates.VIRTUAL_SCREEN_WIDTH, GlobalStates.VIRTUAL_SCREEN_HEIGHT);

    /// <summary>For each direction: its axis and the sign of its side.</summary>
    static readonly (string Axis, int Sign)[] Directions =
    [
        ("CrossY", 1), ("CrossY", -1), ("CrossX", 1), ("CrossX", -1),
        ("LeftStickY", 1), ("LeftStickY", -1), ("LeftStickX", 1), ("LeftStickX", -1),
        ("RightStickY", 1), ("RightStickY", -1), ("RightStickX", 1), ("RightStickX", -1),
    ];

    /// <summary>
    /// Keeps the built names, since the same few are asked for many times in each frame.
    /// </summary>
    static readonly Dictionary<(string Name, int Player), string> Names = [];

    /// <summary>
    /// Indexed by player from 0 and by direction. The entries are structs, so they must be changed
    /// in place and not through a copy.
    /// </summary>
    readonly DirectionState[,] directions = new DirectionState[PLAYER_MAX, (int)DirButton.MAX];
    /// <summary>The windows that may take input in this frame.</summary>
    List<SceneObject> activeTargets = [];
    /// <summary>
    /// The windows of the previous update. The two lists change places each time, which gives the
    /// comparison its old side without a new list.
    /// </summary>
    List<SceneObject> formerTargets = [];

    /// <summary>The switch for everything; scenes turn it off while they change.</summary>
    public bool isEnabled = true;

    /// <summary>Reports the pointer above the finger, so that a dragged thing stays in sight.</summary>
    public bool dragOffsetEnable;

    /// <summary>In pixels of the window from its lower left corner.</summary>
    public Vector2 mousePosition { get; private set; }

    public bool isMouseMove { get; set; }

    /// <summary>Whether some direction is held.</summary>
    public bool isKeyPress { get; set; }

    /// <summary>
    /// Asks for the table itself, so the level of the windows does not matter here.
    /// </summary>
    public bool isTouchPress => GetMouseLeftButtonPress(null);

    public static GameInput? GetInstance()
    {
        // Logs an error and returns null when the scene has none, so callers must be ready for
        // null.
        var found = Stage.Find<GameInput>();
        if (found == null) Log.Error("\"GameInput\" not found");
        return found;
    }

    /// <summary>Whether a window may take input now; none stands for the table itself.</summary>
    public bool IsActiveTarget(SceneObject? target)
    {
        // These refusals hold for windows and table alike: the global switch, a blocker anywhere
        // on the stage, or something that covers the canvas.
        if (!isEnabled || Stage.Find<InputBlocker>() != null || Canvas.IsCovered(target ?? Object)) return false;
        // The table passes without a look at the levels. A window needs its own GameInputTarget
        // with input on, read at this moment, and a place in the list made by the last
        // UpdateActiveTarget.
        return target == null || target.Get<GameInputTarget>() is { inputEnable: true } && activeTargets.Contains(target);
    }

    /// <summary>
    /// A refused window gets false, the same as a direction that is not held. The player must lie
    /// from 0 to PLAYER_MAX - 1, as it indexes the array.
    /// </summary>
    public bool GetButtonDown(DirButton button, SceneObject? target, int playerID) => IsActiveTarget(target) && directions[playerID, (int)button].buttonDown;

    public bool GetButtonPress(DirButton button, SceneObject? target, int playerID) => IsActiveTarget(target) && directions[playerID, (int)button].buttonPress;

    public bool GetButtonRepeat(DirButton button, SceneObject? target, int playerID) => IsActiveTarget(target) && directions[playerID, (int)button].buttonRepeat;

    public bool GetButtonUp(DirButton button, SceneObject? target, int playerID) => IsActiveTarget(target) && directions[playerID, (int)button].buttonUp;

    /// <summary>
    /// These four and the four below join the cross with the left stick; the right stick is left
    /// out.
    /// </summary>
    public bool GetUpRepeat(SceneObject? target, int playerID) => Repeats(DirButton.UP, DirButton.StickLUp, target, playerID);
    public bool GetDownRepeat(SceneObject? target, int playerID) => Repeats(DirButton.DOWN, DirButton.StickLDown, target, playerID);
    public bool GetRightRepeat(SceneObject? target, int playerID) => Repeats(DirButton.RIGHT, DirButton.StickLRight, target, playerID);
    public bool GetLeftRepeat(SceneObject? target, int playerID) => Repeats(DirButton.LEFT, DirButton.StickLLeft, target, playerID);

    public bool GetUpPress(SceneObject? target, int playerID) => Presses(DirButton.UP, DirButton.StickLUp, target, playerID);
    public bool GetDownPress(SceneObject? target, int playerID) => Presses(DirButton.DOWN, DirButton.StickLDown, target, playerID);
    public bool GetRightPress(SceneObject? target, int playerID) => Presses(DirButton.RIGHT, DirButton.StickLRight, target, playerID);
    public bool GetLeftPress(SceneObject? target, int playerID) => Presses(DirButton.LEFT, DirButton.StickLLeft, target, playerID);

    /// <summary>
    /// Read straight from the device, so the answer does not depend on whether OnFrame has already
    /// run in this frame.
    /// </summary>
    public bool GetButtonDown(string button, SceneObject? target, int playerID) => IsActiveTarget(target) && Input.WasPressed(Named(button, playerID));

    public bool GetButton(string button, SceneObject? target, int playerID) => IsActiveTarget(target) && Input.IsHeld(Named(button, playerID));

    public bool GetButtonUp(string button, SceneObject? target, int playerID) => IsActiveTarget(target) && Input.WasReleased(Named(button, playerID));

    public float GetAxis(string axis, SceneObject? target, int playerID) => IsActiveTarget(target) ? Input.Axis(Named(axis, playerID)) : 0;

    /// <summary>Whether a direction's axis is turned far enough.</summary>
    public bool GetDirection(DirButton button, SceneObject? target, int playerID)
    {
        // The table stands in the order of DirButton, so a change to one needs the same change to
        // the other. MAX is a count and no valid index.
        var (axis, sign) = Directions[(int)button];
        // The sign turns the wanted side positive: CrossY at -0.5 gives -0.5 for UP, which fails,
        // and 0.5 for DOWN, which passes. Exactly 0.2 does not count, and a refused window reads
        // 0.
        return GetAxis(axis, target, playerID) * sign > AxisThreshold;
    }

    /// <summary>
    /// Reads the axis of the cross alone at this moment, unlike GetUpPress, which takes the stored
    /// state and the left stick as well.
    /// </summary>
    public bool GetUp(SceneObject? target, int playerID) => GetDirection(DirButton.UP, target, playerID);
    public bool GetDown(SceneObject? target, int playerID) => GetDirection(DirButton.DOWN, target, playerID);
    public bool GetRight(SceneObject? target, int playerID) => GetDirection(DirButton.RIGHT, target, playerID);
    public bool GetLeft(SceneObject? target, int playerID) => GetDirection(DirButton.LEFT, target, playerID);
    public bool GetStickLUp(SceneObject? target, int playerID) => GetDirection(DirButton.StickLUp, target, playerID);
    public bool GetStickLDown(SceneObject? target, int playerID) => GetDirection(DirButton.StickLDown, target, playerID);
    public bool GetStickLRight(SceneObject? target, int playerID) => GetDirection(DirButton.StickLRight, target, playerID);
    public bool GetStickLLeft(SceneObject? target, int playerID) => GetDirection(DirButton.StickLLeft, target, playerID);
    public bool GetStickRUp(SceneObject? target, int playerID) => GetDirection(DirButton.StickRUp, target, playerID);
    public bool GetStickRDown(SceneObject? target, int playerID) => GetDirection(DirButton.StickRDown, target, playerID);
    public bool GetStickRRight(SceneObject? target, int playerID) => GetDirection(DirButton.StickRRight, target, playerID);
    public bool GetStickRLeft(SceneObject? target, int playerID) => GetDirection(DirButton.StickRLeft, target, playerID);

    /// <summary>
    /// Both triggers share one axis, L2 on its positive side and R2 on its negative: 0.6 gives 0.6
    /// here and 0 for R2, so the two are never above 0 together.
    /// </summary>
    public float GetL2(SceneObject? target, int playerID) => Math.Clamp(GetAxis("Trigger", target, playerID), 0, 1);

    public float GetR2(SceneObject? target, int playerID) => Math.Clamp(-GetAxis("Trigger", target, playerID), 0, 1);

    /// <summary>
    /// The pad counts when the button goes down, the mouse when it comes up. The mouse belongs to
    /// no player, so its release answers for any playerID.
    /// </summary>
    public bool IsEnter(SceneObject? target, int playerID) =>
        IsActiveTarget(target) && (Input.WasPressed(Named(BUTTON_ENTER, playerID)) || Input.WasReleased(MouseLeft));

    public bool IsCancel(SceneObject? target, int playerID) =>
        IsActiveTarget(target) && (Input.WasPressed(Named(BUTTON_CANCEL, playerID)) || Input.WasReleased(MouseRight));

    public bool GetMouseLeftButtonDown(SceneObject? target) => IsActiveTarget(target) && Input.WasPressed(MouseLeft);
    public bool GetMouseLeftButtonPress(SceneObject? target) => IsActiveTarget(target) && Input.IsHeld(MouseLeft);
    public bool GetMouseLeftButtonUp(SceneObject? target) => IsActiveTarget(target) && Input.WasReleased(MouseLeft);
    public bool GetMouseRightButtonDown(SceneObject? target) => IsActiveTarget(target) && Input.WasPressed(MouseRight);
    public bool GetMouseRightButtonPress(SceneObject? target) => IsActiveTarget(target) && Input.IsHeld(MouseRight);
    public bool GetMouseRightButtonUp(SceneObject? target) => IsActiveTarget(target) && Input.WasReleased(MouseRight);

    /// <summary>Where the pointer is now, in pixels from the lower left corner.</summary>
    public Vector2 GetMoseePositon()
    {
        // The device counts Y from the top, so it is turned over: 100 on a screen 720 high becomes
        // 620.
        var position = new Vector2(Input.Pointer.X, Stage.ScreenSize.Y - Input.Pointer.Y);
        if (!dragOffsetEnable) return position;
        // The smaller ratio scales the offset: at half the base width and full base height the
        // factor is 0.5, and the pointer is reported 40 pixels higher.
        return position + MOUSE_DRAG_OFFSET_BASE * Math.Min(Stage.ScreenSize.X / BaseScreen.X, Stage.ScreenSize.Y / BaseScreen.Y);
    }

    public void SetMouseDragOffsetEnabled(bool sw) => dragOffsetEnable = sw;

    /// <summary>Finds the windows of the highest claimed level and tells those that have come or gone.</summary>
    public void UpdateActiveTarget()
    {
        (formerTargets, activeTargets) = (activeTargets, formerTargets);
        // After the swap this list still holds the windows of two updates ago, so it must be
        // emptied before it is filled.
        activeTargets.Clear();
        // Orders below -1 never reach this start value and so claim nothing.
        int best = -1;
        foreach (var target in Stage.FindAll<GameInputTarget>())
        {
            if (!target.targetEnable || target.inputOrder < best) continue;
            // A higher order throws out what was gathered so far: orders 10, 20, 10, 20 leave the
            // two windows at 20.
            if (target.inputOrder > best) activeTargets.Clear();
            best = target.inputOrder;
            activeTargets.Add(target.Object);
        }
        // Tells only after the new list is complete, so a listener that asks IsActiveTarget gets
        // the new state. Losers hear before winners, and destroyed windows are passed over. A
        // listener must not call UpdateActiveTarget, which would change the lists being walked.
        foreach (var former in formerTargets)
            if (former.Exists() && !activeTargets.Contains(former)) Tell(former, false);
        foreach (var active in activeTargets)
            if (!formerTargets.Contains(active)) Tell(active, true);
    }

    public void UpdateButton(int button, bool press, int playerID)
    {
        // Taken by reference, because Advance on a copy of the struct would be lost.
        ref var state = ref directions[playerID, button];
        if (press) isKeyPress = true;
        // Meant to run once a frame for each direction: a second call would clear buttonDown and
        // add the frame's time to the repeat again.
        state.Advance(press, Stage.Delta);
    }

    protected override void OnFrame()
    {
        UpdateActiveTarget();
        // UpdateButton only ever sets this flag, so it has to be cleared before the loop.
        isKeyPress = false;
        // Sampled for the table, not for a window. While input is refused the axes read 0, so a
        // held direction counts as released and then as newly pressed once input returns.
        for (int player = 0; player < PLAYER_MAX; player++)
            for (int button = 0; button < (int)DirButton.MAX; button++)
                UpdateButton(button, GetDirection((DirButton)button, null, player), player);
        var position = GetMoseePositon();
        // Measured from the last stored position, which stays put below the limit, so tiny moves
        // add up until they count. The limit is squared: 1e-10 stands for a distance of 0.00001
        // pixels.
        isMouseMove = Vector2.DistanceSquared(position, mousePosition) >= LeastMove;
        if (isMouseMove) mousePosition = position;
    }

    /// <summary>
    /// The stick is heard only while the cross is not held; otherwise holding both would mix two
    /// repeat rhythms and step too often.
    /// </summary>
    bool Repeats(DirButton cross, DirButton stick, SceneObject? target, int playerID) =>
        GetButtonRepeat(cross, target, playerID) || !GetButtonPress(cross, target, playerID) && GetButtonRepeat(stick, target, playerID);

    bool Presses(DirButton cross, DirButton stick, SceneObject? target, int playerID) =>
        GetButtonPress(cross, target, playerID) || GetButtonPress(stick, target, playerID);

    static void Tell(SceneObject window, bool active)
    {
        foreach (var component in window.Components)
            if (component is IInputTargetListener listener) listener.OnInputTargeteActivate(active);
    }

    /// <summary>The device's name of a player's button or axis: "Circle 1".</summary>
    static string Named(string name, int playerID)
    {
        if (!Names.TryGetValue((name, playerID), out var full)) Names[(name, playerID)] = full = $"{name} {playerID + 1}";
        return full;
    }
}
