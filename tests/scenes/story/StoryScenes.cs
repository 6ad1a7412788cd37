/*
 * Gives scenes for looking at stories: one story read from its start, the list of stories in the
 * house, and a grid of story backgrounds. Story reads Id when its scene starts, so Id must be set
 * before that.
 */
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

    [TestScene("places", "all places of the stories with what moves in them")]
    public static SceneObject Places()
    {
        // Gives 39 ids: nine written out, then 60050001 to 60050018 and 60050031 to 60050042.
        string[] ids =
        [
            "60010001", "60010002", "60010003", "60010004", "60010005", "60010006", "60030001", "60030002", "60030009",
            .. Enumerable.Range(60050001, 18).Concat(Enumerable.Range(60050031, 12)).Select(static id => id.ToString()),
        ];
        const int columns = 8;
        const float scale = 1f / columns;
        // Each place is a full 1080 by 1920 picture scaled to an eighth, so 135 by 240, counted
        // from the centre. The first sits at (-472.5, -840); id 9 is in column 1 of row 1, at
        // (-337.5, -600). The mask cuts off what reaches out of a cell.
        return new("places")
        {
            Place = Place.Fill(),
            Children =
            {
                ids.Select((id, i) => new SceneObject(id)
                {
                    Place = Place.Box(1080 * scale * (i % columns) - 540 * (1 - scale), 1920 * scale * (i / columns) - 960 * (1 - scale), 1080, 1920) with { Scale = new(scale) },
                    Components = { new Mask() },
                    Children = { Catalogue.LoadNow<Template>($"GameStory/Story_ScreenBg_{id}").Result!.Build() },
                }),
            },
        };
    }
}
