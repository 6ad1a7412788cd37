/*
 * Tests the choice of random backgrounds and the preview in the girls' room, with prepared replies
 * for the server. The constructor signs in, marks the help pages as read and waits until the room
 * can be tapped; the tests then open the list or a preview through the room's methods. What counts
 * is whether a switch request has gone out, and whether the preview closes and leaves the room
 * free.
 */
using System.Numerics;

namespace Zuvanta.Tests.Collection;

public sealed class RandomBackgroundTests : ServerStage
{
    const string Switch = "POST users/bg_effect";

    static MainTamsuCanvasController Room => Stage.Find<MainTamsuCanvasController>()!;

    public RandomBackgroundTests()
    {
        SignIn();
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        foreach (string page in (string[])["100002", "100026"]) saved.showedAutoHelp[page] = 0;
        client.userDataFromServer!.user_data = new() { exp_tbl = [100], profile = { main_character = "10030011" }, variation = [new() { variation_id = "10030011" }], effects = { char_id = "003", char_level = 1, cap_level = 5 } };
        Stage.Place(CharacterPanel.Build());
        Assert.True(driver.WaitUntil(static () => Driver.Find("tab_present") is { } tab && Driver.IsReachable(tab)));
    }

    [Fact]
    public void Chance_always_has_a_background_to_choose()
    {
        Replies["users/bg_effect"] = """{"use_random":false,"effect":{"1001":{"use_random":true},"1002":{"use_random":false}}}""";
        Room.OpenAllEffectsList();
        driver.Wait(2);
        var last = Room.EffectListGatyaIconArea.Children[0];
        driver.Tap(last.GetInChildren<LongPressButton>()!.Object);
        driver.Wait(1);
        // One tap leads to two switch requests, and by the reply 1001 ends up as the random
        // background, so there is still one to choose.
        Assert.Equal(2, Asked.Count(static request => request == Switch));
        Assert.False(last.FindDeep("randomOFF")!.ActiveSelf);
        Assert.True(client.userDataFromServer!.user_data.use_random_effect["1001"]);
    }

    [Fact]
    public void Only_a_tap_changes_the_random_choice_not_scrolling_or_holding()
    {
        // With 34 backgrounds the list is long enough to scroll.
        var effects = Enumerable.Range(1001, 34).ToDictionary(static id => id.ToString(), static _ => new OutGameAPIDataManager.JSONBGEffect { use_random = true });
        Replies["users/bg_effect"] = CUtil.toJson(new OutGameAPIDataManager.GetBGEffectResponse { effect = effects }, false);
        Room.OpenAllEffectsList();
        driver.Wait(2);
        var icon = Room.EffectListGatyaIconArea.Children[12].GetInChildren<LongPressButton>()!.Object;
        Vector2 place = icon.Rect.WorldPosition;
        Flick(place, new(0, 200));
        // Shows that the list really moved; otherwise the missing request would prove nothing.
        Assert.True(icon.Rect.WorldPosition.Y > place.Y + 50);
        Assert.DoesNotContain(Switch, Asked);

        // The place is read again, because the flick has moved the icon.
        Input.Feed.Move(Stage.WorldToScreen(icon.Rect.WorldPosition));
        Input.Feed.Press(PointerButton.Left);
        driver.Wait(0.8f);
        Input.Feed.Release(PointerButton.Left);
        driver.Wait(1);
        Assert.DoesNotContain(Switch, Asked);
    }

    [Fact]
    public void A_tap_ends_the_preview_of_a_background_but_the_second_of_two_does_not()
    {
        Room.OpenStagingPreviewPanel("NONE", "1001");
        driver.Wait(0.1f);
        // A tap this soon after opening counts as the second of two and leaves the preview open.
        // The same tap a second later closes it.
        Input.Feed.Tap(Stage.WorldToScreen(default));
        driver.Wait(1);
        Assert.True(Room.SettingsPreviewPanel.IsActive);
        Input.Feed.Tap(Stage.WorldToScreen(default));
        driver.Wait(0.7f);
        Assert.False(Room.SettingsPreviewPanel.IsActive);
    }

    [Fact]
    public void The_room_takes_taps_as_soon_as_a_preview_has_gone()
    {
        Room.OpenStagingPreviewPanel("0025", "1001");
        driver.Wait(1);
        Assert.True(driver.WaitUntil(static () => !Room.SettingsPreviewPanel.IsActive || Group.AlphaOf(Room.SettingsPreviewPanel) == 0));
        // Only a tenth of a second is allowed, so an invisible preview must not go on covering the
        // room.
        Assert.True(driver.WaitUntil(static () => Driver.IsReachable(Driver.Find("tab_present")!), 0.1f));
    }
}
