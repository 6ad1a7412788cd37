namespace Zuvanta.Online;

/// <summary>The battle tab and the room in which opponents are awaited.</summary>
static class OnlineTemplates
{
    public static void Register()
    {
        Template.Register("Panels/battle", BattleTab.Build);
        Template.Register(BattleNetworkManagger.Address, WaitingRoomTemplate.Build);
    }
}
