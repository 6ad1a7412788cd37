/*
 * Tests windows from opening to closing: lists of received items, item details, documents from the
 * network, scene changes, mini panels and the cover over the table. A test opens something, waits
 * for its animation, then taps a button or goes back and checks that the input has returned to
 * what lies beneath. Several tests repeat the round, or ask twice in a row, because state left
 * over from the first time is what they look for. Waits must stay longer than the animations they
 * span.
 */
using Item = Zuvanta.Api.OutGameAPIDataManager.ItemDataJSONFormat;
using Received = Zuvanta.Items.SmallWindowReceiveItemController;

namespace Zuvanta.Tests;

public sealed class WindowTests : GameStage
{
    [Fact]
    public void Received_items_are_listed_once_with_their_number_until_the_window_is_closed()
    {
        List<string> pressed = [];
        AddButton("below", pressed);
        // Stands for the game table: its input is active only while no window lies over it.
        var table = Stage.Place(new SceneObject("table") { Components = { new GameInput() } }).Get<GameInput>()!;
        // The two entries of a are joined to 1 + 2 = 3 in the place of the first. A number of 1 is
        // not written, and 1500 gets a separator.
        var window = Received.start(Received.Type.RankUp, [New("a", "宝玉", 1), New("b", "銭", 1500), New("a", "宝玉", 2), New("c", "花札", 1)]);
        driver.Wait(0.5f);
        Assert.Equal("昇段報酬を受け取りました", Driver.Find("window/text_title")!.Get<Label>()!.Text);
        Assert.Equal("宝玉 ×3\n銭 ×1,500\n花札\n", Driver.Find("text_receiveitem")!.Get<Label>()!.Text);
        Assert.False(table.IsActiveTarget(null));
        driver.Tap("main_button_close");
        // Closing is asked for twice in a row; the window must end once, and the tap on the button
        // below must arrive once.
        GoBack();
        driver.Wait(0.5f);
        Assert.True(window.isDone() && table.IsActiveTarget(null));
        driver.Tap("below");
        Assert.Equal(["below"], pressed);
    }

    [Fact]
    public void A_window_placed_in_a_scene_opens_and_closes_again_and_again()
    {
        var content = Catalogue.LoadNow<Template>("Main/Common/small_window_receiveitem").Result!.Build();
        // Here the window is already part of the scene with its content as a child, so it is
        // opened by ActiveSelf and not by start.
        var placed = Stage.Place(new SceneObject("placed") { Place = Place.Fill(), Components = { new Received() }, Children = { content } });
        for (int round = 0; round < 3; round++)
        {
            placed.ActiveSelf = true;
            driver.Wait(0.6f);
            Assert.True(Driver.IsReachable(content.Find("window/main_button_close")!));
            GoBack();
            driver.Wait(0.5f);
            // Closing only switches the object off. Were it destroyed, the next round could not
            // open it.
            Assert.False(placed.ActiveSelf);
        }
    }

    [Fact]
    public void A_window_whose_template_is_missing_leaves_the_screen_usable()
    {
        List<string> pressed = [];
        AddButton("below", pressed);
        var window = ControllerBase.start<Missing>();
        driver.Wait(0.6f);
        // The window must count as done although it never opened, or callers that wait for it
        // would hang.
        Assert.True(window.isDone());
        driver.Tap("below");
        Assert.Equal(["below"], pressed);
    }

    [Fact]
    public void A_window_waits_for_the_players_data_but_not_for_ever()
    {
        // The client has no player data. The window holds back for at least 5 s and must have
        // opened by 11 s all the same.
        var client = new OutGameAPIDataManager();
        Stage.Place(new SceneObject("client") { Components = { client } });
        SmallWindowItemInfo.start(new Item(), null);
        driver.Wait(5);
        Assert.Null(Driver.Find("window"));
        driver.Wait(6);
        Assert.NotNull(Driver.Find("window"));
    }

    /// <summary>
    /// The long description comes first, then the short one if the long is empty. A character takes
    /// name and text from extra_data, even where the item has a long description.
    /// </summary>
    [Theory]
    [InlineData("item", "long", "物", "long")]
    [InlineData("item", "", "物", "short")]
    [InlineData("char", "long", "虎", "a girl")]
    public void An_item_is_explained_by_the_best_text_there_is(string category, string longText, string title, string text)
    {
        var result = new OutGameAPIDataManager.PostGachaSimulationResponse.Result
        {
            category = category,
            item_data = new Item { item_name = "物", description = "short", extra = new() { some_description = longText } },
            extra_data = new() { name = "虎", description = "a girl" },
        };
        SmallWindowItemInfo.start(result, null);
        driver.Wait(0.5f);
        Assert.Equal(title, Driver.Find("text_title")!.Get<Label>()!.Text);
        Assert.Equal(text, Driver.Find("text_main")!.Get<Label>()!.Text);
    }

