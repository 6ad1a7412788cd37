using SkiaSharp;
using static Zuvanta.Framework.CustomButtonBase;

namespace Zuvanta.Framework;

/// <summary>How a button or something on it looks in each state.</summary>
public sealed class ButtonFaces
{
    static readonly SKColor Lit = SKColors.Yellow, Dull = new(128, 128, 128);

    public ButtonFace normal = new(SKColors.White), highlighted = new(Lit), pressed = new(SKColors.White), disabled = new(Dull), @checked = new(SKColors.White);
    public ButtonFace checkedHighlighted = new(Lit), checkedPressed = new(SKColors.White), checkedDisabled = new(Dull);

    /// <summary>The face of a state, with the normal picture where it has none of its own.</summary>
    public ButtonFace Of(State state, bool isCheckedAware)
    {
        var face = state switch
        {
            State.Highrighted => highlighted,
            State.Pressed => pressed,
            State.Disabled => disabled,
            State.Checked => @checked,
            State.CheckedHighrighted when isCheckedAware => checkedHighlighted,
            State.CheckedPressed when isCheckedAware => checkedPressed,
            State.CheckedDisabled when isCheckedAware => checkedDisabled,
            _ => normal,
        };
        return face with { Image = face.Image ?? normal.Image };
    }
}
