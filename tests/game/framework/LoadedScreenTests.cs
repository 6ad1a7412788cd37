/*
 * Opens windows and panels over a scene with a signed-in player and checks how they wait for the
 * server, cope with failure and close. Replies holds what the server answers for a path, either a
 * text or a status number, and must be set before the window that asks is started. Most tests end
 * in AssertFree, which taps a button lying below to prove that the closed screen no longer blocks
 * input.
 */
namespace Zuvanta.Tests;

public sealed class LoadedScreenTests : ServerStage
{
    readonly List<string> pressed = [];

    /// <summary>
    /// Runs once, before the first test of the class. The names must match those that Broken and
    /// Panel pass to their base classes.
    /// </summary>
    static LoadedScreenTests()
    {
        Template.Register("Main/small_window_titles", TitleWindow.Template);
        Template.Register("Main/panel_test", static () => new("panel") { Place = Place.Centre(800, 600, 0, 500), Components = { new Fill(Palette.Washi) }, Children = { Kit.CloseButton("close") } });
    }

    public LoadedScreenTests()
    {
        AddButton("below", pressed, -900);
        SignIn();
    }

    [Fact]
    public void A_window_waits_for_its_request_under_the_connecting_sign_and_lists_the_reply()
    {
        Held = new();
        Replies["users/title"] = """{"title_1":[{"title":"月見の"},{"title":"花見の"}]}""";
        var window = ControllerBase.start<TitleWindow>();
        driver.Wait(0.5f);
        // After half a second the reply is still held back, so there must be a sign of waiting but
        // no window yet.
        Assert.Null(Driver.Find("titles"));
        Assert.NotNull(Stage.Find<ConnectEffect>());
        Held.Set();
        Held = null;
        Assert.True(driver.WaitUntil(static () => Driver.Find("titles") != null));
        driver.Wait(0.6f);
        Assert.Equal(["月見の", "花見の"], Driver.Find("titles")!.GetAllInChildren<Label>().Select(static label => label.Text));
        GoBack();
        driver.Wait(0.5f);
        Assert.True(window.isDone());
        AssertFree();
    }

    [Fact]
    public void The_guide_shows_this_window_as_it_is()
    {
        string code = File.ReadAllText(ProjectFolder.PathOf("tests/game/framework/TitleWindow.cs")), guide = File.ReadAllText(ProjectFolder.PathOf("src/game/framework/README.md"));
        // Everything from the class declaration to the end of TitleWindow.cs has to stand in the
        // guide word for word, white space included. A change to that class therefore needs the
        // same change in README.md.
        Assert.Contains(code[code.IndexOf("public sealed class")..], guide);
    }

    [Fact]
    public void A_window_without_a_reply_isnt_left_half_open()
    {
        Replies["users/title"] = 500;
        var window = ControllerBase.start<TitleWindow>();
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // The reply is still 500 at this point, so trying again must bring up a second box. Only
        // after that does an empty object let the window open, without any titles.
        Answer(1);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Replies["users/title"] = "{}";
        Answer(1);
        driver.Wait(0.5f);
        driver.Tap("close");
        driver.Wait(0.5f);
        Assert.True(window.isDone());
        AssertFree();
    }

    [Fact]
    public void A_screen_that_fails_to_build_itself_goes_and_leaves_the_one_below_usable()
    {
        // The handler set by GameStage throws, which would fail the test on the very error that
        // Broken raises on purpose.
        Stage.ErrorHandler = static (_, _) => { };
        var window = ControllerBase.start<Broken>();
        driver.Wait(0.6f);
        Assert.True(window.isDone());
        AssertFree();
    }

    [Theory]
    [InlineData("close")]
    [InlineData("back key")]
    [InlineData("beside it")]
    public void A_panel_slides_in_and_out_again_however_it_is_closed(string how)
    {
        var panel = ControllerBase.start<Panel>();
        driver.Wait(0.1f);
        // The panel comes from the left edge, so its X is negative on the way in and out and 0 at
        // rest.
        Assert.True(Driver.Find("panel")!.Rect.Position.X < 0);
        driver.Wait(0.5f);
        Assert.Equal(0, Driver.Find("panel")!.Rect.Position.X);
        if (how == "close") driver.Tap("close");
        else if (how == "back key") GoBack();
        else driver.Tap(Stage.Find<InputBlocker>()!.m_root!);
        driver.Wait(0.1f);
        Assert.True(Driver.Find("panel")!.Rect.Position.X < 0);
        driver.Wait(0.5f);
        Assert.True(panel.isDone());
        AssertFree();
    }

    /// <summary>
    /// The list of presses isn't cleared, so this holds only once in a test, and only if no earlier
    /// tap went through to the button.
    /// </summary>
    void AssertFree()
    {
        driver.Tap("below");
        Assert.Equal(["below"], pressed);
    }

    sealed class Broken() : SmallWindow("Main/small_window_titles")
    {
        protected override Button Build(SceneObject window) => throw new InvalidOperationException();
    }

    sealed class Panel() : SlidingPanel("Main/panel_test", Edge.Left)
    {
        protected override Button Build(SceneObject window) => window.Find<Button>("close")!;
    }
}
