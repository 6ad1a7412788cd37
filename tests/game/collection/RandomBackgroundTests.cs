namespace Zuvanta.Tests.Collection;

public sealed class RandomBackgroundTests : ServerStage
{
    [Fact]
    public void Chance_always_has_a_background_to_choose()
    {
        SignIn();
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        foreach (string page in (string[])["100002", "100026"]) saved.showedAutoHelp[page] = 0;
        client.userDataFromServer!.user_data = new() { exp_tbl = [100], profile = { main_character = "10030011" }, variation = [new() { variation_id = "10030011" }], effects = { char_id = "003", char_level = 1, cap_level = 5 } };
        Stage.Place(CharacterPanel.Build());
        Assert.True(driver.WaitUntil(static () => Driver.Find("tab_present") is { } tab && Driver.IsReachable(tab)));
        Replies["users/bg_effect"] = """{"use_random":false,"effect":{"1001":{"use_random":true},"1002":{"use_random":false}}}""";
        var room = Stage.Find<MainTamsuCanvasController>()!;
        room.OpenAllEffectsList();
        driver.Wait(2);
        var last = room.EffectListGatyaIconArea.Children[0];
        driver.Tap(last.GetInChildren<LongPressButton>()!.Object);
        driver.Wait(1);
        Assert.Equal(2, Asked.Count(static request => request == "POST users/bg_effect"));
        Assert.False(last.FindDeep("randomOFF")!.ActiveSelf);
        Assert.True(client.userDataFromServer.user_data.use_random_effect["1001"]);
    }
}
