namespace Zuvanta.Framework;

// Japanese line breaking for labels that break anywhere.
public static partial class Tools
{
    /// <summary>Characters that may not begin a line.</summary>
    public const string warpsFront = ",)]｝、〕〉》」』】〙〗〟’”｠»‐゠–〜～?!‼⁇⁈⁉・:;/。.…？！ァィゥェォッャュョヮヵヶっぁぃぅぇぉっゃゅょゎ";

    const int FurthestBack = 9;

    /// <summary>Inserts line breaks until no line begins with a character that may not.</summary>
    public static void Kinsoku(Label label)
    {
        while (FindBadStart(label) is { } start)
        {
            if (FindBreak(label.Text, start) is not { } place) return;
            label.Text = label.Text.Insert(place, "\n");
        }
    }

    static int? FindBadStart(Label label)
    {
        string text = label.Text;
        var lines = label.Layout.Lines;
        for (int i = 1; i < lines.Length; i++)
        {
            int start = lines[i].Start;
            if (start < text.Length && warpsFront.Contains(text[start]) && text[start - 1] != '\n') return start;
        }
        return null;
    }

    /// <summary>The last character before a line's start that may begin a line itself.</summary>
    static int? FindBreak(string text, int start)
    {
        for (int place = start - 1; place >= Math.Max(1, start - FurthestBack); place--)
            if (!warpsFront.Contains(text[place])) return place;
        return null;
    }
}
