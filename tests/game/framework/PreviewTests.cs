/*
 * Runs the previews of effects and of card art, and checks that they end by themselves, by a tap
 * or by the back key. The constructor builds a home scene with a character panel, whose preview
 * area the effects are shown in, and a client that holds the player's data. The player owns no
 * effects until a test sets them on user. Card art instead comes over real web requests from a
 * PictureServer.
 */
namespace Zuvanta.Tests;

public sealed class PreviewTests : GameStage, IDisposable
{
    /// <summary>
    /// Seconds of stage time. With frames of 1/60 s and a sleep of 1 ms before each, 300 s come to
    /// 18,000 frames and so to at least 18 real seconds for the server to answer.
    /// </summary>
    const float Patience = 300;

    readonly PlayerFolder player = new();
    readonly SceneObject area;
    /// <summary>
    /// The client is given this object in the constructor, and tests fill in its effects
    /// afterwards.
    /// </summary>
    readonly OutGameAPIDataManager.UserDataJSONFormatChild user = new() { profile = { main_character = "10030012" } };

    public PreviewTests()
    {
        var panel = CharacterPanel.Build();
        panel.ActiveSelf = false;
        area = panel.Find("SettingsPreviewPanelParent/SettingsPreviewPanel")!;
        var client = new OutGameAPIDataManager { userDataFromServer = new() { user_data = user } };
        Stage.Place(new SceneObject("home") { Components = { new SceneMenuButtonsController { SorrinPanel = panel }, client }, Children = { panel } });
        driver.Frame();
    }

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData("0001", "1464", true)]
    [InlineData("-1", null, true)]
    [InlineData(null, "-1", true)]
    [InlineData(null, "9999", false)]
    [InlineData("123", "1464", false)]
    public void Effects_are_previewed_for_three_seconds_and_leave_the_area_as_it_was(string? motion, string? effect, bool exists)
    {
        // The value -1 picks from what the player owns, so these single entries make the choice
        // certain. 9999 opens the area but shows nothing, while the motion 123 keeps it from
        // opening at all.
        user.effects.get_effect = ["0001"];
        user.effects.get_effect_2 = ["1464"];
        using var log = new LogCapture();
        // The second round would show anything that the first one had left behind in the area.
        for (int round = 0; round < 2; round++)
        {
            var preview = EffectPreviewController.start(motion, effect);
            driver.Wait(1);
            Assert.Equal(motion != "123", area.IsActive);
            Assert.Equal(exists && motion != null, area.GetInChildren<FigureView>() is { IsOn: true });
            Assert.Equal(exists && effect != null ? 2 : 0, area.GetAllInChildren<EffectCamera>().Count(static camera => camera.IsOn));
            // This makes 2.8 s in all, just short of the three seconds, so the preview must still
            // be running.
            driver.Wait(1.8f);
            Assert.False(preview.isDone());
            Assert.True(driver.WaitUntil(preview.isDone, 2));
            Assert.False(area.IsActive);
            Assert.True(area.Find("InvisibleButton")!.ActiveSelf);
        }
    }

    [Fact]
    public void A_tap_or_the_back_key_ends_a_preview_also_of_nothing()
    {
        // The player owns no effect, so there is none to choose from.
        foreach (Action end in (Action[])[GoBack, () => driver.Tap("InvisibleButton")])
        {
            var preview = EffectPreviewController.start("-1", "-1");
            driver.Wait(1);
            end();
            driver.Wait(0.5f);
            Assert.True(preview.isDone());
        }
    }

    [Fact]
    public void Without_a_character_panel_there_is_no_preview()
    {
        // Three steps up from the area is the home object itself, so the menu controller and the
        // client go along with the panel.
        area.Parent!.Parent!.Parent!.Destroy();
        var preview = EffectPreviewController.start("0001", null);
        driver.Wait(0.1f);
        Assert.True(preview.isDone());
    }

    [Fact]
    public void Card_art_is_shown_until_a_tap_and_a_missing_one_is_told()
    {
        // Stage time runs ahead of real time, so each frame has to give the web server a moment to
        // work.
        driver.BeforeFrame = static () => Thread.Sleep(1);
        using var server = new PictureServer();
        List<string> pressed = [];
        AddButton("below", pressed);

        var preview = FudaePreviewController.start(server.Picture);
        Assert.True(driver.WaitUntil(() => preview.m_mode == ControllerBase.MODE_MAIN, Patience));
        // A width of 3 proves that the sprite is the served picture.
        Assert.Equal(3, Driver.Find("Image_Fuda")!.Get<Picture>()!.Sprite!.Image.Width);
        driver.Wait(0.4f);
        GoBack();
        driver.Wait(0.5f);
        Assert.True(preview.isDone());

        using var log = new LogCapture();
        preview = FudaePreviewController.start(server.Missing);
        Assert.True(driver.WaitUntil(() => Driver.Find("button0") != null, Patience));
        driver.Wait(0.3f);
        driver.Tap("button0");
        driver.Wait(0.8f);
        Assert.True(preview.isDone());
        driver.Tap("below");
        Assert.Equal(["below"], pressed);
    }
}
