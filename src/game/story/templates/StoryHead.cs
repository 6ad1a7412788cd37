namespace Zuvanta.Story;

/// <summary>The upper part of the list: a season, and the girl whose stories are listed.</summary>
public sealed class StoryHead
{
    /// <summary>She keeps the scrolls of the main story.</summary>
    const string Keeper = "10210011";

    readonly SceneObject girl = new("girl") { Place = GirlPlace.At(0.46f, 742, 840) };
    string shown = "";

    public SceneObject Object { get; }

    public StoryHead() => Object = new("head")
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("season") { Place = Place.Fill(0, -150, 0, 150), Components = { new Picture("Game/Stage0002/stage") } },
            girl,
            new SceneObject("shade") { Place = Place.Box(0, 560, 1080, 1360), Components = { new Fill(Palette.Night.WithAlpha(190)) } },
        },
    };

    /// <param name="first">The first story of the list.</param>
    public void Show(StoryMenuController.CategoryGroup.Category.id category, GetStoryInfoResponse.StoryData? first)
    {
        string variation = category == StoryMenuController.CategoryGroup.Category.id.sorrin && first != null ? first.icon_id : Keeper;
        if (variation == shown || CharacterTable.Shared.FindVariation(variation) is not { } wearer) return;
        shown = variation;
        girl.DestroyChildren();
        Stage.Place(new("figure") { Place = Place.Fill(), Components = { new FigureView(wearer.Figure) { InitialAnimation = "Idle/Smile1" } } }, girl);
    }
}
