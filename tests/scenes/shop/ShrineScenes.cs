/*
 * Brings the gacha onto the stage in three states of play. Shrine opens it at once, while Full and
 * Wish start at the menu and share DrawAndEnter, which draws first and then changes the panel.
 */
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.ShopScenes;

public static class ShrineScenes
{
    const string Usual = "1001";

    [TestScene("shrine", "the shrine as a new player finds it, with a server of its own")]
    public static SceneObject Shrine() => House.At("gacha", Stay);

    [TestScene("shrine-full", "the shrine after the first ten draws: the bell can be rung for a wish")]
    public static SceneObject Full() => House.At("menu", static () => DrawAndEnter(leadsToWishes: false));

    [TestScene("shrine-wish", "the same after the bell: who is to come?")]
    public static SceneObject Wish() => House.At("menu", static () => DrawAndEnter(leadsToWishes: true));

    /// <summary>
    /// Ends at its first step, so nothing happens after arrival.
    /// </summary>
    static IEnumerator<Wait> Stay()
    {
        yield break;
    }

    static IEnumerator<Wait> DrawAndEnter(bool leadsToWishes)
    {
        var client = OutGameAPIDataManager.instance!;
        var draw = client.Ask<OutGameAPIDataManager.PostGachaExecuteResponse>(status => client.PostGachaExecute(Usual, true, status));
        // The panel is changed only after the draw has been answered.
        yield return draw;
        SceneMenuButtonsController.instance!.ChangePanelToGachaWithGroup(leadsToWishes ? "wish" : "");
        // With no GachaController on stage the pattern is false, so the wait goes on.
        yield return Wait.Until(static () => Stage.Find<GachaController>() is { m_mode: 0 });
    }
}
