using SkiaSharp;
using static Zuvanta.Framework.CustomButtonBase;

namespace Zuvanta.Framework;

/// <summary>How a button or something on it looks in each state: a colour and, if it differs from the normal one, a picture.</summary>
public sealed class ButtonFaces
{
    static readonly SKColor Lit = SKColors.Yellow, Dull = new(128, 128, 128);

    public SKColor normalColor = SKColors.White, highlightedColor = Lit, pressedColor = SKColors.White, disabledColor = Dull, checkedColor = SKColors.White;
    public SKColor checkedHighlightedColor = Lit, checkedPressedColor = SKColors.White, checkedDisabledColor = Dull;

    public Sprite? normalImage, highrightImage, pressedImage, disabledImage, checkedImage;
    public Sprite? checkedHighrightImage, checkedPressedImage, checkedDisabledImage;

    /// <summary>What belongs to a state, with the normal picture where it has none of its own.</summary>
    public (SKColor Color, Sprite? Image) Of(State state, bool isCheckedAware)
    {
        var (color, image) = state switch
        {
            State.Highrighted => (highlightedColor, highrightImage),
            State.Pressed => (pressedColor, pressedImage),
            State.Disabled => (disabledColor, disabledImage),
            State.Checked => (checkedColor, checkedImage),
            State.CheckedHighrighted when isCheckedAware => (checkedHighlightedColor, checkedHighrightImage),
            State.CheckedPressed when isCheckedAware => (checkedPressedColor, checkedPressedImage),
            State.CheckedDisabled when isCheckedAware => (checkedDisabledColor, checkedDisabledImage),
            _ => (normalColor, normalImage),
        };
        return (color, image ?? normalImage);
    }

    public void Show(Picture picture, State state, bool isCheckedAware)
    {
        var (color, image) = Of(state, isCheckedAware);
        if (image != null) picture.Sprite = image;
        picture.Color = color;
    }
}
