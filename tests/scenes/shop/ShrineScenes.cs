using Zuvanta.Platform;
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.ShopScenes;

public static class ShrineScenes
{
    [TestScene("shrine", "the shrine as a new player finds it, with a server of its own")]
    public static SceneObject Shrine() => House.At("gacha", static () => Enumerable.Empty<Wait>().GetEnumerator());
}
