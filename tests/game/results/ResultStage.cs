using Zuvanta.Match;
using Zuvanta.Online;
using Zuvanta.Table;

namespace Zuvanta.Tests;

/// <summary>An empty table, with something to press on it, for the views that open and close rounds and matches.</summary>
public abstract class ResultStage : GameStage, IDisposable
{
    /// <summary>An outfit that nobody has ever drawn.</summary>
    protected const string NoOutfit = "19990011";

    protected readonly SceneObject table = new("table") { Place = Place.Fill(), Components = { new GameInput(), new InputTargetManager(), new GameInputTarget() } };
    protected readonly List<string> calls = [];

    protected ResultStage()
    {
        GlobalStates.networkDataSetting.Clear();
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        GlobalStates.think.Init(Think.RuleType.Koikoi, 1);
        GlobalStates.think.GetStatus();
        table.Children.Add(TableSounds.BuildVoices());
        table.Children.Add(TableSounds.BuildJingle());
        Stage.Place(table);
        AddButton("below", [], 0, table);
        // Silent, but ready.
        foreach (var speaker in Stage.FindAll<TableSpeaker>()) speaker.IsLoaded = true;
    }

    public void Dispose()
    {
        GlobalStates.networkDataSetting.Clear();
        GlobalStates.networkDataRoomObj.Clear();
        GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
    }

    protected static RuleSettingKoikoi Rules => GlobalStates.gameStates.GetRuleSettingKoikoi();

    protected static bool IsVisible(string path) => Driver.Find(path) is { } found && Group.AlphaOf(found) > 0;

    protected static string TextOf(string path) => Driver.Find(path)!.Get<Label>()!.Text;

    protected bool IsTableFree()
    {
        // A claim on the input counts from the next frame on.
        driver.Frame();
        return Driver.IsReachable(Driver.Find("below")!) && GameInput.GetInstance()!.IsActiveTarget(table);
    }

    /// <summary>Lets the own player move second in an online game against ねね.</summary>
    protected static void SitSecond(string outfit = "10030011")
    {
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.NetworkFriends;
        GlobalStates.networkDataUserInfo.user_id = "own";
        var room = GlobalStates.networkDataRoomObj;
        room.client_param.teban_uid = ["other", "own"];
        room.user_data = new() { ["other"] = new() { name = "ねね" }, ["own"] = new() { name = "こはる" } };
        var settings = GlobalStates.networkDataSetting;
        settings.IsRead = true;
        settings.setting = new() { ["other"] = new() { main_character = "10010011", title = "月待ち" }, ["own"] = new() { main_character = outfit } };
    }
}
