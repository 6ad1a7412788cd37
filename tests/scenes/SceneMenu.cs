/*
 * Builds the scrolling menu that Program opens when no scene is named. Build makes one row for
 * each entry of TestScene.All, and a click on a row shows that scene in place of the menu.
 */
using SkiaSharp;

namespace Zuvanta.Scenes;

/// <summary>The list of all scenes, to choose from by a click.</summary>
static class SceneMenu
{
    const float RowHeight = 110;

    public static SceneObject Build()
    {
        // The height follows from the number of rows, so that the list can be scrolled to its end:
        // 20 scenes need 2200.
        var content = new SceneObject("content") { Place = Place.Top(TestScene.All.Count * RowHeight), Components = { new Column { StretchesAcross = true } } };
        foreach (var scene in TestScene.All) content.Children.Add(Row(scene));
        return new("menu")
        {
            Place = Place.Fill(40, 40, 40, 40),
            Components = { new Mask(), new Fill(new SKColor(0x1D, 0x14, 0x18)), new ScrollView { Content = content } },
            Children = { content },
        };
    }

    static SceneObject Row(TestScene scene) => new(scene.Name)
    {
        Place = Place.Centre(1000, RowHeight),
        Components = { new Fill(SKColors.Transparent), new Button { Bound = _ => scene.Show() } },
        Children =
        {
            new SceneObject("name")
            {
                // The insets share out the row of 110: 10 and 50 leave 50 for the name, 60 and 10
                // leave 40 for the text, so the two don't overlap. A change of RowHeight changes
                // both.
                Place = Place.Fill(20, 10, 20, 50),
                Components = { new Label(scene.Name, new() { Size = 40, Font = FontRole.SansBold, Color = new(0xF3, 0xD5, 0x8A), Align = TextAlign.Left }) },
            },
            new SceneObject("about")
            {
                Place = Place.Fill(20, 60, 20, 10),
                Components = { new Label(scene.About, new() { Size = 28, Color = new(0xF6, 0xEF, 0xDF), Align = TextAlign.Left }) },
            },
        },
    };
}
