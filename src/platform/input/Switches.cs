namespace Zuvanta.Platform;

/// <summary>Gives each key, button and axis of every device its place in the tables of <see cref="Input"/>, and knows the names of the pads'.</summary>
static class Switches
{
    public const int Players = 2;
    const int FirstPointerButton = 352;
    const int FirstPadButton = FirstPointerButton + 3;
    const int PadButtons = (int)PadButton.Start + 1;
    const int PadAxes = (int)PadAxis.Trigger + 1;

    public const int Count = FirstPadButton + Players * PadButtons;
    public const int AxisCount = Players * PadAxes;

    /// <summary>What the first player can press on a keyboard instead of a pad's buttons.</summary>
    static readonly (PadButton Button, Key[] Keys)[] keyboardButtons =
    [
        (PadButton.Circle, [Key.Enter, Key.KeypadEnter, Key.Space]),
        (PadButton.Cross, [Key.Backspace, Key.X]),
        (PadButton.Triangle, [Key.C]),
        (PadButton.Square, [Key.V]),
        (PadButton.L1, [Key.Q]),
        (PadButton.R1, [Key.E]),
        (PadButton.L2, [Key.PageUp]),
        (PadButton.R2, [Key.PageDown]),
        (PadButton.L3, [Key.F]),
        (PadButton.R3, [Key.R]),
        (PadButton.Start, [Key.Tab]),
    ];

    /// <summary>Pairs of keys (less, more) that move the first player's axes.</summary>
    static readonly (PadAxis Axis, Key Less, Key More)[] keyboardAxes =
    [
        (PadAxis.CrossX, Key.Left, Key.Right),
        (PadAxis.CrossY, Key.Down, Key.Up),
        (PadAxis.LeftStickX, Key.A, Key.D),
        (PadAxis.LeftStickY, Key.S, Key.W),
        (PadAxis.Trigger, Key.PageDown, Key.PageUp),
    ];

    /// <summary>Places of the buttons by name; the first place is the device's own, the others are keys that stand in for it.</summary>
    public static readonly Dictionary<string, int[]> Buttons = NameButtons();

    /// <summary>Places of the axes by name, and of the keys that move them.</summary>
    public static readonly Dictionary<string, (int Place, int Less, int More)> Axes = NameAxes();

    public static int Of(Key key) => (int)key;

    public static int Of(PointerButton button) => FirstPointerButton + (int)button;

    public static int Of(PadButton button, int player) => FirstPadButton + Index(player) * PadButtons + (int)button;

    public static int Of(PadAxis axis, int player) => Index(player) * PadAxes + (int)axis;

    public static bool IsPointerButton(int place) => place is >= FirstPointerButton and < FirstPadButton;

    static int Index(int player) => player is >= 1 and <= Players
        ? player - 1
        : throw new ArgumentOutOfRangeException(nameof(player), player, "Players are 1 and 2.");

    static Dictionary<string, int[]> NameButtons()
    {
        var names = new Dictionary<string, int[]>
        {
            ["Mouse Left"] = [Of(PointerButton.Left)],
            ["Mouse Right"] = [Of(PointerButton.Right)],
        };
        foreach (var (button, keys) in keyboardButtons)
        {
            names[$"{button} 1"] = [Of(button, 1), .. keys.Select(Of)];
            names[$"{button} 2"] = [Of(button, 2)];
        }
        return names;
    }

    static Dictionary<string, (int, int, int)> NameAxes()
    {
        var names = new Dictionary<string, (int, int, int)>();
        foreach (PadAxis axis in Enum.GetValues<PadAxis>())
            for (int player = 1; player <= Players; player++)
                names[$"{axis} {player}"] = (Of(axis, player), -1, -1);
        foreach (var (axis, less, more) in keyboardAxes)
            names[$"{axis} 1"] = (Of(axis, 1), Of(less), Of(more));
        return names;
    }
}
