/*
 * Lays out packed pictures in rows, each at a fixed size, to judge how they look. Row asks a
 * function for the picture at each index and spreads the results evenly; Show builds one from its
 * address.
 */
namespace Zuvanta.Scenes.StageScenes;

public static class PictureScenes
{
    /// <summary>
    /// Two rows index this list with a count of 9, which has to match its length.
    /// </summary>
    static readonly string[] Signs = ["home", "characters", "battle", "story", "shrine", "shop", "coin", "gem", "present"];

    /// <summary>
    /// The hand is fanned from -10.5 to 10.5 in steps of 3. The yaku row uses the numbers 0 to 3
    /// and 6 to 8.
    /// </summary>
    [TestScene("pictures", "packed pictures at the sizes in which the match and the menus show them")]
    public static SceneObject Pictures() => new("pictures")
    {
        Place = Place.Fill(),
        Components = { new Picture("Game/Stage0009/blurred") },
        Children =
        {
            Row("hand", 8, 620, i => Show($"62000{i + 1:00}3", 168, 274, turn: 3 * (i - 3.5f))),
            Row("table", 8, 300, i => Show($"62000{i + 1:00}0", 123, 201)),
            Row("captured", 12, 120, i => Show($"62000{i + 1:00}1", 62, 102)),
            Row("icons", 9, 0, i => Show("ui/icon-" + Signs[i], 92, 92)),
            Row("small", 9, -90, i => Show("ui/icon-" + Signs[i], 46, 46)),
            Row("yaku", 7, -170, i => Show($"yaku/b_{(i < 4 ? i : i + 2)}", 122, 54)),
            Row("buttons", 2, -290, i => Show(i == 0 ? "ui/button-primary" : "ui/button-secondary", 480, 125)),
            Row("answers", 2, -560, i => Show(i == 0 ? "ui/answer-koikoi" : "ui/answer-shobu", 306, 292)),
        },
    };

    static SceneObject Row(string name, int count, float y, Func<int, SceneObject> build)
    {
        var row = new SceneObject(name) { Place = Place.Centre(1040, 100, 0, y) };
        for (int i = 0; i < count; i++)
        {
            var part = build(i);
            // Centres the row on 0: eight parts stand 130 apart, from -455 to 455.
            part.Rect.Position = new((i - (count - 1) / 2f) * 1040 / count, 0);
            row.Children.Add(part);
        }
        return row;
    }

    static SceneObject Show(string address, float width, float height, float turn = 0)
    {
        var shown = new SceneObject(address) { Place = Place.Centre(width, height), Components = { new Picture(address) } };
        shown.Rect.Rotation = turn;
        return shown;
    }
}
