namespace Zuvanta.Story;

/// <summary>The places in which stories happen: grounds of the home screen, rooms of the matches, and places of their own.</summary>
static class StoryGrounds
{
    /// <summary>Fails for a place that nobody has drawn, so that a story stays where it is.</summary>
    public static Template Find(string id) => Catalogue.HasPicture(AddressOf(id)) ? new(() => Build(id)) : throw new InvalidKeyException(id);

    static SceneObject Build(string id) =>
        new("ground") { Place = Place.Fill(), Components = { new Picture(AddressOf(id)) { TakesTaps = false } }, Children = { StoryMoves.In(id) } };

    /// <summary>A small piece of the place, for the list of stories.</summary>
    public static SceneObject BuildIcon(string id) =>
        Kit.Icon("icon", $"Story/StageIcon/{id}", Place.Fill());

    static string AddressOf(string id) => id[..Math.Min(id.Length, 4)] switch
    {
        "6001" => $"Home/homeBG/ground_{id}",
        "6003" => $"Game/Stage{id[4..]}/stage",
        _ => $"GameStory/ground_{id}",
    };
}
