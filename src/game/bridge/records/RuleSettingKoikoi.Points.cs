using Zuvanta.Engine;

namespace Zuvanta.Bridge;

// What yaku are worth. The game shows it and its server settles online matches by it; the page and the film of the rules tell some of it in words.
public partial class RuleSettingKoikoi
{
    public static readonly IReadOnlyDictionary<Yakus, int> defaultYakuPoints = new Dictionary<Yakus, int>
    {
        [Yakus.Goko] = 10, [Yakus.Shiko] = 8, [Yakus.AmeShiko] = 7, [Yakus.Sanko] = 5,
        [Yakus.HanamideIppai] = 5, [Yakus.TsukimideIppai] = 5, [Yakus.Nomi] = 10,
        [Yakus.Inoshikacho] = 6, [Yakus.Akatan] = 6, [Yakus.Aotan] = 6, [Yakus.Akaaotan] = 12,
        [Yakus.Tane] = 1, [Yakus.Tan] = 1, [Yakus.Kasu] = 1, [Yakus.Teshi] = 6, [Yakus.Kuttsuki] = 6,
    };
}
