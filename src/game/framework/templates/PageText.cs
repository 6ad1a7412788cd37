using System.Globalization;
using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>
/// Lays out a page of text that can be scrolled. A line that begins with "# " is a heading, with "- " an entry of a list, with "! " a row of cards and a word to them,
/// with "&gt; " an address of the web and the words that lead there. Numbers of small pictures follow "* ", and the fields of a table's row "= ": each has its
/// picture and its words, the first field says what the row is about. An empty line parts paragraphs.
/// </summary>
static class PageText
{
    const float CardHeight = 164, RowHeight = 114;

    static readonly TextStyle Text = Lettering.SmallMessage with { Size = 38, Align = TextAlign.Left, LineStep = 1.6f },
        Heading = Lettering.List with { Size = 44, Align = TextAlign.Left, Color = Palette.Crimson, Wrap = TextWrap.Kinsoku };

    public static SceneObject Build(string text) => Build(text, Place.Fill());

    public static SceneObject Build(string text, Place place)
    {
        var content = new SceneObject("content")
        {
            Place = Place.Top(0),
            Components = { new Column { Spacing = 18, StretchesAcross = true, Padding = new SKRect(24, 20, 24, 40) }, new SizeFitter { Width = false } },
            Children =
            {
                Parts(text).Index().SelectMany(static part => part is { Index: > 0, Item: ['#', ' ', ..] } ? [Gap(), Part(part.Item)] : (SceneObject[])[Part(part.Item)]),
            },
        };
        var page = Kit.Scroll("page", place, content);
        MoreBelow.Watch(page);
        return page;
    }

    /// <summary>Lines with a mark of their own, and paragraphs; the lines of a paragraph stay lines.</summary>
    static IEnumerable<string> Parts(string text)
    {
        var paragraph = new List<string>();
        foreach (string line in text.ReplaceLineEndings("\n").Split('\n').Append(""))
        {
            bool isPart = line is ['#' or '-' or '!' or '>' or '*' or '=', ' ', ..];
            if (paragraph.Count > 0 && (isPart || line.Length == 0))
            {
                yield return string.Join('\n', paragraph);
                paragraph.Clear();
            }
            if (isPart) yield return line;
            else if (line.Length > 0) paragraph.Add(line);
        }
    }

    static SceneObject Part(string part) => part switch
    {
        ['#', ' ', ..] => Line(part[2..], Heading),
        ['-', ' ', ..] => Line("・" + part[2..], Text),
        ['!', ' ', ..] => Cards(part[2..].Split(' ').ToLookup(static word => Catalogue.HasPicture(word))),
        ['>', ' ', ..] => Link(part[2..]),
        ['*', ' ', ..] => Field(part[2..].Split(' ')),
        ['=', ' ', ..] => Row(part[2..].Split(" | ")),
        _ => Line(part, Text),
    };

    /// <summary>Before a heading.</summary>
    static SceneObject Gap() => new("gap") { Place = Place.Centre(0, 14) };

    static SceneObject Line(string text, TextStyle style) => new("part") { Place = Place.Centre(0, 0), Components = { new Label(text, style), new SizeFitter { Width = false } } };

    /// <summary>The cards, and after them what stands in the same line.</summary>
    static SceneObject Cards(ILookup<bool, string> words) => new("cards")
    {
        Place = Place.Centre(0, CardHeight + 16),
        Components = { new Row { Spacing = 14, Alignment = new(0, 0.5f) } },
        Children =
        {
            words[true].Select(static card => Kit.Piece("card", card, Place.Centre(CardHeight * 330 / 540, CardHeight))),
            words[false].Select(static word => Kit.Text("word", word, Heading with { Color = Palette.Ink, Wrap = TextWrap.Off }, Place.Centre(340, CardHeight))),
        },
    };

    /// <summary>So many of one picture, so many of the next.</summary>
    static SceneObject Field(string[] words) => new("field")
    {
        Place = Place.Centre(0, 0),
        Components = { new Grid { CellSize = new(46, 46), Columns = 20 }, new SizeFitter { Width = false } },
        Children =
        {
            words.Chunk(2).SelectMany(static kind => Enumerable.Repeat(kind[1], int.Parse(kind[0], CultureInfo.InvariantCulture)))
                .Select(static pictures => Layers(pictures, Place.Centre(46, 46))),
        },
    };

    /// <summary>Under a line; further fields show their picture, or their first word where that is only a dash, and the last of their words.</summary>
    static SceneObject Row(string[] fields)
    {
        var row = new SceneObject("row")
        {
            Place = Place.Centre(0, RowHeight),
            Children = { new SceneObject("line") { Place = Place.Top(3), Components = { new Fill(Palette.PaleGold) { TakesTaps = false } } } },
        };
        foreach (var (i, field) in fields.Index())
        {
            string[] words = field.Split(' ');
            if (i == 0)
            {
                row.Children.Add(Layers(words[0], Place.Box(0, 20, 64, 78)));
                row.Children.Add(Kit.Text("name", string.Join(' ', words[1..^1]), Lettering.Name with { Size = 34, Align = TextAlign.Left }, Place.Box(76, 8, 170, 44)));
                row.Children.Add(Kit.Text("value", words[^1], Lettering.Sum with { Size = 54, Align = TextAlign.Left }, Place.Box(76, 46, 170, 62)));
                continue;
            }
            float left = 246 + (i - 1) * 132;
            row.Children.Add(words[0] == "-"
                ? Kit.Text("word", words[1], Lettering.List with { Size = 42, Color = Palette.Gold }, Place.Box(left, 10, 132, 62))
                : Layers(words[0], Place.Box(left + 30, 8, 72, 66)));
            row.Children.Add(Kit.Text("value", words[^1], Lettering.List with { Size = 36 }, Place.Box(left, 74, 132, 38)));
        }
        return row;
    }

    /// <summary>Pictures that lie on one another, the lowest first, with a plus between them.</summary>
    static SceneObject Layers(string pictures, Place place) => new("picture")
    {
        Place = place,
        Children = { pictures.Split('+').Select(static picture => Kit.Icon("layer", picture, Place.Fill(), keepsAspect: true)) },
    };

    static SceneObject Link(string link)
    {
        string address = link.Split(' ')[0], word = link[address.Length..].Trim();
        var line = Line((word.Length > 0 ? word : address) + "　→", Text with { Color = Palette.Indigo });
        line.Get<Label>()!.TakesTaps = true;
        line.Add(new Button { Bound = _ => Desktop.OpenPage(address.StartsWith('/') ? Connection.ServerURL + address : address) });
        return line;
    }
}
