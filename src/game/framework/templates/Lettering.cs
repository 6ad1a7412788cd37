namespace Zuvanta.Framework;

/// <summary>How each kind of text is set. Change single values with <c>with</c>.</summary>
public static class Lettering
{
    /// <summary>Titles on the indigo band of a window.</summary>
    public static readonly TextStyle Title = new() { Font = FontRole.SerifBold, Size = 52, Color = Palette.Washi };

    /// <summary>Titles in the headers of pages.</summary>
    public static readonly TextStyle Header = Title with { Size = 42 };

    /// <summary>Large numbers on paper; their unit is a third as large.</summary>
    public static readonly TextStyle Sum = new() { Font = FontRole.SerifBold, Size = 84, Color = Palette.Crimson };

    /// <summary>Yaku and other lists of names to be proud of.</summary>
    public static readonly TextStyle List = new() { Font = FontRole.SerifBold, Size = 54 };

    /// <summary>What a window has to say.</summary>
    public static readonly TextStyle Message = new() { Size = 50, Wrap = TextWrap.Kinsoku };

    /// <summary>Messages of many or long lines.</summary>
    public static readonly TextStyle SmallMessage = Message with { Size = 40 };

    public static readonly TextStyle Button = new() { Font = FontRole.SansBold, Size = 42 };

    /// <summary>Names of players, characters and things.</summary>
    public static readonly TextStyle Name = new() { Font = FontRole.SansBold, Size = 38 };

    public static readonly TextStyle Caption = new() { Font = FontRole.SansBold, Size = 28, Color = Palette.SoftInk };

    /// <summary>The edge that makes a text readable on a picture.</summary>
    public static readonly TextEdge OnPicture = new(Palette.Night, 4);

    /// <summary>How many letters of a full-size message fit on one line of a window.</summary>
    const int MessageLetters = 15;

    /// <summary>Half the letters of the longest name that a player can have.</summary>
    const int HalfName = 6;

    /// <summary>The message style in which a text's own lines stay whole.</summary>
    public static TextStyle ForMessage(string text)
    {
        var lines = text.Split('\n');
        return lines.Length > 3 || lines.Any(static line => LengthOf(line) > MessageLetters) ? SmallMessage : Message;
    }

    /// <summary>The style for a name in a place of this width: on two lines if it had to be squeezed to less than half on one.</summary>
    public static TextStyle ForName(string name, TextStyle style, float width) =>
        LengthOf(name) * style.Size <= 2 * width ? style : style with { Size = width / HalfName, Wrap = TextWrap.Plain, LineStep = 1.05f };

    /// <summary>In full-width letters; Western ones count half.</summary>
    static float LengthOf(string line) => line.Sum(static letter => letter < 0x100 ? 0.55f : 1);
}
