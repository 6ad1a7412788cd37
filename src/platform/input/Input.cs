using System.Numerics;
using System.Text;

namespace Zuvanta.Platform;

/// <summary>What the player's hands do in this frame: pointer, keys, typed text and game pads.</summary>
public static class Input
{
    /// <summary>The key that goes back or closes.</summary>
    public const Key BackKey = Key.Escape;

    static readonly bool[] held = new bool[Switches.Count];
    static readonly bool[] heldBefore = new bool[Switches.Count];
    static readonly bool[] repeated = new bool[Switches.Count];
    static readonly float[] axes = new float[Switches.AxisCount];
    static readonly StringBuilder typed = new();
    static bool pointerButtonChanged;
    static bool keysActAsPad = true;

    /// <summary>Where devices, tests and replays report what the player does.</summary>
    public static InputFeed Feed { get; } = new();

    /// <summary>Where the pointer is, in the window's pixels, y down.</summary>
    public static Vector2 Pointer { get; private set; }

    /// <summary>Notches that the wheel turned in this frame, positive away from the player.</summary>
    public static float Wheel { get; private set; }

    /// <summary>What was typed in this frame, as the keyboard or an input method committed it.</summary>
    public static string Text { get; private set; } = "";

    /// <summary>The player presses, types or turns anything. To move the pointer doesn't count, nor do a pad's sticks.</summary>
    internal static bool IsTouched => Wheel != 0 || Text.Length > 0 || held.Contains(true) || heldBefore.Contains(true);

    /// <summary>While a text is being typed, keys don't stand in for a game pad.</summary>
    public static bool IsTyping { get; set; }

    public static bool IsHeld(PointerButton button) => held[Switches.Of(button)];

    public static bool WasPressed(PointerButton button) => WasClosed(Switches.Of(button));

    public static bool WasReleased(PointerButton button) => WasOpened(Switches.Of(button));

    public static bool IsHeld(Key key) => held[Switches.Of(key)];

    public static bool WasPressed(Key key) => WasClosed(Switches.Of(key));

    public static bool WasReleased(Key key) => WasOpened(Switches.Of(key));

    /// <summary>The key went down, or is held and types again, as in a text field.</summary>
    public static bool WasStruck(Key key) => WasPressed(key) || repeated[Switches.Of(key)];

    /// <summary>State of a button by name: "Mouse Left", "Mouse Right", or a <see cref="PadButton"/> with the player's number ("Circle 1").</summary>
    public static bool IsHeld(string button) => IsAnyClosed(held, Find(button));

    public static bool WasPressed(string button) => IsHeld(button) && !IsAnyClosed(heldBefore, Find(button));

    public static bool WasReleased(string button) => !IsHeld(button) && IsAnyClosed(heldBefore, Find(button));

    /// <summary>Value of an axis by name: a <see cref="PadAxis"/> with the player's number ("CrossX 1").</summary>
    public static float Axis(string name)
    {
        if (!Switches.Axes.TryGetValue(name, out var axis)) throw new ArgumentException($"There is no axis named \"{name}\".", nameof(name));
        float value = axes[axis.Place];
        if (axis.More >= 0 && keysActAsPad) value += (held[axis.More] ? 1 : 0) - (held[axis.Less] ? 1 : 0);
        return Math.Clamp(value, -1, 1);
    }

    /// <summary>Takes up what was reported since the last frame; the stage calls this first in each frame.</summary>
    public static void NextFrame()
    {
        held.CopyTo(heldBefore, 0);
        Array.Clear(repeated);
        Wheel = 0;
        pointerButtonChanged = false;
        // The key that ends the typing must not count as a pad's button in the same frame.
        keysActAsPad = !IsTyping;
        Feed.Deliver(Take);
        Text = typed.Length == 0 ? "" : typed.ToString();
        typed.Clear();
    }

    /// <summary>Forgets everything, as if no device had ever been touched.</summary>
    public static void Reset()
    {
        Feed.Clear();
        Array.Clear(held);
        Array.Clear(axes);
        Pointer = default;
        IsTyping = false;
        NextFrame();
        NextFrame();
    }

    /// <summary>Applies an event, or answers false when it would hide an earlier one of this frame.</summary>
    static bool Take(InputEvent input)
    {
        switch (input.What)
        {
            case InputEvent.Kind.PointerMoved:
                if (pointerButtonChanged && input.Value != Pointer) return false;
                Pointer = input.Value;
                return true;
            case InputEvent.Kind.SwitchClosed:
                return Switch(input.Code, true);
            case InputEvent.Kind.SwitchOpened:
                return Switch(input.Code, false);
            case InputEvent.Kind.KeyRepeated:
                repeated[input.Code] = true;
                return true;
            case InputEvent.Kind.WheelTurned:
                Wheel += input.Value.Y;
                return true;
            case InputEvent.Kind.AxisMoved:
                axes[input.Code] = input.Value.X;
                return true;
            case InputEvent.Kind.CharacterTyped:
                typed.Append(new Rune(input.Code));
                return true;
            default:
                throw new ArgumentOutOfRangeException(nameof(input), input.What, "Unknown kind of input.");
        }
    }

    static bool Switch(int place, bool closed)
    {
        if (held[place] == closed) return true;
        if (held[place] != heldBefore[place]) return false;
        held[place] = closed;
        pointerButtonChanged |= Switches.IsPointerButton(place);
        return true;
    }

    static bool WasClosed(int place) => held[place] && !heldBefore[place];

    static bool WasOpened(int place) => !held[place] && heldBefore[place];

    static int[] Find(string button) => Switches.Buttons.TryGetValue(button, out var places)
        ? places
        : throw new ArgumentException($"There is no button named \"{button}\".", nameof(button));

    static bool IsAnyClosed(bool[] state, int[] places)
    {
        // Only the first place is the device's own button.
        int count = keysActAsPad ? places.Length : 1;
        for (int i = 0; i < count; i++)
            if (state[places[i]]) return true;
        return false;
    }
}
