namespace Zuvanta.Match;

/// <summary>The slips of one seat: the yaku it has and those it is close to, in four rows by the worth of their cards.</summary>
public sealed class YakuGroupManager : Component
{
    static readonly Yakus[] YAKUS_20 = [Yakus.Goko, Yakus.Shiko, Yakus.AmeShiko, Yakus.Sanko];
    static readonly Yakus[] YAKUS_10 = [Yakus.Inoshikacho, Yakus.TsukimideIppai, Yakus.HanamideIppai, Yakus.Nomi, Yakus.Tane];
    static readonly Yakus[] YAKUS_5 = [Yakus.Akatan, Yakus.Aotan, Yakus.Akaaotan, Yakus.Tan];
    static readonly Yakus[] YAKUS_1 = [Yakus.Kasu];

    public static readonly IReadOnlyList<Yakus[]> GROUP_YAKUS = [YAKUS_20, YAKUS_10, YAKUS_5, YAKUS_1];

    /// <summary>The row for a yaku; the first one for those that belong to none.</summary>
    public SceneObject GetPanelParent(int yakuID)
    {
        for (int i = 0; i < GROUP_YAKUS.Count; i++)
            if (GROUP_YAKUS[i].Contains((Yakus)yakuID)) return Object.Children[i];
        return Object.Children[0];
    }

    public YakuObj? FindPanel(int yakuID)
    {
        foreach (var row in Object.Children)
            if (row.Get<YakuGroup>()!.FindPanel(yakuID) is { } panel) return panel;
        return null;
    }

    public void Organize()
    {
        foreach (var row in Object.Children) row.Get<YakuGroup>()!.Organize();
    }

    public void Clear()
    {
        foreach (var row in Object.Children) row.Get<YakuGroup>()!.Clear();
    }
}
