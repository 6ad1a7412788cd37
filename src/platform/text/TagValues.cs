/*
 * Parses the values of tags for MarkupReader, independent of the system's language. Each method
 * answers false for a value it can't read, and the reader then leaves the tag in the text.
 */
using System.Globalization;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Reads the values that stand in tags: lengths, sizes, indices and colours.</summary>
static class TagValues
{
    /// <summary>"12", "12px" or "0.5em", where one em is the size given.</summary>
    public static bool Length(ReadOnlySpan<char> value, float em, out float length)
    {
        float unit = 1;
        bool inSizes = value.EndsWith("em", StringComparison.OrdinalIgnoreCase);
        if (inSizes) unit = em;
        // "0.5em" with an em of 20 loses its unit and gives 0.5 * 20 = 10.
        if (inSizes || value.EndsWith("px", StringComparison.OrdinalIgnoreCase)) value = value[..^2];
        bool read = Number(value, out length);
        length *= unit;
        return read;
    }

    /// <summary>"46" or "71%", where 100 % is the text's own size.</summary>
    public static bool Size(ReadOnlySpan<char> value, float whole, out float size)
    {
        float unit = 1;
        if (value is [.. var share, '%'])
        {
            // "71%" of 40 is 71 * 0.4 = 28.4.
            unit = whole / 100;
            value = share;
        }
        // Zero and negative sizes are refused.
        bool read = Number(value, out size) && size > 0;
        size *= unit;
        return read;
    }

    /// <summary>
    /// Takes digits alone: "-1" and "+3" fail.
    /// </summary>
    public static bool Index(ReadOnlySpan<char> value, out int index) =>
        int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out index);

    /// <summary>"#RRGGBB", "#RRGGBBAA" or a name; names stand for the tones that go with paper and lacquer.</summary>
    public static bool Color(ReadOnlySpan<char> value, out SKColor color)
    {
        if (value is ['#', .. var digits])
        {
            color = default;
            if (digits.Length is not (6 or 8)) return false;
            if (!uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint bits)) return false;
            // Makes six digits opaque and brings them into the order of eight: C8402B becomes
            // C8402BFF.
            if (digits.Length == 6) bits = bits << 8 | 0xFF;
            color = new SKColor((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
            return true;
        }
        Span<char> name = stackalloc char[8];
        int length = value.ToLowerInvariant(name);
        // These tones have alpha first, unlike the digits above. 0 can mean an unknown name
        // because each tone listed is opaque; a name too long for the buffer ends there too.
        uint tone = length < 0 ? 0 : name[..length] switch
        {
            "red" => 0xFFC8402B,
            "orange" => 0xFFD9782D,
            "yellow" => 0xFFE0A52C,
            "green" => 0xFF2F5B47,
            "blue" => 0xFF365FB3,
            "purple" => 0xFF8873AE,
            "black" => 0xFF231A1F,
            "grey" or "gray" => 0xFF8C8078,
            "white" => 0xFFFFFFFF,
            _ => 0u,
        };
        color = new SKColor(tone);
        return tone != 0;
    }

    /// <summary>
    /// Exponents and thousands separators are refused, so "1e3" fails.
    /// </summary>
    static bool Number(ReadOnlySpan<char> value, out float number) =>
        float.TryParse(value, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out number);
}
