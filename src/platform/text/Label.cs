using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Shows a text in the object's rectangle.</summary>
public sealed class Label : Graphic, IPreferredSize
{
    readonly TextLayout layout = new();

    public string Text
    {
        get => layout.Text;
        set
        {
            if (layout.Text == value) return;
            layout.Text = value;
            if (HasWoken) Layouts.Mark(Object);
        }
    }

    /// <summary>How the text is set. Its colour becomes <see cref="Graphic.Color"/>, which may change from then on.</summary>
    public TextStyle Style
    {
        get => layout.Style;
        set
        {
            layout.Style = value;
            Color = value.Color;
            if (HasWoken) Layouts.Mark(Object);
        }
    }

    /// <summary>Lines and glyphs, laid out for the present rectangle; glyphs can be moved and faded one by one.</summary>
    public TextLayout Layout
    {
        get
        {
            layout.Resize(Rect.Width, Rect.Height);
            return layout;
        }
    }

    /// <summary>Where the text's &lt;sprite&gt; tags find their pictures.</summary>
    public SpriteSheet? Sprites
    {
        get => layout.Sprites;
        set => layout.Sprites = value;
    }

    public Label() : this("", new TextStyle()) { }

    public Label(string text, TextStyle style)
    {
        TakesTaps = false;
        Style = style;
        layout.Text = text;
    }

    public Vector2 GetPreferredSize()
    {
        if (Style.Wrap != TextWrap.Off) layout.Resize(Rect.Width, 0);
        return new(layout.PreferredWidth, layout.PreferredHeight);
    }

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (layout.Text.Length == 0) return;
        var color = Color.WithAlpha(255);
        if (layout.Style.Color != color) layout.Style = layout.Style with { Color = color };
        layout.Paint(painter.Direct(), bounds, alpha * Alpha);
    }
}
