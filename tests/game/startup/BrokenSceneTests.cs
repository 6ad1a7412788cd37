/*
 * Breaks one scene at a time and checks that the player gets a message, a visible screen and
 * another chance. `Fail` replaces the scene's builder with one that throws, runs the step that
 * leads there, waits for the box, restores the builder and closes the box. The tests then either
 * repeat the step or, where nothing is left to tap, expect that closing the box has loaded the
 * scene. The builders are those of `Catalogue` itself, reached by reflection.
 */
using System.Reflection;

namespace Zuvanta.Tests;

/// <summary>A fault in the code of a scene never leaves a player in the dark, from wherever she comes.</summary>
public sealed class BrokenSceneTests : PlayerStage
{
    /// <summary>
    /// Scene names as `Fail` appends them to "Scenes/" to find the builder.
    /// </summary>
    const string Table = "GameKoikoi", Story = "GameStory";

    /// <summary>What the catalogue builds, by address.</summary>
    static readonly Dictionary<(Type, string), Func<object>> builders = FindBuilders();

    static string House => OutGameAPIDataManager.outGameSceneName;

    static string Title => OutGameAPIDataManager.loginSceneName;

    [Fact]
    public void Whoever_cannot_go_on_is_told_and_can_try_again()
    {
        Arrival.Start(driver);
        Fail(Table, () =>
        {
            // The tab begins to load the table.
            Tap("home_button_battle");
            Assert.True(Arrival.PassTo(driver, "practice0"));
            Tap("practice0");
        });
        // The same tap as inside `Fail`, now with the builder restored, has to reach the table.
        Tap("practice0");
        Await(static () => GameKoikoi2.GetInstance() is { IsInit: true });
        // Nothing is left to do at the table, so that closing the box tries again.
        Fail(House, static () => GameKoikoi2.GetInstance()!.SceneBack());
        Await(static () => SceneMenuButtonsController.instance is { lastPanel: "battle" });

        // She is gone again before the tab has opened.
        Tap("bar_home");
        Assert.True(Arrival.Pass(driver));
        Tap("home_button_story");
        Assert.True(Arrival.PassTo(driver, "Storymenu_item_01"));
        Fail(Story, () => Tap("Storymenu_item_01"));
        Tap("Storymenu_item_01");
        Await(static () => GameStory.GetInstance() is { activeMode: GameStory.Mode.Main });
        // As at the table, the story is over and can't be ended twice, so closing the box alone
        // has to lead home.
        Fail(House, static () => GameStory.GetInstance()!.ScriptEnd());
        Await(static () => Stage.Find<StoryMenuController>() is { m_mode: ControllerBase.MODE_MAIN });

        Assert.True(Arrival.PassTo(driver, "bar_menu"));
        Tap("bar_menu");
        Fail(Title, () => Tap("menu_button_title"));
        Tap("menu_button_title");
        Await(static () => Stage.SceneName == Title);
        Fail(House, () => Tap("Title_tap"));
        // Two faults in a row from the title: after the first she must still be able to choose the
        // other way.
        Fail(Table, () => Tap("practise"));
        Tap("practise");
        Await(static () => GameKoikoi2.GetInstance() != null);
    }

    [Fact]
    public void A_newcomer_comes_home_all_the_same()
    {
        OpenTitle();
        Tap("CautionObject");
        Tap("Title_tap");
        Tap("button0");
        // Typed text goes to the field with the focus, so typing earlier would lose the name.
        Await(static () => Driver.Find("nameInput")?.Get<TextField>() is { IsFocused: true });
        driver.Wait(0.5f);
        Input.Feed.Type("さくや");
        Tap("name_button_confirm");
        Tap("choice_button_confirm");
        Tap("button1");
        Await(static () => Driver.Find("text_title")?.Get<Label>() is { Text: "こいこいの遊びかた" });
        Fail(House, () => Tap("button0"));
        // Nothing is tapped again: closing the box in `Fail` has to bring her home.
        Assert.True(Arrival.Pass(driver));
    }

    [Fact]
    public void Developers_are_told_too()
    {
        Stage.LoadScene(DebugOutCanvas.LauncherScene);
        Await(static () => Stage.Find<StoryTest>() is { activeMode: DeveloperScene.Mode.Main });
        Fail(Story, () => Tap("ButtonMain01"));
        Tap("ButtonMain01");
        Await(static () => Stage.SceneName == Story);
    }

    static void OpenTitle()
    {
        ServerLink.Open(LocalServer.Start).Wait();
        // Otherwise the title would move on without the taps that the test makes.
        TitleScene.GoesOnByItself = false;
        TitleScene.RebootScene();
    }

    /// <summary>Does something that leads to a scene whose code has a fault, and closes the box that tells of it.</summary>
    void Fail(string scene, Action leave)
    {
        var key = (typeof(Template), "Scenes/" + scene);
        var (build, handler) = (builders[key], Stage.ErrorHandler!);
        // The template itself is found; the exception comes only when it is built, like a fault in
        // the scene's own code.
        builders[key] = static () => new Template(static () => throw new NotImplementedException());
        // Only the planted exception is swallowed. Any other still reaches the previous handler,
        // so real errors aren't hidden.
        Stage.ErrorHandler = (error, source) =>
        {
            if (error is not NotImplementedException) handler(error, source);
        };
        try
        {
            leave();
            Await(static () => Stage.FindAll<MsgBox3>() is [.., { IsShow: true } box] && box.text.Text.StartsWith("画面を読み込めませんでした"));
        }
        finally
        {
            (builders[key], Stage.ErrorHandler) = (build, handler);
        }
        driver.Wait(0.5f);
        // Leaving a scene darkens the screen; after a failed load it must be fully clear again.
        Assert.Equal(0, Fade3.GetInstance()!.canvasGroup.Alpha);
        Tap("button0");
        driver.Wait(0.5f);
    }

    void Await(Func<bool> condition) => Assert.True(driver.WaitUntil(condition));

    /// <summary>
    /// Returns the live dictionary and not a copy, which is why an entry set in `Fail` changes what
    /// is built. The field names are plain text here: renaming either in the catalogue breaks all
    /// these tests at run time and not at compile time.
    /// </summary>
    static Dictionary<(Type, string), Func<object>> FindBuilders()
    {
        object registry = Read(typeof(Catalogue), null, "templates");
        return (Dictionary<(Type, string), Func<object>>)Read(registry.GetType(), registry, "exact");

        // Serves both a static field, with no holder, and one of an instance, hence both flags.
        static object Read(Type type, object? holder, string field) =>
            type.GetField(field, BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance)!.GetValue(holder)!;
    }
}
