/*
 * Checks a panel from which girls are sent on errands: the icons of the girls, the state of a
 * basket and the hiding of a page. The constructor signs in and places the one panel that the
 * tests share in form, with a fresh one for each test. Icons come from small prefabs that hold
 * just the children looked up by name, so a renamed child breaks the lookups here.
 */
namespace Zuvanta.Tests.Collection;

public sealed class ErrandPanelTests : ServerStage
{
    readonly OtsukaiController panel = new()
    {
        characterSelectionList = new("girls"),
        mapSelectionList = new("places"),
        rewardIconList = new("rewards"),
        characterSelectIconPrefab = new(static () => new("girl")
        {
            Children =
            {
                new SceneObject("ScaleSet") { Children = { new SceneObject("Character_face_10010011") { Components = { new Picture(), new Button() } } } },
                new SceneObject("Otsukai_CharaSelect_Disabled_Cover"),
            },
        }),
        rewardIconPrefab = new(static () => new("reward")),
    };

    public ErrandPanelTests()
    {
        SignIn();
        Stage.Place(new("panel") { Place = Place.Fill(), Components = { panel }, Children = { panel.characterSelectionList } });
    }

    [Fact]
    public void Girls_who_are_away_are_covered_and_each_wears_what_she_wore_last()
    {
        // Three variations belong to two girls: the digits after the first give 001 once and 002
        // twice, so two icons are expected.
        client.userDataFromServer!.user_data.variation = [.. new[] { "10010011", "10020011", "10020012" }.Select(static id => new JSONVariationData { variation_id = id })];
        // Girl 002 has two variations; the one stored here decides which face her icon shows.
        SettingsSaveDataManager.LoadLocalSaveData().lastSelectedCharacterVariation["002"] = "10020012";
        panel.idsOnMission["001"] = true;
        // The list is made anew each time.
        for (int i = 0; i < 2; i++) panel.LoadCharacterIcons();
        driver.Frame();
        var icons = panel.characterSelectionList.Children;
        // Comparing the whole sequence also proves that the second loading left no icons of the
        // first behind. Only 001 is on a mission, so only her icon is covered.
        Assert.Equal([true, false], icons.Select(static icon => icon.Find("Otsukai_CharaSelect_Disabled_Cover")!.ActiveSelf));
        Assert.Equal("figures/face/ox-evening", Face(icons[1]).Get<Picture>()!.Address);
        using var log = new LogCapture();
        Face(icons[1]).Get<Button>()!.Click();
        Assert.Contains("Selected: 002", log.Lines);

        // The name comes from the prefab and is the same in every icon, whichever girl it shows.
        static SceneObject Face(SceneObject icon) => icon.Find("ScaleSet/Character_face_10010011")!;
    }

    [Fact]
    public void A_basket_shows_how_full_it_is()
    {
        var time = new Label();
        var mid = new SceneObject("cover_status_mid") { Children = { new SceneObject("balloon") { Children = { new SceneObject("balloon_duration") { Children = { new SceneObject("main_text_time") { Components = { time } } } } } } } };
        var status = new SceneObject("cover_status") { Children = { new SceneObject("cover_status_empty"), mid, new SceneObject("cover_status_full") } };
        var button = Stage.Place(new("button") { Children = { status } });
        // Pairs a state with the index of the only child that may be visible: 0 is empty, 1 is the
        // middle, and both 2 and 3 are full.
        foreach (var (state, shown) in new[] { (0, 0), (2, 2), (3, 2), (1, 1) })
        {
            panel.SetBasketImage(button, state, "");
            Assert.Equal(Enumerable.Range(0, 3).Select(i => i == shown), status.Children.Select(static child => child.ActiveSelf));
        }
        Assert.Equal("INSERT:TIME:HERE", time.Text);
    }

    [Fact]
    public void A_page_slides_out_before_it_is_hidden_and_can_come_back()
    {
        var animator = new Animator(new() { [PanelMoves.SlideIn] = new Clip(0.5f) { Track.Alpha("", new(0, 0), new(0.5f, 1)) } });
        var page = Stage.Place(new("page") { Place = Place.Fill(), Components = { animator } });
        // Lets the slide in, which takes 0.5 s, come to its end first.
        driver.Wait(0.6f);
        panel.hide(page);
        // A second call during the slide must neither hide the page at once nor keep it from being
        // hidden.
        panel.hide(page);
        driver.Wait(0.3f);
        Assert.True(page.ActiveSelf);
        driver.Wait(0.4f);
        // The speed has to be 1 again, or the page couldn't slide in the next time.
        Assert.Equal((false, 1), (page.ActiveSelf, animator.SpeedParameter));
    }
}
