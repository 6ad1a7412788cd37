using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Zuvanta.Platform;

/// <summary>Reads mouse, touch, keyboard and game pads and reports what changed to <see cref="Input.Feed"/>.</summary>
static class Devices
{
    static readonly Key[] keys = Enum.GetValues<Key>();
    static readonly PointerButton[] pointerButtons = Enum.GetValues<PointerButton>();

    /// <summary>Held while another key is struck, which then types nothing.</summary>
    static readonly Key[] shortcutKeys = [Key.LeftControl, Key.RightControl, Key.LeftAlt, Key.LeftSuper, Key.RightSuper];

    static readonly (PadButton Ours, GamepadButton Theirs)[] padButtons =
    [
        (PadButton.Circle, GamepadButton.RightFaceRight),
        (PadButton.Cross, GamepadButton.RightFaceDown),
        (PadButton.Triangle, GamepadButton.RightFaceUp),
        (PadButton.Square, GamepadButton.RightFaceLeft),
        (PadButton.L1, GamepadButton.LeftTrigger1),
        (PadButton.R1, GamepadButton.RightTrigger1),
        (PadButton.L2, GamepadButton.LeftTrigger2),
        (PadButton.R2, GamepadButton.RightTrigger2),
        (PadButton.L3, GamepadButton.LeftThumb),
        (PadButton.R3, GamepadButton.RightThumb),
        (PadButton.Start, GamepadButton.MiddleRight),
    ];

    static readonly Lazy<QuickClicks?> quickClicks = new(QuickClicks.Listen);
    static readonly Composition composition = new();
    static readonly List<Key> struck = [];
    static readonly bool[] padConnected = new bool[Switches.Players];

    /// <summary>The player has asked for the whole screen, or for the window again.</summary>
    public static bool WantsOtherSize { get; private set; }

    /// <summary>Reports what happened since the last call; <paramref name="scale"/> is the window's pixels for each of the desktop's units.</summary>
    public static void Report(InputFeed feed, Vector2 scale)
    {
        feed.Move(Raylib.GetMousePosition() * scale);
        foreach (var button in pointerButtons)
        {
            if (Raylib.IsMouseButtonPressed((MouseButton)button)) feed.Press(button);
            if (Raylib.IsMouseButtonReleased((MouseButton)button)) feed.Release(button);
        }
        quickClicks.Value?.Report(feed);
        if (Raylib.GetMouseWheelMove() is var notches and not 0) feed.Scroll(notches);

        ReportKeys(feed);
        for (int player = 1; player <= Switches.Players; player++) ReportPad(feed, player);
    }

    static void ReportKeys(InputFeed feed)
    {
        struck.Clear();
        WantsOtherSize = false;
        // This queue also has the keys that went down and up again between two frames.
        for (int code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
            if (Enum.IsDefined((Key)code)) struck.Add((Key)code);
        int character = Raylib.GetCharPressed();
        if (Input.IsTyping) composition.Filter(struck, character != 0, IsShortcut());
        else composition.Reset();

        foreach (Key key in struck)
        {
            if (key == Key.F11 || key == Key.Enter && IsAltDown())
            {
                WantsOtherSize = true;
                continue;
            }
            feed.Press(key);
            if (Raylib.IsKeyUp((KeyboardKey)key) && !shortcutKeys.Contains(key)) feed.Release(key);
        }
        foreach (Key key in keys)
        {
            // What a shortcut begins with outlasts the rest of it, also if all of that has happened since the last frame.
            if (Raylib.IsKeyReleased((KeyboardKey)key) || struck.Contains(key) && Raylib.IsKeyUp((KeyboardKey)key)) feed.Release(key);
            if (Raylib.IsKeyPressedRepeat((KeyboardKey)key) && Input.IsHeld(key)) feed.Repeat(key);
        }
        for (; character != 0; character = Raylib.GetCharPressed())
            if (Rune.IsValid(character)) feed.Type(new Rune(character));
    }

    /// <summary>Held, or pressed and released since the last frame.</summary>
    static bool IsAltDown() => Raylib.IsKeyDown(KeyboardKey.LeftAlt) || Raylib.IsKeyDown(KeyboardKey.RightAlt) || struck.Contains(Key.LeftAlt);

    static bool IsShortcut() => Array.Exists(shortcutKeys, static key => Input.IsHeld(key) || struck.Contains(key));

    static void ReportPad(InputFeed feed, int player)
    {
        int pad = player - 1;
        bool connected = Raylib.IsGamepadAvailable(pad);
        if (!connected && !padConnected[pad]) return;
        padConnected[pad] = connected;

        // A pad that was pulled out lets go of everything.
        foreach (var (ours, theirs) in padButtons)
            if (connected && Raylib.IsGamepadButtonDown(pad, theirs)) feed.Press(ours, player);
            else feed.Release(ours, player);
        feed.Turn(PadAxis.CrossX, player, Button(GamepadButton.LeftFaceRight) - Button(GamepadButton.LeftFaceLeft));
        feed.Turn(PadAxis.CrossY, player, Button(GamepadButton.LeftFaceUp) - Button(GamepadButton.LeftFaceDown));
        feed.Turn(PadAxis.LeftStickX, player, Axis(GamepadAxis.LeftX));
        feed.Turn(PadAxis.LeftStickY, player, -Axis(GamepadAxis.LeftY));
        feed.Turn(PadAxis.RightStickX, player, Axis(GamepadAxis.RightX));
        feed.Turn(PadAxis.RightStickY, player, -Axis(GamepadAxis.RightY));
        // Triggers rest at -1.
        feed.Turn(PadAxis.Trigger, player, (Axis(GamepadAxis.LeftTrigger) - Axis(GamepadAxis.RightTrigger)) / 2);

        float Button(GamepadButton button) => connected && Raylib.IsGamepadButtonDown(pad, button) ? 1 : 0;
        float Axis(GamepadAxis axis) => connected ? Raylib.GetGamepadAxisMovement(pad, axis) : 0;
    }
}
