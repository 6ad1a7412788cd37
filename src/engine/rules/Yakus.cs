namespace Zuvanta.Engine;

/// <summary>The scoring combinations; their values index every yaku table of the rules, scores and views.</summary>
public enum Yakus
{
    Unknown = -1,
    Goko,
    Shiko,
    AmeShiko,
    Sanko,
    Matsukiribozu,
    Omotesugawara,
    HanamideIppai,
    TsukimideIppai,
    Nomi,
    Inoshikacho,
    Gotori,
    Akatan,
    Aotan,
    Nanatan,
    Rokutan,
    Akaaotan,
    Kusa,
    Shima01,
    Shima02,
    Shima03,
    Shima04,
    Shima05,
    Shima06,
    Shima07,
    Shima08,
    Shima09,
    Shima10,
    Shima11,
    Shima12,
    Tane,
    Tan,
    Kasu,
    Teshi,
    Kuttsuki,

    /// <summary>The number of yaku.</summary>
    Yakus,
}
