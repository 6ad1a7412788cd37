namespace Zuvanta.Tests;

/// <summary>A player who has never been here, by taps alone, with the server that players get.</summary>
public sealed class FirstRunTests : PlayerStage
{
    public FirstRunTests()
    {
        ServerLink.Open(LocalServer.Start).Wait();
        TitleScene.GoesOnByItself = false;
        TitleScene.RebootScene();
    }

    [Fact]
    public void A_newcomer_chooses_a_name_and_a_girl_and_comes_back_with_three_taps()
    {
        GoPastTitle();
        // One tap while the page still comes doesn't hinder the typing.
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput") != null && Fade3.GetInstance() is { IsBusy: true }));
        driver.Tap("Fade3");
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput")!.Get<TextField>()!.IsFocused, 1));
        Assert.False(Driver.Find("name_button_confirm")!.Get<Button>()!.Interactable);
        foreach (string page in (string[])["terms", "privacy"])
        {
            Tap(page);
            // What is typed over the page isn't meant for the name below it.
            Tap("webViewSpace");
            driver.Wait(0.2f);
            Input.Feed.Type("x");
            Tap("main_button_close");
            Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput")!.Get<TextField>()!.IsFocused, 1));
        }
        // Neither does one too many before the name.
        Tap("balloon");
        driver.Wait(0.2f);
        Input.Feed.Type("<b>");
        driver.Frame();
        Tap("name_button_confirm");
        // However long it takes to read why not.
        Assert.True(driver.WaitUntil(static () => Driver.Find("button0") != null));
        driver.Wait(2);
        Tap("button0");
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput")!.Get<TextField>()!.IsFocused));
        driver.Wait(0.5f);
        for (int i = 0; i < 3; i++) driver.Press(Key.Backspace);
        Input.Feed.Type("さく");
        driver.Frame();
        Tap("name_button_confirm");
        // Whoever goes back to her name can write on at once.
        Assert.True(driver.WaitUntil(static () => Driver.Find("choice_button_back") != null));
        driver.Wait(0.5f);
        driver.Press(Key.Escape);
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput")?.Get<TextField>() is { IsFocused: true }, 1));
        Input.Feed.Type("や");
        driver.Frame();
        Tap("name_button_confirm");
        Tap("selector_011");
        driver.Wait(0.5f);
        // From here on by keys: along the girls to her who has been chosen, and down.
        FrameAfter(Key.Down);
        FrameAfter(Key.Down);
        Assert.True(driver.WaitUntil(() => FrameAfter(Key.Right) == "selector_011", 1));
        Assert.Equal("choice_button_confirm", FrameAfter(Key.Down));
        driver.Press(Key.Enter);
        Assert.True(driver.WaitUntil(static () => KeyCursor.GetInstance()!.Chosen?.Name == "button1", 1));
        driver.Press(Key.Enter);
        Assert.True(driver.WaitUntil(static () => Driver.Find("text_title")?.Get<Label>() is { Text: "こいこいの遊びかた" }));
        Tap("button1");
        Tap("film_button_skip");
        Tap("button0");
        Assert.True(Arrival.Pass(driver));
        var profile = OutGameAPIDataManager.instance!.userDataFromServer!.user_data.profile;
        Assert.Equal(("さくや", "10110011"), (profile.player_name, profile.main_character));

        TitleScene.RebootScene();
        Assert.True(driver.WaitUntil(static () => Driver.Find("CautionObject") != null));
        Tap("CautionObject");
        Tap("Prologue_Obj");
        Tap("ACCOUNT_ID");
        Assert.EndsWith(SettingsSaveDataManager.LoadLocalSaveData().fbname, Driver.Find("ACCOUNT_ID")!.Get<Label>()!.Text);
        Tap("main_button_Menu");
        Tap("title_button_logout");
        Tap("showInfoButton");
        Assert.True(driver.WaitUntil(static () => Driver.Find("infoArea/id/text")?.Get<Label>() is { Text: [_, .., not ')'] }));
        Tap("button_cancel");
        Assert.True(driver.WaitUntil(static () => BackKeyManager.StackCount == 0));
        // As at the first title of a run.
        driver.Press(Key.Enter);
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance is { lastPanel: "home" }));
    }

    /// <summary>Where a key leads the frame.</summary>
    string? FrameAfter(Key key)
    {
        driver.Press(key);
        return KeyCursor.GetInstance()!.Chosen?.Name;
    }

    [Fact]
    public void Who_looks_at_girls_in_haste_sees_the_last_one_alone()
    {
        GoPastTitle();
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput") != null));
        var page = Stage.Find<UserCreationFirstPanel>()!;
        page.ConfirmNameInput();
        driver.Wait(1);
        var menu = Stage.Find<FirstCharacterSelectMenu>()!;
        foreach (string girl in (string[])["002", "003"])
        {
            menu.SelectCharacter(girl);
            // Girls take longer to load than a frame, other than with the driver.
            Stage.Step(1 / 60f);
        }
        page.ReturnToName();
        driver.Wait(1);
        page.ConfirmNameInput();
        driver.Wait(1);
        Assert.Single(menu.CharacterArea.Children);
        Assert.Equal("こはるとはじめる", menu.confirmText.Text);
    }

    [Fact]
    public void A_window_at_the_title_waits_for_nobody_who_has_yet_to_sign_in()
    {
        Tap("CautionObject");
        Tap("main_button_Contact");
        double opened = Stage.Time;
        Tap("main_button_close");
        Assert.InRange(Stage.Time - opened, 0, Patience.Seconds / 2);
    }

    void GoPastTitle()
    {
        Tap("CautionObject");
        Tap("Title_tap");
        Tap("button0");
    }
}
