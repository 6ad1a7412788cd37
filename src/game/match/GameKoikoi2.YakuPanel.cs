/*
 * Works out both players' slips afresh from the current yaku tables on each call, so callers
 * needn't say what changed. A slip exists only while its yaku is held or near, and is destroyed
 * otherwise. Held and near ones share one slip, which SetMatch tells apart.
 */
namespace Zuvanta.Match;

// The slips beside each player that show which yaku are made or near.
public sealed partial class GameKoikoi2
{
    YakuImages? yakuImages;

    public void RenewYakuPanel()
    {
        bool isDealt = think().IsTeYaku();
        // -1 equals no player's number, so without a dealt yaku neither of these two counts as
        // held.
        int teshi = isDealt ? think().GetTeshiPlayer() : -1;
        int kuttsuki = isDealt ? think().GetKuttukiPlayer() : -1;
        for (int teban = 0; teban < PLAYER_MAX; teban++)
        {
            var panels = yakuParents[GetSeat(teban)];
            for (int yaku = 0; yaku < (int)Yakus.Yakus; yaku++)
            {
                int points = think().m_yakuMatch[teban, yaku];
                bool isHeld = (Yakus)yaku switch
                {
                    Yakus.Teshi => teban == teshi,
                    Yakus.Kuttsuki => teban == kuttsuki,
                    _ => points > 0,
                };
                ShowYaku(panels, yaku, points, isHeld, isShown: isHeld || think().m_yakuPartialMatch[teban, yaku]);
            }
            panels.Organize();
        }
    }

    void ShowYaku(YakuGroupManager panels, int yaku, int points, bool isHeld, bool isShown)
    {
        var panel = panels.FindPanel(yaku);
        if (!isShown)
        {
            panel?.Object.Destroy();
            return;
        }
        // While pictures are missing, a slip already there stays as it was and no new one is made.
        if (yakuImages?.Find(yaku, points) is not var (near, full)) return;
        panel ??= yakuObjPrefab.Place(panels.GetPanelParent(yaku)).Get<YakuObj>()!;
        panel.SetImages(yaku, near, full);
        panel.SetMatch(isHeld);
    }
}
