namespace Zuvanta.Match;

/// <summary>The scene of a match: stage, table, cards and all views that come over them.</summary>
static class MatchScene
{
    public const string Address = "Scenes/GameKoikoi";

    public static SceneObject Build() => new("GameKoikoi") { Place = Place.Fill() };
}
