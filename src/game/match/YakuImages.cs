namespace Zuvanta.Match;

/// <summary>The pictures of the yaku slips: a bare one while a card is missing, gilded ones for the complete yaku.</summary>
public sealed class YakuImages
{
    static readonly Yakus[] Plain =
    [
        Yakus.Goko, Yakus.Shiko, Yakus.AmeShiko, Yakus.Sanko, Yakus.HanamideIppai, Yakus.TsukimideIppai, Yakus.Nomi,
        Yakus.Inoshikacho, Yakus.Akatan, Yakus.Aotan, Yakus.Akaaotan, Yakus.Teshi, Yakus.Kuttsuki,
    ];

    /// <summary>Yaku that grow with each further card. Their slips count the cards, up to the most that there are.</summary>
    static readonly (Yakus Yaku, string Name, int Most)[] Counting = [(Yakus.Tane, "tane", 9), (Yakus.Tan, "tan", 10), (Yakus.Kasu, "kasu", 24)];

    readonly Dictionary<int, (AssetHandle<Sprite> Near, AssetHandle<Sprite>[] Full)> slips = [];

    /// <param name="load">Starts to load the slip of a name.</param>
    public YakuImages(Func<string, AssetHandle<Sprite>> load)
    {
        foreach (int yaku in Plain.Cast<int>()) slips.Add(yaku, (load($"a_{yaku}"), [load($"b_{yaku}")]));
        foreach (var (yaku, name, most) in Counting)
        {
            int fewest = RuleSettingKoikoi.GetYakuMinNum(yaku);
            slips.Add((int)yaku, (load($"a_{(int)yaku}"), [.. Enumerable.Range(fewest, most - fewest + 1).Select(cards => load($"{name}_b_{cards}"))]));
        }
    }

    /// <summary>The two slips of a yaku; none for yaku that aren't shown.</summary>
    /// <param name="points">What a counting yaku is worth; each point beyond the first stands for one more card.</param>
    public (Sprite Near, Sprite Full)? Find(int yaku, int points)
    {
        if (!slips.TryGetValue(yaku, out var found)) return null;
        var full = found.Full[Math.Clamp(points - 1, 0, found.Full.Length - 1)];
        return found.Near.Result is { } near && full.Result is { } gilded ? (near, gilded) : null;
    }
}
