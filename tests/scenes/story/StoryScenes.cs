using Zuvanta.Platform;
using Zuvanta.Tests.Story;

namespace Zuvanta.Scenes.StoryScenes;

public static class StoryScenes
{
    /// <summary>The story that is played; the first one unless another is named.</summary>
    public static string Id { get; set; } = "61100101";

    [TestScene("story", "one story: tools/scenes story 61100102, with --shots a picture of every message")]
    public static SceneObject Story() => new("opening") { Components = { new AtStart(static () => StoryReader.Open(Id)) } };

    [TestScene("stories", "the list of stories")]
    public static SceneObject Stories() => ShellScenes.House.At("story");
}
