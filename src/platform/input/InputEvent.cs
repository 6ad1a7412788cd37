using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>One thing that a device, a test or a replay reports to <see cref="InputFeed"/>.</summary>
readonly record struct InputEvent(InputEvent.Kind What, int Code = 0, Vector2 Value = default)
{
    public enum Kind
    {
        PointerMoved,
        SwitchClosed,
        SwitchOpened,
        KeyRepeated,
        WheelTurned,
        AxisMoved,
        CharacterTyped,
    }
}
