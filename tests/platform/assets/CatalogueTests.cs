/*
 * Runs the catalogue against really packed content: the constructor writes drawings, texts and
 * labels, packs them and opens the result, and the tests then load by address. The catalogue and
 * its exception handler are static, so the test that swaps the handler puts it back. Handles to
 * one asset share a count of uses, which tests observe through IsValid and through whether a
 * reload yields the same object.
 */
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class CatalogueTests : IDisposable
{
    readonly ContentFixture content = new();
    readonly LogCapture log = new();

    public CatalogueTests()
    {
        // The prints have neither size nor shapes of their own, sheet picture 10 is added before 9
        // so that the order of adding can't pass for natural order, and one text starts with a
        // byte order mark that loading must drop.
        content.AddPicture("art/Game/frame.svg", """width="100" height="60" data-scale="1" data-edge="10" data-slice="30 20 30 20" """)
            .AddPicture("art/Game/red.svg", """width="40" height="40" """)
            .AddPicture("art/Game/blue.svg", """width="40" height="40" """, """<rect width="40" height="40" fill="#0000FF"/>""")
            .AddPicture("art/Game/white.svg", """width="40" height="40" """, """<rect width="40" height="40" fill="#FFFFFF"/>""")
            .AddPicture("art/Game/black.svg", """width="40" height="40" """, """<rect width="40" height="40" fill="#000000"/>""")
            .AddPicture("art/Print/white.svg", """data-source="Game/white" data-inks="#102030 #808080 #E0D0C0" """, "")
            .AddPicture("art/Print/black.svg", """data-source="Game/black" data-inks="#102030 #808080 #E0D0C0" """, "")
            .AddPicture("art/cards/62000013.svg", """width="900" height="900" data-scale="1" """)
            .AddPicture("art/Main/counter.sheet/10.svg", """width="8" height="8" """)
            .AddPicture("art/Main/counter.sheet/9.svg", """width="8" height="8" """, """<rect width="8" height="8" fill="#0000FF"/>""")
            .Add("text/Main/counter.json", "[9, 10]")
            .Add("text/Fade/illusts.txt", "\uFEFFFade/one\nFade/two")
            .Add("labels.json", """{ "preload": ["Game/*", "Fade/*"], "download": [] }""");
        content.Pack();
        Catalogue.Open(content.Packed);
    }

    public void Dispose()
    {
        log.Dispose();
        content.Dispose();
    }

    [Fact]
    public void A_picture_keeps_its_measures_and_its_pixels()
    {
        var frame = Catalogue.LoadNow<Sprite>("Game/frame").Result!;
        // The drawing is 100 by 60 with an edge of 10 on each side, so the sprite measures 100 -
        // 20 = 80 by 60 - 20 = 40. The slice keeps its numbers as written: left 30, top 20, right
        // 30, bottom 20.
        Assert.Equal((80, 40, 10, 1), (frame.Size.X, frame.Size.Y, frame.Edge, frame.Scale));
        Assert.Equal(new SKRect(30, 20, 30, 20), frame.Slice);

        Assert.Equal(SKColors.Red, MiddleOf(Catalogue.LoadNow<Sprite>("Game/red").Result!));
        Assert.Equal(SKColors.Blue, MiddleOf(Catalogue.LoadNow<Sprite>("Game/blue").Result!));
        Assert.Equal(900, Catalogue.LoadNow<Sprite>("62000013").Result!.Source.Width);
    }

    [Fact]
    public void A_print_shows_another_picture_in_its_own_inks()
    {
        var paper = Catalogue.LoadNow<Sprite>("Print/white").Result!;
        // White becomes the last of the three inks and black the first. The print gives no size,
        // so its 40 comes from the source picture.
        Assert.Equal(new SKColor(0xE0, 0xD0, 0xC0), MiddleOf(paper));
        Assert.Equal(40, paper.Size.X);
        Assert.Equal(new SKColor(0x10, 0x20, 0x30), MiddleOf(Catalogue.LoadNow<Sprite>("Print/black").Result!));
    }

    [Fact]
    public void A_sheet_is_numbered_naturally_and_gives_single_sprites_too()
    {
        var sheet = Catalogue.LoadNow<SpriteSheet>("Main/counter").Result!;
        // Plain text order would put "10" before "9".
        Assert.Equal(["9", "10"], sheet.Select(sprite => sprite.Name));
        Assert.Equal(SKColors.Red, MiddleOf(sheet.Find("10")!));
        Assert.Equal(SKColors.Blue, MiddleOf(Catalogue.LoadNow<Sprite>("Main/counter[9]").Result!));
        Assert.Null(sheet.Find("1"));
        // A sheet and a text share this address; the type asked for picks between them.
        Assert.Equal("[9, 10]", Catalogue.LoadNow<string>("Main/counter").Result);
    }

    [Fact]
    public void A_load_ends_in_a_later_frame_and_is_shared_by_all_who_ask()
    {
        var first = Catalogue.Load<string>("Fade/illusts");
        var second = Catalogue.Load<string>("Fade/illusts");
        string? told = null;
        first.WhenDone(() => told = first.Result);
        // A load never ends inside the call that starts it here; the loop below runs the
        // dispatcher in place of frames until it does.
        Assert.False(first.IsDone);

        SpinWait.SpinUntil(() =>
        {
            Dispatcher.RunPending();
            return second.IsDone;
        });
        Assert.Equal("Fade/one\nFade/two", told);
        Assert.Same(first.Result, second.Result);

        first.Release();
        Catalogue.ReleaseUnused();
        Assert.True(second.IsValid);
        Assert.Same(told, Catalogue.LoadNow<string>("Fade/illusts").Result);

        // The first release gives back second's own load, the other one the LoadNow just above,
        // whose handle wasn't kept. Only then is the count at zero, so that ReleaseUnused drops
        // the text and the next load has to make a new string.
        second.Release();
        second.Release();
        Assert.False(second.IsValid);
        Catalogue.ReleaseUnused();
        Assert.NotSame(told, Catalogue.LoadNow<string>("Fade/illusts").Result);
    }

    /// <summary>
    /// These include an address that isn't there, one that climbs out of the content by "..", and
    /// Fade/illusts, which exists as a text but not as a Sprite.
    /// </summary>
    [Theory]
    [InlineData("Game/unknown")]
    [InlineData("../packed/catalogue")]
    [InlineData("Fade/illusts")]
    [InlineData("")]
    public void A_load_that_fails_ends_with_none_and_its_line_in_the_log(string address)
    {
        var failures = new List<Exception>();
        Catalogue.ExceptionHandler = (_, error) => failures.Add(error);
        try
        {
            var handle = Catalogue.LoadNow<Sprite>(address);
            Assert.Equal((LoadStatus.Failed, null), (handle.Status, handle.Result));
            Assert.Contains("Asset Load Error: " + address, log.Lines);
            Assert.Same(handle.Error, Assert.Single(failures));
        }
        finally
        {
            Catalogue.ExceptionHandler = Catalogue.LogException;
        }
    }

    [Fact]
    public void A_damaged_bundle_fails_its_loads_and_nothing_else()
    {
        File.WriteAllText(Path.Combine(content.Packed, "Game.bundle"), "no bundle at all");
        Assert.Equal(LoadStatus.Failed, Catalogue.LoadNow<Sprite>("Game/red").Status);
        Assert.Equal(LoadStatus.Succeeded, Catalogue.LoadNow<Sprite>("62000013").Status);

        // The width of 41 proves that the picture comes from the new bundle, not from anything
        // kept since the first Open.
        content.AddPicture("art/Game/red.svg", """width="41" height="40" """).Pack();
        Catalogue.Open(content.Packed);
        Assert.Equal(41, Catalogue.LoadNow<Sprite>("Game/red").Result!.Size.X);
    }

    [Fact]
    public void A_scene_that_never_appears_gives_back_what_was_loaded_for_it()
    {
        Template.Register("Scenes/passed-over", static () => new SceneObject { Components = { new Picture("Game/red") } });
        Stage.LoadScene("passed-over");
        Stage.ShowScene("other", static () => new("other"));
        // This load adds one use of its own. If a single release then makes the handle invalid,
        // the scene that was passed over no longer holds the picture.
        var picture = Catalogue.LoadNow<Sprite>("Game/red");
        picture.Release();
        Assert.False(picture.IsValid);
    }

    [Fact]
    public void Templates_are_found_by_exact_address_before_their_family()
    {
        // Both {v} must take the same value, so Chara_1 with icon_2 fails, and a value can't span
        // a slash, so "1/x" fails too. The exact address wins although it is registered after the
        // family.
        Catalogue.Register("Chara_{v}/main_character_icon_{v}", values => new Card("icon of " + values["v"]));
        Catalogue.Register("Chara_00000001/main_character_icon_00000001", () => new Card("special icon"));

        Assert.Equal("icon of 00110012", Catalogue.LoadNow<Card>("Chara_00110012/main_character_icon_00110012").Result!.Text);
        Assert.Equal("special icon", Catalogue.LoadNow<Card>("Chara_00000001/main_character_icon_00000001").Result!.Text);
        Assert.Equal(LoadStatus.Failed, Catalogue.LoadNow<Card>("Chara_1/main_character_icon_2").Status);
        Assert.Equal(LoadStatus.Failed, Catalogue.LoadNow<Card>("Chara_1/x/main_character_icon_1/x").Status);
    }

    [Fact]
    public void A_template_brings_its_pictures_and_can_be_given_back_and_taken_again()
    {
        Template.Register("Test/window", () => new SceneObject("window") { Components = { new Picture("Game/red") } });
        var first = Catalogue.LoadNow<Template>("Test/window");
        // Done without a frame in between, because loading the template has already brought in its
        // picture.
        Assert.True(Catalogue.Load<Sprite>("Game/red").IsDone);
        first.Release();

        var second = Catalogue.LoadNow<Template>("Test/window");
        second.Release();
        Catalogue.ReleaseUnused();
        Assert.Equal("window", Catalogue.LoadNow<Template>("Test/window").Result!.Build().Name);
    }

    [Fact]
    public void Preloaded_content_is_there_at_once()
    {
        var group = Catalogue.Preload("preload", "62000013");
        group.Wait();
        Assert.Equal((LoadStatus.Succeeded, 1f), (group.Status, group.Progress));
        foreach (string address in new[] { "Game/frame", "Game/red", "62000013" })
            Assert.True(Catalogue.Load<Sprite>(address).IsDone);
        Assert.True(Catalogue.Load<string>("Fade/illusts").IsDone);
        Assert.Equal("missing", Assert.Throws<InvalidKeyException>(() => Catalogue.Preload("missing")).Key);
    }

    static SKColor MiddleOf(Sprite sprite)
    {
        // The image can be larger than the sprite, so the middle is taken from the sprite's Source
        // rectangle within it.
        using var pixels = sprite.Image.PeekPixels();
        return pixels.GetPixelColor(sprite.Source.MidX, sprite.Source.MidY);
    }

    sealed record Card(string Text);
}
