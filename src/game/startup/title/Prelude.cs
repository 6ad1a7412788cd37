/*
 * Builds the two plays that come before the title, a word of caution and a story in five pictures.
 * Both objects start switched off and carry a SkippablePlay, whose Play switches them on, waits
 * out their length and fades them away. The story's movement is one clip, whose tracks find their
 * objects by the names page0, page0/ground and page0/text, so names in the clip and in the tree
 * must change together.
 */
namespace Zuvanta.Startup;

/// <summary>What comes before the title: a word of caution, and the story of the slope in a few pictures.</summary>
static class Prelude
{
    const float CautionSeconds = 2.2f, PageSeconds = 3.8f, Blend = 0.5f;

    static readonly TextStyle Verse = new() { Font = FontRole.SerifBold, Size = 54, Color = Palette.White, Edge = new(Palette.Night, 6), LineStep = 1.7f };

    static readonly (string Ground, string Text)[] Pages =
    [
        ("60050001", "この坂の石段は、\n三百六十五段。\n一年と、おなじ数。"),
        ("60050008", "十二の踊り場に、\n十二人の娘。\nひと月ずつ、守っています。"),
        ("60050005", "もめごとは、花札で決める。\nそれが、坂のきまり。"),
        ("60050004", "札をあずかる「札番」は\n湯治に出たまま、四年。"),
        ("60050003", "そこへ、あなたが来ました。\n四十九枚の札を持って。\nその朝、石段は一段ふえていました。"),
    ];

    public static SceneObject Caution() => new("CautionObject")
    {
        Place = Place.Fill(),
        ActiveSelf = false,
        Components = { new Fill(Palette.Night), new SkippablePlay { Length = CautionSeconds } },
        Children =
        {
            Kit.Panel("paper", Place.Fill(24, 24, 24, 24)),
            new SceneObject("crest") { Place = Place.Centre(168, 176, 0, 560), Components = { new Picture("Title/crest") } },
            Kit.Text("title", "はじめる前に", Lettering.List with { Size = 68, Color = Palette.Crimson }, Place.Centre(900, 100, 0, 390)),
            Kit.Text("text", "この遊びで、お金を\n賭けることも払うこともありません。\n\n一時間に一度は、ひと休み。\nお茶をいれてお待ちしています。",
                Lettering.SmallMessage with { Size = 50, LineStep = 1.6f }, Place.Centre(960, 520, 0, 40)),
            new SceneObject("tea") { Place = Place.Centre(260, 260, 0, -430), Components = { new Picture("items/20010001") { KeepsAspect = true } } },
        },
    };

    public static SceneObject Prologue()
    {
        // Follows from the number of pages: five of 3.8 seconds make 19. The clip and the
        // SkippablePlay share it, so that the play doesn't end before its pictures.
        float length = Pages.Length * PageSeconds;
        var clip = new Clip(length);
        for (int i = 0; i < Pages.Length; i++)
        {
            float start = i * PageSeconds, end = start + PageSeconds;
            // Pages never fade out; the next one covers them. Page 1 stays at 0 until 3.8 and is
            // full at 4.3. Page 0 needs no such wait, and would otherwise get two keys at time 0.
            clip.Add(Track.Alpha($"page{i}", i == 0 ? [new(0, 0), new(Blend, 1)] : [new(0, 0), new(start, 0), new(start + Blend, 1)]));
            // Runs on for half a second after the page's time, so that the picture is still moving
            // while the next one fades in over it.
            clip.Add(Track.Scale($"page{i}/ground", new(start, 1.08f), new(end + Blend, 1)));
            clip.Add(Track.Alpha($"page{i}/text", new(start + Blend, 0), new(start + 2 * Blend, 1)));
        }
        // The same object serves as SkipHint and as last child: SkippablePlay shows and hides it,
        // and its place after the pages keeps it above them.
        var skip = Kit.Text("Prologue_SkipButton", "タップで先へ", Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture }, Place.Box(740, 1820, 300, 50));
        return new("Prologue_Obj")
        {
            Place = Place.Fill(),
            ActiveSelf = false,
            Components = { new Fill(Palette.Night), new Animator(new() { ["play"] = clip }), new SkippablePlay { Length = length, SkipHint = skip } },
            Children =
            {
                Pages.Select(static (page, index) => new SceneObject($"page{index}")
                {
                    Place = Place.Fill(),
                    Children =
                    {
                        Kit.Icon("ground", "GameStory/ground_" + page.Ground, Place.Fill()),
                        Kit.Text("text", page.Text, Verse, Place.Box(40, 1290, 1000, 360)),
                    },
                }),
                skip,
            },
        };
    }
}
