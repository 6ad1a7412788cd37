/*
 * Starts whole matches that play themselves and differ only in the seed. Each seed was matched to
 * the deal its scene describes, so if the engine deals differently, new seeds are needed.
 */
namespace Zuvanta.Scenes.MatchScenes;

/// <summary>Deals that end the round before a card is played.</summary>
public static class DealScenes
{
    [TestScene("deal-month", "the opponent is dealt a whole month")]
    public static SceneObject Month() => TableScenes.Play(456);

    [TestScene("deal-pairs", "the own player is dealt four pairs")]
    public static SceneObject Pairs() => TableScenes.Play(1600);

    [TestScene("deal-table", "a whole month lies on the table")]
    public static SceneObject Table() => TableScenes.Play(252);

    [TestScene("deal-both", "both players are dealt a winning hand")]
    public static SceneObject Both() => TableScenes.Play(65598);
}
