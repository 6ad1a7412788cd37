using Zuvanta.Table;

namespace Zuvanta.Tests;

/// <summary>A table for the views that open and close rounds and matches.</summary>
public abstract class ResultStage : BareTable
{
    /// <summary>An outfit that nobody has ever drawn.</summary>
    protected const string NoOutfit = "19990011";

    protected readonly List<string> calls = [];

    protected ResultStage()
    {
        table.Children.Add([.. TableSounds.BuildVoices(), TableSounds.BuildJingle()]);
        // Silent, but ready.
        foreach (var speaker in Stage.FindAll<TableSpeaker>()) speaker.IsLoaded = true;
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