    [Fact]
    public void A_document_without_a_network_asks_until_there_is_one_or_the_player_gives_up()
    {
        // The address is static, so it is kept here and put back in the finally block for the
        // tests that follow.
        string server = OutGameAPIDataManager.serverURL;
        try
        {
            OutGameAPIDataManager.serverURL = "nowhere";
            var document = InformationWindow.start(InformationWindow.Type.privacy);
            Answer("button1");
            // The failed retry leaves the document in its opening mode, with the question back for
            // the next answer. Only after the address is restored does button1 lead to the main
            // mode.
            Assert.Equal(ControllerBase.MODE_IN, document.m_mode);
            OutGameAPIDataManager.serverURL = server;
            Answer("button1");
            Assert.True(driver.WaitUntil(() => document.m_mode == ControllerBase.MODE_MAIN));

            OutGameAPIDataManager.serverURL = "nowhere";
            document = InformationWindow.start(InformationWindow.Type.privacy);
            // Giving up ends the document and must take the question away with it.
            Answer("button0");
            Assert.True(document.isDone());
            Assert.Null(Driver.Find("button0"));
        }
        finally
        {
            OutGameAPIDataManager.serverURL = server;
        }

        void Answer(string button)
        {
            // Waits for the message to open before the tap, and for its closing or the next
            // attempt after it.
            driver.Wait(0.4f);
            driver.Tap(button);
            driver.Wait(0.3f);
        }
    }

    [Fact]
    public void A_scene_changes_once_behind_the_fade_and_one_that_is_missing_leaves_the_player_here()
    {
        // Only this scene is registered, so test_missing cannot be found.
        Template.Register("Scenes/test_next", static () => new("next"));
        var screen = new TransitionalScene();
        Stage.Place(new SceneObject("screen") { Components = { screen } });
        driver.Frame();
        screen.BeginAuthorization("test_missing");
        Assert.True(driver.WaitUntil(() => Driver.Find("button0") != null, 3));
        driver.Wait(0.3f);
        // After the failure the fade has gone again, so the player can read the message and stay
        // in the scene.
        Assert.Equal(0, Fade3.GetInstance()!.canvasGroup.Alpha);
        driver.Tap("button0");
        driver.Wait(0.5f);

        screen.BeginAuthorization("test_next");
        // Asked for while the first change is under way, this one must be ignored. If it were not,
        // the missing scene would bring up the message instead of the next scene.
        screen.BeginAuthorization("test_missing");
        Assert.True(driver.WaitUntil(() => Driver.Find("next") != null, 3));
        // Read at the moment the new scene appears: the fade must cover the change completely.
        Assert.Equal(1, Fade3.GetInstance()!.canvasGroup.Alpha);
    }

    [Fact]
    public void A_small_panel_is_lifted_while_it_is_open_and_always_returns()
    {
        var holder = Stage.Place(new SceneObject("holder"));
        var navigator = new SceneMenuButtonsController { MiniPanelHolder = holder };
        var home = Stage.Place(new SceneObject("home") { Components = { navigator } });
        var panel = new MiniPanel();
        var subject = Stage.Place(new SceneObject("panel") { Components = { panel } }, home);

        // Closing a panel that was never opened must leave it with its parent.
        panel.DeactivateClickBlocker();
        Assert.Same(home, subject.Parent);
        for (int round = 0; round < 2; round++)
        {
            panel.ActivateClickBlocker(null, round == 0);
            // Opened twice but closed once below: the second call must not take the holder for the
            // home parent, or the panel would not return.
            panel.ActivateClickBlocker(null, false);
            Assert.Same(holder, subject.Parent);
            Assert.True(navigator.clickBlockerEnabled);
            // A single child in both rounds shows that the blocker is made once and used again.
            Assert.True(Assert.Single(subject.Children).IsActive);
            panel.DeactivateClickBlocker();
            Assert.Same(home, subject.Parent);
            Assert.False(navigator.clickBlockerEnabled || subject.Children[0].ActiveSelf);
        }
    }

    [Fact]
    public void A_cover_over_the_table_takes_the_input_at_once_and_answers_after_a_sixth_of_a_second()
    {
        var input = Stage.Place(new SceneObject("input") { Components = { new GameInput(), new InputTargetManager() } }).Get<GameInput>()!;
        var hand = Stage.Place(new SceneObject("hand") { Components = { new GameInputTarget() } });
        var all = new SceneObject("all") { Components = { new Group() } };
        var cover = new WindowCover { allParent = all, animator = new Animator(WindowMoves.WindowAt("all")) };
        var subject = Stage.Place(new SceneObject("cover") { Components = { new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MODAL }, cover.animator, cover }, Children = { all } });
        driver.Wait(0.1f);
        Assert.True(input.IsActiveTarget(hand));
        for (int round = 0; round < 2; round++)
        {
            cover.Show();
            driver.Frame();
            // Right after Show neither side takes input: the hand is cut off at once, while the
            // cover answers only when its animation is over.
            Assert.False(input.IsActiveTarget(hand) || input.IsActiveTarget(subject));
            driver.Wait(0.2f);
            Assert.True(input.IsActiveTarget(subject));
            cover.Hide();
            driver.Wait(0.25f);
            Assert.True(input.IsActiveTarget(hand));
        }
        // Three calls without a frame between them: the last one decides, and the Hide in the
        // middle must not close the cover later.
        cover.Show();
        cover.Hide();
        cover.Show();
        driver.Wait(0.4f);
        Assert.True(input.IsActiveTarget(subject) && all.Get<Group>()!.CatchesTaps);
    }

    static Item New(string id, string name, int quantity) => new() { item_id = id, item_name = name, quantity = quantity };

    sealed class Missing() : SmallWindow("Main/there_is_no_such_window")
    {
        /// <summary>
        /// Must not be reached, since there is no template to build from.
        /// </summary>
        protected override Button Build(SceneObject window) => throw new NotSupportedException();
    }
}
