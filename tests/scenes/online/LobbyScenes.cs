/*
 * Opens the battle tab and the pages that lead from it to a match. Most scenes go through At,
 * which hands House a routine that waits for the tab's main mode and then opens one window. Duel
 * instead joins a server that is already running, so ServerFolder must be set before it is called,
 * and it adds a player and a Scorer that logs the result.
 */
using System.Text.Json;
using Zuvanta.Scenes.MatchScenes;
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.OnlineScenes;

public static class LobbyScenes
{
    /// <summary>Folder of a running server, for matches between two windows.</summary>
    public static string? ServerFolder { get; set; }

    [TestScene("battle", "the battle tab as a new player finds it, with a server of its own")]
    public static SceneObject Battle() => House.At("battle");

    [TestScene("battle-waiting", "a ranked match, from the wait to the table")]
    public static SceneObject Waiting() => At(BattleMatchingWindow.ShowRatingMatching);

    [TestScene("battle-friend", "the first page of a match among friends")]
    public static SceneObject Friend() => At(static () => BattleFriendInputPasswordWindow.GetInstance().Show());

    [TestScene("battle-room", "a room that waits for a friend")]
    public static SceneObject Room() => At(static () => BattleFriendMakeRoomWindow.GetInstance().Show());

    [TestScene("battle-tour", "opens every page before a match; with --shots it saves a picture of each")]
    public static SceneObject Visit() => House.At("battle", Tour.Start("battle",
        ("rounds", 0.6f), ("friendBattleButton", 1), ("button0", 0.6f),
        ("tamsuBattleButton", 1.5f), ("room", 3), ("room", 3)));

    [TestScene("duel", "a ranked match that plays itself: \"tools/scenes duel FOLDER\" in two windows, with the folder of a running server")]
    public static SceneObject Duel()
    {
        // Without a folder the scene fails here, before anything is opened.
        string keys = Path.Combine(ServerFolder ?? throw new FormatException("The folder of a server is missing."), "settings.json");
        int port = JsonElement.Parse(File.ReadAllText(keys)).GetProperty("Port").GetInt32();
        // Has to be set before At below, which starts the house that uses it.
        House.Server = () => LocalServer.Find(new($"http://127.0.0.1:{port}"), keys);
        return At(static () =>
        {
            // Placed under Stage.Persistent and not in the tab, so that both are still there when
            // the table replaces it.
            Stage.Place(new("player") { Components = { new AutoPlayer { Hesitation = 0.3f }, new Scorer() } }, Stage.Persistent);
            BattleMatchingWindow.ShowRatingMatching();
        });
    }

    static SceneObject At(Action open) => House.At("battle", () => Open(open));

    static IEnumerator<Wait> Open(Action open)
    {
        // The windows are asked for only now, when the canvas exists and has reached its main
        // mode.
        yield return Wait.Until(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
        open();
    }

    /// <summary>Writes down how a match has ended.</summary>
    sealed class Scorer : Component
    {
        protected override void OnFrame()
        {
            // Checked on each frame until the final view is in its main mode; Destroy then makes
            // sure that the result is logged only once.
            if (PointView2.GetInstance() is not { activeMode: PointView2.Mode.Main }) return;
            Log.Info($"The match has ended with {GameKoikoi2.GetScore(false, 0)} to {GameKoikoi2.GetScore(false, 1)}; this window is seat {GlobalStates.GetPlayerTeban()}.");
            Destroy();
        }
    }
}
