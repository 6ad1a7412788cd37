/*
 * Builds the strip of five stamp tiles with a close button and wires it to GameStampSelect on the
 * root. The strip is wrapped in a frame, whose Animator the component gets, and the frame in a
 * parent that sets the position. Tiles and close button find the component through their parents
 * at the press.
 */
namespace Zuvanta.Table;

/// <summary>The stamps to choose from, in a strip above the countdown, which stays in sight.</summary>
static class StampSelectTemplate
{
    /// <summary>Saved slots of a player.</summary>
    const int Count = 5;

    const float Tile = 184, Scale = 0.9f;

    public static SceneObject Build()
    {
        // The array is needed: the tiles are read three times below, and a lazy sequence would
        // build new ones each time, leaving the component with buttons that aren't in the tree.
        var buttons = Enumerable.Range(0, Count).Select(Choice).ToArray();
        var strip = new SceneObject("window")
        {
            Place = Place.Centre(940, 220, 0, 150),
            // A press between the stamps must not reach the cards below.
            Components = { new Picture("ui/window-plain"), new Button(), new Row { Spacing = 8 } },
            Children =
            {
                buttons,
                Kit.CloseButton("close", static button => button.GetInParents<GameStampSelect>()?.OnCloseClick(button), new BackKeyRegister(), new IgnoresLayout()),
            },
        };
        var frame = Kit.Frame(strip);
        // Starts at the first of the heights that GameStampSelect lists.
        var parent = new SceneObject("parent")
        {
            Place = Place.Centre(1040, 250, 0, GameStampSelect.TypeParentPositionY[0]),
            Components = { new Group() },
            Children = { frame },
        };
        return new("GameStampSelect")
        {
            Place = Place.Fill(),
            Components =
            {
                new GameStampSelect
                {
                    allParent = parent,
                    animator = frame.Get<Animator>()!,
                    buttons = [.. buttons.Select(static button => button.Get<Button>()!)],
                    stampImageParents = [.. buttons.Select(static button => button.Find("stamp")!)],
                },
            },
            Children = { parent },
        };
    }

    /// <summary>
    /// The "stamp" child is an empty holder for the picture. Its scale of 0.5 multiplies with the
    /// tile's 0.9, so a stamp shows at 0.45 of its size.
    /// </summary>
    static SceneObject Choice(int index) => new($"stamp{index}")
    {
        Place = Place.Centre(Tile, Tile) with { Scale = new(Scale) },
        Components =
        {
            new Picture("ui/tile"),
            new Button { Bound = static button => button.GetInParents<GameStampSelect>()?.OnButtonClick(button) },
            new ButtonLook("ui/tile"),
        },
        Children =
        {
            new SceneObject("stamp") { Place = Place.Centre(StampTemplates.Size, StampTemplates.Size, 0, 8) with { Scale = new(0.5f) } },
        },
    };
}
