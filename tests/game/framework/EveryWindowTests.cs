/*
 * Puts one table of window openers through a fixed round of back keys, a reopening in the middle
 * of closing, and random presses. Each opener takes a callback, which is reached through the
 * window's own Show, through Open for message boxes, or through Tell for windows that are watched
 * until isDone. The list pressed gathers these answers together with those of the table's button,
 * so its order shows who got the key. IsTableFree tells whether a window is still in the way.
 */
using Item = Zuvanta.Api.OutGameAPIDataManager.ItemDataJSONFormat;
using Received = Zuvanta.Items.SmallWindowReceiveItemController;

namespace Zuvanta.Tests;

/// <summary>All windows that have a button for the back key open and close again and again over a table that has one too.</summary>
public sealed class EveryWindowTests : TableStage
{
    /// <summary>
    /// The answer of the menu, resign, yaku and rules windows to the back key. Boxes answer with
    /// the number of a button, and the windows opened through Tell with "closed".
    /// </summary>
    const string Close = "main_button_none";

    /// <summary>Each opens a window that tells how it was closed.</summary>
    static readonly Dictionary<string, Action<Action<string>>> windows = new()
    {
        ["menu"] = static told => GameMenuSelect2.GetInstance()!.Show(told),
        ["resign"] = static told => GameResignSelect.GetInstance()!.Show(told),
        ["yaku"] = static told => GameYakuView.GetInstance()!.Show(told),
        ["rules"] = static told => RuleView2.GetInstance()!.Show(told),
        ["received"] = static told => Tell(Received.start(Received.Type.Shop, [new Item { item_name = "宝玉" }]), told),
        ["item"] = static told => Tell(SmallWindowItemInfo.start(new Item { item_name = "宝玉" }, null), told),
        ["box 1"] = static told => Open(MsgBoxType.NonTitle_1Button, told),
        ["box 2"] = static told => Open(MsgBoxType.NonTitle_2Buttons, told),
        ["titled box 1"] = static told => Open(MsgBoxType.Title_1Button, told),
        ["titled box 2"] = static told => Open(MsgBoxType.Title_2Buttons, told),
        ["box, right button"] = static told => Open(MsgBoxType.NonTitle_2Buttons, told, backKeyButton: 1),
    };

    readonly List<string> pressed = [];

    public EveryWindowTests()
    {
        var below = Driver.Find("below")!.Get<Button>()!;
        below.Bound = _ => pressed.Add("below");
        // Registered before any window opens, so this button lies below all of theirs and gets the
        // key only when they are gone.
        BackKeyManager.Regist(below, BackKeyManager.DELAY);
        // The openers of these two use GetInstance()! and would fail if the windows were not in
        // the stage yet.
        foreach (var menu in (SceneObject[])[MenuWindows.BuildMenu(turnTimer), MenuWindows.BuildResign(turnTimer)]) Stage.Place(menu);
    }

    [Theory]
    [InlineData("menu", Close)]
    [InlineData("resign", Close)]
    [InlineData("yaku", Close)]
    [InlineData("rules", Close)]
    [InlineData("received", "closed")]
    [InlineData("item", "closed")]
    [InlineData("box 1", "0")]
    [InlineData("box 2", "0")]
    [InlineData("titled box 1", "0")]
    [InlineData("titled box 2", "0")]
    [InlineData("box, right button", "1")]
    public void The_back_key_closes_a_window_each_time_it_is_open_and_then_reaches_the_table(string window, string answer)
    {
        for (int round = 0; round < 3; round++)
        {
            windows[window](pressed.Add);
            driver.Wait(0.7f);
            Assert.False(IsTableFree());
            GoBack();
            // This second press meets the window while it is closing. It must neither answer twice
            // nor slip through to the table, so the list holds one answer and one "below", which
            // comes from the third press.
            GoBack();
            driver.Wait(0.7f);
            Assert.True(IsTableFree());
            GoBack();
            Assert.Equal([answer, "below"], pressed);
            pressed.Clear();
        }
    }

    [Fact]
    public void A_window_that_is_opened_again_while_it_closes_stays_and_answers_again()
    {
        windows["menu"](pressed.Add);
        driver.Wait(0.7f);
        GameMenuSelect2.GetInstance()!.Hide("first");
        // Just long enough for the closing to have begun. If it ran on to its end after the new
        // Show, the table would be free at the next check.
        driver.Wait(0.05f);
        windows["menu"](pressed.Add);
        driver.Wait(0.7f);
        Assert.False(IsTableFree());
        GoBack();
        driver.Wait(0.7f);
        Assert.True(IsTableFree());
        // Each Show has its own callback and each is answered once.
        Assert.Equal(["first", Close], pressed);
    }

    [Fact]
    public void Whatever_the_player_presses_the_table_is_free_in_the_end()
    {
        KeyCursor.LoadInstance();
        string[] names = [.. windows.Keys];
        Key[] keys = [Key.Escape, Key.Enter, Key.Left, Key.Right, Key.Up, Key.Down];
        // The seed fixes the whole run of choices, so a failure can be played again from the seed
        // and the presses in the message.
        for (int seed = 0; seed < 20; seed++)
        {
            var random = new Random(seed);
            var presses = new List<string>();
            for (int i = 0; i < 40; i++)
            {
                bool isFree = IsTableFree();
                var buttons = Stage.FindAll<Button>().Where(static button => Driver.IsReachable(button.Object)).ToArray();
                // On a free table with buttons in reach, half of the steps open a window, a
                // quarter tap a button and a quarter press a key. Under a window it is half taps
                // and half keys.
                if (isFree && random.Next(2) == 0)
                {
                    presses.Add(names[random.Next(names.Length)]);
                    windows[presses[^1]](static _ => { });
                }
                else if (buttons.Length > 0 && random.Next(2) == 0)
                {
                    var button = buttons[random.Next(buttons.Length)];
                    presses.Add(button.Name);
                    driver.Tap(button.Object);
                }
                else
                {
                    var key = keys[random.Next(keys.Length)];
                    presses.Add($"{key}");
                    driver.Press(key);
                }
                // Waits of 0 to 0.3 s let many presses fall into the middle of an opening or
                // closing.
                driver.Wait(random.Next(4) * 0.1f);
            }
            // Several windows may be open on top of each other by now, so the back key gets up to
            // five tries, each with time for one to close.
            for (int i = 0; i < 5 && !IsTableFree(); i++)
            {
                GoBack();
                driver.Wait(0.8f);
            }
            Assert.True(IsTableFree(), $"{seed}: {string.Join(", ", presses)}");
        }
    }

    /// <summary>
    /// The number given for the back key is the result that the box reports when it is pressed: 0
    /// unless the caller asks for the right button with 1.
    /// </summary>
    static void Open(MsgBoxType type, Action<string> told, int backKeyButton = 0)
    {
        var box = MsgBox3.CreateInstance(type)!;
        box.SetBackKeyButton(backKeyButton);
        box.SetOnSelectListener(result => told($"{result}"));
        box.Show();
    }

    /// <summary>
    /// Turns the end of a window into a callback: a coroutine on GameInput waits for isDone and
    /// then tells "closed".
    /// </summary>
    static void Tell(ControllerBase window, Action<string> told)
    {
        GameInput.GetInstance()!.Run(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(window.isDone);
            told("closed");
        }
    }
}
