using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>
/// Lays out a page of text that can be scrolled. A line that begins with "# " is a heading, with "- " an entry of a list, with "! " a row of cards and a word to them,
/// with "&gt; " an address of the web and the words that lead there. An empty line parts paragraphs.
/// </summary>
static class PageText
{
    const float CardHeight = 164;

    static readonly TextStyle Text = Lettering.SmallMessage with { Size = 38, Align = TextAlign.Left, LineStep = 1.6f },
        Heading = Lettering.List with { Size = 44, Align = TextAlign.Left, Color = Palette.Crimson, Wrap = TextWrap.Kinsoku };

    public static SceneObject Build(string text) => Build(text, Place.Fill());

    public static SceneObject Build(string text, Place place)
    {
        var content = new SceneObject("content")
        {
            Place = Place.Top(0),
            Components = { new Column { Spacing = 18, StretchesAcross = true, Padding = new SKRect(24, 20, 24, 40) }, new SizeFitter { Width = false } },
            Children = { Parts(text).Index().SelectMany(static part => part is { Index: > 0, Item: ['#', ' ', ..] } ? [Gap(), Part(part.Item)] : (SceneObject[])[Part(part.Item)]) },
        };
        var page = Kit.Scroll("page", place, content);
        var sign = new SceneObject("more") { Place = Place.Anchored(1, 0, 52, 55, -22, 34), Components = { new Picture("ui/button-round") { TakesTaps = false } } };
        sign.Children.Add(new SceneObject("icon") { Place = Place.Centre(30, 30, 0, 2), Components = { new Picture("ui/sign-down") { TakesTaps = false } } });
        page.Children.Add(sign);
        page.Add(new MoreBelow { page = page.Get<ScrollView>()!, sign = sign });
        return page;
    }

    /// <summary>Lines with a mark of their own, and paragraphs; the lines of a paragraph stay lines.</summary>
    static IEnumerable<string> Parts(string text)
    {
        var paragraph = new List<string>();
        foreach (string line in text.ReplaceLineEndings("\n").Split('\n').Append(""))
        {
            bool isPart = line is ['#' or '-' or '!' or '>', ' ', ..];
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

    static SceneObject Link(string link)
    {
        string address = link.Split(' ')[0], word = link[address.Length..].Trim();
        var line = Line((word.Length > 0 ? word : address) + "　→", Text with { Color = Palette.Indigo });
        line.Get<Label>()!.TakesTaps = true;
        line.Add(new Button { Bound = _ => Desktop.OpenPage(address.StartsWith('/') ? Connection.ServerURL + address : address) });
        return line;
    }
}
