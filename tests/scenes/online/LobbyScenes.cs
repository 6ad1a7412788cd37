using Zuvanta.Online;
using Zuvanta.Platform;
using Zuvanta.Scenes.ShellScenes;
using Zuvanta.Shell;

namespace Zuvanta.Scenes.OnlineScenes;

public static class LobbyScenes
{
    [TestScene("battle", "the battle tab as a new player finds it, with a server of its own")]
    public static SceneObject Battle() => House.At("battle");

    [TestScene("battle-waiting", "a ranked match, from the wait to the table")]
    public static SceneObject Waiting() => At(BattleMatchingWindow.ShowRatingMatching);

    [TestScene("battle-friend", "the first page of a match among friends")]
    public static SceneObject Friend() => At(static () => BattleFriendInputPasswordWindow.GetInstance().Show());

    [TestScene("battle-room", "a room that waits for a friend")]
    public static SceneObject Room() => At(static () => BattleFriendMakeRoomWindow.GetInstance().Show());

    static SceneObject At(Action open)
    {
        Stage.Place(new("opener") { Components = { new Opener(open) } }, Stage.Persistent);
        return House.At("battle");
    }

    /// <summary>Does something as soon as the battle tab is there.</summary>
    sealed class Opener(Action open) : Component
    {
        protected override void OnFrame()
        {
            if (SceneMenuButtonsController.instance?.Panels?.Find("battle")?.Get<BattleCanvas>() is not { m_mode: 0 }) return;
            open();
            Object.Destroy();
        }
    }
}
