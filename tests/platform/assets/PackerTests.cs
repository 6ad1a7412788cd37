/*
 * Runs the real packer over small content folders and looks at the addresses it gives, how many
 * images it draws again, and which faults it reports. Each test has its own ContentFixture, and
 * packing twice in the same folder shows what the packer remembers between runs. One test also
 * opens the result through the static Catalogue to see damage reported and repaired.
 */
using Zuvanta.Tools.Pack;

namespace Zuvanta.Platform.Tests;

public sealed class PackerTests
{
    /// <summary>
    /// A picture in a sheet folder is listed twice, once as a single picture with its name in
    /// brackets and once within the sheet. The cards folder leaves no trace in the address.
    /// </summary>
    [Theory]
    [InlineData("art/Game/logo.svg", "Game/logo", AssetKind.Picture)]
    [InlineData("art/cards/62000013.svg", "62000013", AssetKind.Picture)]
    [InlineData("art/Main/counter.sheet/7.svg", "Main/counter[7]", AssetKind.Picture)]
    [InlineData("art/Main/counter.sheet/7.svg", "Main/counter", AssetKind.Sheet)]
    [InlineData("sound/SE/39990001.ogg", "SE/39990001", AssetKind.Sound)]
    [InlineData("text/Fade/illusts.txt", "Fade/illusts", AssetKind.Text)]
    public void Content_is_found_by_address(string file, string address, string kind)
    {
        using var content = new ContentFixture();
        if (file.EndsWith(".svg")) content.AddPicture(file, """width="10" height="20" """);
        else content.Add(file, "some data");
        content.Pack();
        Assert.Contains(content.ReadIndex().Assets, asset => (asset.Address, asset.Kind) == (address, kind));
    }

    [Fact]
    public void Only_what_changed_is_drawn_again()
    {
        using var content = new ContentFixture();
        content.AddPicture("art/Home/large.svg", """width="900" height="900" """)
            .AddPicture("art/Game/a.svg", """width="30" height="30" """)
            .AddPicture("art/Game/b.svg", """width="30" height="30" """);
        // Three pictures need only two images, because a and b share one. A change to b therefore
        // costs one drawing, and the large picture is left alone.
        Assert.Equal(2, content.Pack());
        Assert.Equal(0, content.Pack());

        content.AddPicture("art/Game/b.svg", """width="30" height="40" """);
        Assert.Equal(1, content.Pack());
        Assert.Equal(40, content.Find("Game/b", AssetKind.Picture).Picture!.Size[1]);
    }

    [Fact]
    public void Damaged_bundles_are_told_once_and_packed_anew()
    {
        using var content = new ContentFixture();
        content.AddPicture("art/Home/large.svg", """width="900" height="900" """).AddPicture("art/Game/a.svg", """width="30" height="30" """);
        content.Pack();
        File.WriteAllText(Path.Combine(content.Packed, ContentDamage.PackerFile), "");
        string bundle = Path.Combine(content.Packed, "Game.bundle");
        // The sources stay as they are; only the packed bundle loses its second half.
        using (var file = File.OpenWrite(bundle)) file.SetLength(file.Length / 2);

        var told = new List<bool>();
        ContentDamage.Found = told.Add;
        Catalogue.Open(content.Packed);
        for (int time = 0; time < 2; time++) Assert.Equal(LoadStatus.Failed, Catalogue.LoadNow<Sprite>("Game/a").Status);
        // The report is posted rather than made inside the load, and two failed loads still give
        // just one.
        Dispatcher.RunPending();
        Assert.Equal([true], told);

        // The first run draws the damaged image again though no source has changed, and the second
        // finds nothing to do.
        Assert.Equal((1, 0), (content.Pack(), content.Pack()));
        Catalogue.Open(content.Packed);
        Assert.Equal(LoadStatus.Succeeded, Catalogue.LoadNow<Sprite>("Game/a").Status);
        Catalogue.Open();
    }

    [Fact]
    public void All_broken_files_are_named_at_once_and_stay_faults_until_mended()
    {
        using var content = new ContentFixture();
        content.AddPicture("art/Game/good.svg", """width="30" height="30" """)
            .AddPicture("art/Game/unclosed.svg", """width="30" height="30" """, "<g>")
            .AddPicture("art/Game/blank.svg", """width="30" height="30" """, "")
            .AddPicture("art/Game/sizeless.svg", "")
            .AddPicture("art/Game/slices.svg", """width="30" height="30" data-slice="20 0 20 0" """)
            .AddPicture("art/Game/copy.svg", """data-source="Game/missing" data-blur="9" """, "")
            .AddPicture("art/Game/inkless.svg", """data-source="Game/good" data-inks="#102030 blue" """, "")
            .Add("text/Game/twice.txt", "one")
            .Add("text/Game/twice.json", "two");
        // The second round must name the same files, so a failed run may not mark them as done. In
        // slices.svg the left and right parts take 20 + 20 = 40 of a width of 30; the two files
        // called twice claim one address, and only the .txt is named.
        for (int attempt = 0; attempt < 2; attempt++)
        {
            var fault = Assert.Throws<ContentException>(() => content.Pack());
            Assert.Equal(
                ["blank.svg", "copy.svg", "inkless.svg", "sizeless.svg", "slices.svg", "twice.txt", "unclosed.svg"],
                fault.Faults.Select(each => Path.GetFileName(each.File)).Order());
        }
    }
}
