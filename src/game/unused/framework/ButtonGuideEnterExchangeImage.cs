namespace Zuvanta.Framework;

/// <summary>Holds the picture for pads whose enter button is another one.</summary>
public sealed class ButtonGuideEnterExchangeImage : Component
{
    public Sprite? otherSprite;
}
