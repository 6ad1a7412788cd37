using System.Numerics;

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

    /// <summary>Puts the rows behind one another, and on a further line what doesn't fit; false if even that is too much.</summary>
    bool Arrange(float scale)
    {
        float x = 0, top = 0, widest = 0;
        foreach (var row in Object.Children)
        {
            float width = row.Children.Count * row.Get<YakuGroup>()!.panelInterval * scale;
            if (x > 0 && x + width > Rect.Width) (x, top) = (0, top + LineHeight * scale);
            row.Rect.Scale = new(scale);
            row.Rect.Position = new(x - Rect.Width / 2, -top);
            x += width;
            widest = Math.Max(widest, x);
        }
        foreach (var row in Object.Children) row.Rect.Position += new Vector2(0, top / 2);
        return widest <= Rect.Width && top + LineHeight * scale <= Rect.Height + 1;
    }

    public void Clear()
    {
        foreach (var row in Object.Children) row.Get<YakuGroup>()!.Clear();
    }
}
