using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>How a text looks and how it fills its place. Lengths are layout units.</summary>
public readonly record struct TextStyle
{
    public FontRole Font { get; init; } = FontRole.Sans;
    public float Size { get; init; } = 40;
    public SKColor Color { get; init; } = new(0x23, 0x1A, 0x1F);

    public TextAlign Align { get; init; } = TextAlign.Centre;
    public TextAnchor Anchor { get; init; } = TextAnchor.Middle;
    public TextWrap Wrap { get; init; } = TextWrap.Off;

    /// <summary>From one baseline to the next, in sizes of the text.</summary>
    public float LineStep { get; init; } = 1.45f;

    /// <summary>Added after each letter, in sizes of the text.</summary>
    public float LetterSpacing { get; init; }

    /// <summary>Whether a text that is too large for its place is narrowed and then set smaller.</summary>
    public bool Fit { get; init; } = true;

    /// <summary>The size below which fitting doesn't go.</summary>
    public float MinSize { get; init; } = 26;

    /// <summary>The edge that touches the letters.</summary>
    public TextEdge Edge { get; init; }

    /// <summary>A second edge round the first one.</summary>
    public TextEdge OuterEdge { get; init; }

    /// <summary>How much the letters themselves grow on every side.</summary>
    public float Thicken { get; init; }

    public TextShadow Shadow { get; init; }

    /// <summary>Gives every digit the same width, so that a running number doesn't tremble.</summary>
    public bool EvenDigits { get; init; }

    /// <summary>Whether tags such as &lt;b&gt; are obeyed; off for what a player has typed.</summary>
    public bool Tags { get; init; } = true;

    /// <summary>Pictures that stand in for single letters and digits; letters without one are written in the font.</summary>
    public SpriteSheet? Marks { get; init; }

    public TextStyle()
    {
    }
}
