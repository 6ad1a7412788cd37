using Zuvanta.Platform;

namespace Zuvanta.Scenes.ShellScenes;

public static class HouseScenes
{
    [TestScene("house", "the house as a new player finds it, with a server of its own")]
    public static SceneObject Home() => House.At("home");

    [TestScene("house-soon", "what stands for a screen that isn't there yet")]
    public static SceneObject Soon() => House.At("shop");
}
