/*
 * Shows the missions and the present box of a player who has already done and received something.
 * At makes the house use a server started in this process, so that Play can reach into its
 * services. Play first changes the player's data on the server, then reports deeds through the
 * client, and opens the screen when no request is open any more.
 */
extern alias server;

using server::Zuvanta.Server;
using server::Zuvanta.Server.Hosting;
using server::Zuvanta.Server.Players;
using server::Zuvanta.Server.Tables;
using Zuvanta.Scenes.ShellScenes;
using static server::Zuvanta.Rewards.MissionManager;

namespace Zuvanta.Scenes.RewardScenes;

public static class RewardScenes
{
    static readonly (string Item, int Count, string Text)[] presents =
    [
        ("20030001", 30, "あけましておめでとう"), ("20010003", 1, "神社で拝んだ日"), ("20020001", 1000, "七日めのご褒美"), ("10016", 1, "こいこいの名人へ"),
        ("20010004", 3, "昇格のお祝い"), ("20030001", 10, "ねねから、誕生日のおすそわけ"),
    ];

    /// <summary>
    /// Set by Start during the sign-in and read by Play, which runs only after the player has
    /// arrived at the panel.
    /// </summary>
    static GameServer? server;

    [TestScene("missions", "the goals of a player who has reached some of them")]
    public static SceneObject Missions() => At("menu", static () => SceneMenuButtonsController.instance!.ChangePanel("mission"));

    [TestScene("missions-girl", "the goals with one girl, from her room")]
    public static SceneObject OfGirl() => At("sorrin", static () => Stage.Find<MainTamsuCanvasController>()!.OpenMissions());

    [TestScene("present-box", "the present box with some presents in it")]
    public static SceneObject PresentBox() => At("menu", static () => SceneMenuButtonsController.instance!.ChangePanel("presentbox"));

    static SceneObject At(string panel, Action go)
    {
        // Must be set before the visitor starts, because he opens the link with whatever
        // House.Server holds then. The property is static and keeps this value after the scene.
        House.Server = Start;
        return House.At(panel, () => Play(go));
    }

    static ApiSettings Start()
    {
        // The settings come from the server folder inside the data folder that House.MoveIn has
        // chosen for this run, so Start must not run before House.At.
        var settings = ServerSettings.Load(Path.Combine(UserFolder.Data, "server"));
        server = GameServer.Start(settings).Result;
        return new() { Address = server.Address, ApiKey = settings.ApiKey, DeveloperWord = settings.DeveloperWord, FileKeys = settings.FileKeys, DataFolder = UserFolder.Data };
    }

    /// <summary>Lets the player have done and got something, and goes to the screen.</summary>
    static IEnumerator<Wait> Play(Action go)
    {
        var playerData = (PlayerData)server!.Services.GetService(typeof(PlayerData))!;
        playerData.Change(static work =>
        {
            // Relies on the sign-in having made a player; without one, reading Value would throw.
            var player = work.Find(server!.FindLastPlayer()!.Value.User);
            foreach (var (item, count, text) in presents) Box.Put(work, player, new Gift(item, count), text);
            // Twelve ranked matches with leads of -1 and 1 in turn and 0, 1, 2 rounds won in a
            // circle. Match 4, for example, has a lead of 4 % 2 * 2 - 1 = -1 and 4 % 3 = 1 round
            // won.
            for (int match = 0; match < 12; match++)
                MatchRewards.Grant(work, player, new($"{match}", Rounds: 3, Points: 9, Lead: match % 2 * 2 - 1, IsRanked: true, IsDeserted: false, RoundsWon: match % 3));
            Deeds.Add(work, player, VariableID.Koikoi, 34);
            Deeds.Add(work, player, VariableID.Presents, 64);
            Deeds.Add(work, player, VariableID.Points, 108);
            return true;
        }).Wait();
        // These go through the client one after the other, unlike the deeds above, which are
        // written straight into the server's data. Kasu stands here three times to be reported
        // three times.
        foreach (var deed in new[] { Deed.HanamideIppai, Deed.Kasu, Deed.Kasu, Deed.Kasu, Deed.RuleFilm }) yield return Wait.For(MissionManager.connectMissionUpdateAsync(deed, 1));
        yield return Wait.Until(static () => OutGameAPIDataManager.instance!.RequestIDsEmpty());
        go();
    }
}
