using System.Numerics;
using System.Text;

namespace Zuvanta.Platform;

/// <summary>Takes what a player does, in order; the devices, tests and replays all speak through it.</summary>
/// <remarks>
/// A press lasts at least one frame and comes where the pointer was: what would hide it (its own release, the next
/// movement) waits for the next frame, so a tap as short as it may be is seen.
/// </remarks>
public sealed class InputFeed
{
    readonly List<InputEvent> waiting = new(64);

    /// <summary>Everything reported has been seen by a frame.</summary>
    public bool IsEmpty => waiting.Count == 0;

    /// <summary>Moves the pointer to a place in the window's pixels, y down.</summary>
    public void Move(Vector2 position) => waiting.Add(new(InputEvent.Kind.PointerMoved, Value: position));

    public void Press(PointerButton button) => Close(Switches.Of(button));

    public void Release(PointerButton button) => Open(Switches.Of(button));

    /// <summary>A tap or click at a place in the window's pixels.</summary>
    public void Tap(Vector2 position)
    {
        Move(position);
        Press(PointerButton.Left);
        Release(PointerButton.Left);
    }

    /// <summary>Turns the wheel by notches, positive away from the player.</summary>
    public void Scroll(float notches) => waiting.Add(new(InputEvent.Kind.WheelTurned, Value: new Vector2(0, notches)));

    public void Press(Key key) => Close(Switches.Of(key));

    public void Release(Key key) => Open(Switches.Of(key));

    /// <summary>A held key that types once more.</summary>
    public void Repeat(Key key) => waiting.Add(new(InputEvent.Kind.KeyRepeated, Switches.Of(key)));

    /// <summary>Text as the keyboard or an input method commits it.</summary>
    public void Type(string text)
    {
        foreach (Rune rune in text.EnumerateRunes()) Type(rune);
    }

    public void Type(Rune character) => waiting.Add(new(InputEvent.Kind.CharacterTyped, character.Value));

    public void Press(PadButton button, int player) => Close(Switches.Of(button, player));

    public void Release(PadButton button, int player) => Open(Switches.Of(button, player));

    public void Turn(PadAxis axis, int player, float value) =>
        waiting.Add(new(InputEvent.Kind.AxisMoved, Switches.Of(axis, player), new Vector2(value, 0)));

    /// <summary>Hands events to a frame until one has to wait for the next frame.</summary>
    internal void Deliver(Func<InputEvent, bool> take)
    {
        int taken = 0;
        while (taken < waiting.Count && take(waiting[taken])) taken++;
        waiting.RemoveRange(0, taken);
    }

    internal void Clear() => waiting.Clear();

    void Close(int place) => waiting.Add(new(InputEvent.Kind.SwitchClosed, place));

    void Open(int place) => waiting.Add(new(InputEvent.Kind.SwitchOpened, place));
}
