using Zuvanta.Platform;

namespace Zuvanta.Scenes.ShellScenes;

public static class GirlScenes
{
    [TestScene("girls", "the girls' room as a new player finds it, with a server of its own")]
    public static SceneObject Room() => House.At("sorrin");
}
