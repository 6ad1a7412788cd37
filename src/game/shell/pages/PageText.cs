using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>Lays out a page of text that can be scrolled. A line that begins with "# " is a heading, with "- " an entry of a list, and an empty one parts paragraphs.</summary>
static class PageText
{
    static readonly TextStyle Text = Lettering.SmallMessage with { Size = 38, Align = TextAlign.Left, LineStep = 1.6f },
        Heading = Lettering.List with { Size = 44, Align = TextAlign.Left, Color = Palette.Crimson, Wrap = TextWrap.Kinsoku };

    /// <summary>Fills its parent.</summary>
    public static SceneObject Build(string text)
    {
        var content = new SceneObject("content")
        {
            Place = Place.Top(0),
            Components = { new Column { Spacing = 18, StretchesAcross = true, Padding = new SKRect(24, 20, 24, 40) }, new SizeFitter { Width = false } },
            Children = { Parts(text).Select(static part => Part(part)) },
        };
        return Kit.Scroll("page", Place.Fill(), content);
    }

    /// <summary>Headings, entries and paragraphs; the lines of a paragraph stay lines.</summary>
    static IEnumerable<string> Parts(string text)
    {
        var paragraph = new List<string>();
        foreach (string line in text.ReplaceLineEndings("\n").Split('\n').Append(""))
        {
            bool isPart = line.StartsWith("# ", StringComparison.Ordinal) || line.StartsWith("- ", StringComparison.Ordinal);
            if (paragraph.Count > 0 && (isPart || line.Length == 0))
            {
                yield return string.Join('\n', paragraph);
                paragraph.Clear();
            }
            if (isPart) yield return line;
            else if (line.Length > 0) paragraph.Add(line);
        }
    }

    static SceneObject Part(string part)
    {
        bool isHeading = part.StartsWith("# ", StringComparison.Ordinal);
        string text = isHeading ? part[2..] : part.StartsWith("- ", StringComparison.Ordinal) ? "・" + part[2..] : part;
        return new("part") { Place = Place.Centre(0, 0), Components = { new Label(text, isHeading ? Heading : Text), new SizeFitter { Width = false } } };
    }
}
