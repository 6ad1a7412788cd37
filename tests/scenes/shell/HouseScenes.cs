using Zuvanta.Platform;
using Zuvanta.Shell;

namespace Zuvanta.Scenes.ShellScenes;

public static class HouseScenes
{
    [TestScene("house", "the house as a new player finds it, with a server of its own")]
    public static SceneObject Home() => House.At("home");

    [TestScene("home", "the home screen of somebody who has been here today already")]
    public static SceneObject Again() => House.At("menu", Return);

    [TestScene("house-soon", "what stands for a screen that isn't there yet")]
    public static SceneObject Soon() => House.At("event");

    static IEnumerator<Wait> Return()
    {
        yield return Wait.Seconds(1);
        SceneMenuButtonsController.instance!.ChangePanel("home");
        // The news open by themselves at a first sign-in.
        yield return Wait.Until(static () => Stage.Find<NewsPanelController>() != null);
        Stage.Find<NewsPanelController>()!.hide();
    }
}
