/*
 * Builds templates by address and fails when anything in them can't be found. The constructor
 * swaps the catalogue's static exception handler for one that writes into a list, and Load checks
 * that list each time, so a test notices a missing asset without an assertion of its own. Handles
 * are kept until Dispose, which releases them and puts the usual handler back for the tests that
 * follow.
 */
namespace Zuvanta.Tests;

/// <summary>Loads the things that code builds, with all the pictures and sounds in them.</summary>
public sealed class TemplateTests : IDisposable
{
    readonly Action<AssetHandle, Exception> usualHandler = Catalogue.ExceptionHandler;
    readonly List<string> failures = [];
    readonly AssetHandles held = new();

    public TemplateTests()
    {
        _ = new Driver();
        Catalogue.ExceptionHandler = (handle, error) => failures.Add($"{handle.Address}: {error.Message}");
    }

    public void Dispose()
    {
        held.Release();
        Catalogue.ExceptionHandler = usualHandler;
    }

    [Fact]
    public void Scenes_and_message_boxes_find_all_that_they_show()
    {
        foreach (string address in (string[])[MatchScene.Address, CardManager.Address, "Scenes/Download", .. MsgBox3.msgboxFileNames, .. MsgBox3.msgboxFileNames_light])
            Load(address);
    }

    [Fact]
    public void Every_variation_can_be_shown_whole_as_a_stamp_and_as_an_icon()
    {
        foreach (var variation in CharacterTable.Shared.Variations)
        {
            Load($"Chara_{variation.Id}/Character_view_{variation.Id}");
            Load($"Chara_{variation.Id}/main_character_icon_{variation.Id}");
            // Takes the second to fourth characters of the id and pads the stamp to four digits:
            // 10010011 with stamp 2 gives Character_stamp_50010002.
            for (int stamp = 1; stamp <= 5; stamp++) Load($"Stamp/Character_stamp_5{variation.Id[1..4]}{stamp:0000}");
        }
    }

    /// <summary>The views do without these when they are missing, so nothing else would tell.</summary>
    [Fact]
    public void Stages_logos_and_figures_have_what_is_moved()
    {
        foreach (string stage in (string[])["0001", "0002", "0009"])
        {
            var built = Load(ScreenBG.GetScreenBGFileName(stage));
            Assert.NotNull(built.Find<Group>(ScreenBG.BLUREDIMAGE_TARGET_NAME));
            Assert.NotNull(built.Find<Group>(ScreenBG.COVERBLACK_TARGET_NAME));
        }
        foreach (string logo in YakuAnime2.yakuLogoFileNames.Where(static name => name.Length > 0))
            Assert.NotNull(Load(string.Format(YakuAnime2.yakuLogoFilePathBase, logo)).Find(YakuAnime2.GroundName));

        // The movements of this one figure are compared with the names from all cut-ins.
        var movements = Stage.Place(Load("Chara_10030011/Character_view_10030011")).Get<FigureView>()!.Player!.Data.Movements;
        var names = CharaCutinObj.charaCutinParams.SelectMany(static param => (string[])[param.inAnimeName, param.loopAnimeName, param.outAnimeName]);
        // The name is passed as the message too, so that a failure tells which movement is
        // missing.
        Assert.All(names.Where(static name => name.Length > 0), name => Assert.True(movements.TryFind(name, out _), name));
    }

    SceneObject Load(string address)
    {
        var load = held.Keep(Catalogue.LoadNow<Template>(address));
        // Checked before Result is used, so that a failed load is reported by address and message.
        Assert.Empty(failures);
        return load.Result!.Build();
    }
}
