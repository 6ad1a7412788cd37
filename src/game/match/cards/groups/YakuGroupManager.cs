namespace Zuvanta.Match;

/// <summary>The slips of one seat: the yaku it has and those it is close to, in four rows by the worth of their cards.</summary>
public sealed class YakuGroupManager : Component
{
    static readonly Yakus[] YAKUS_20 = [Yakus.Goko, Yakus.Shiko, Yakus.AmeShiko, Yakus.Sanko];
    static readonly Yakus[] YAKUS_10 = [Yakus.Inoshikacho, Yakus.TsukimideIppai, Yakus.HanamideIppai, Yakus.Nomi, Yakus.Tane];
    static readonly Yakus[] YAKUS_5 = [Yakus.Akatan, Yakus.Aotan, Yakus.Akaaotan, Yakus.Tan];
    static readonly Yakus[] YAKUS_1 = [Yakus.Kasu];

    public static readonly IReadOnlyList<Yakus[]> GROUP_YAKUS = [YAKUS_20, YAKUS_10, YAKUS_5, YAKUS_1];

    /// <summary>Height of a line of slips of the usual size.</summary>
    const float LineHeight = 60;

    /// <summary>Size of the slips as long as all of them fit into this area.</summary>
    public float mostScale = 1;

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
        const float step = 0.95f, least = 0.4f;
        for (float scale = mostScale; !Arrange(scale) && scale > least;) scale *= step;
    }

    /// <summary>Lets the rows go on behind one another, over as many lines as it takes; false if that needs more than this area.</summary>
    bool Arrange(float scale)
    {
        float interval = Object.Children[0].Get<YakuGroup>()!.panelInterval;
        int count = Object.Children.Sum(static row => row.Children.Count), inLine = Math.Max(1, (int)(Rect.Width / (interval * scale)));
        int lines = (count + inLine - 1) / inLine, index = 0;
        // Full lines and a single slip below them look like a mistake.
        if (lines > 0) inLine = (count + lines - 1) / lines;
        foreach (var row in Object.Children)
        {
            row.Rect.Scale = new(scale);
            row.Rect.Position = new(-Rect.Width / 2, LineHeight * scale * (lines - 1) / 2);
            foreach (var slip in row.Children)
            {
                slip.Rect.Position = new(interval * (index % inLine), -LineHeight * (index / inLine));
                index++;
            }
        }
        return lines * LineHeight * scale <= Rect.Height + 1;
    }

    public void Clear()
    {
        foreach (var row in Object.Children) row.Get<YakuGroup>()!.Clear();
    }
}
