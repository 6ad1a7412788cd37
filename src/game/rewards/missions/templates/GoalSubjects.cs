namespace Zuvanta.Rewards;

/// <summary>The pictures of what goals are about, by the counter that they go by.</summary>
static class GoalSubjects
{
    /// <summary>A plain red tile, on which the word for a win is written.</summary>
    public const string Won = "Result/round_won";

    const int FirstYaku = 21, CountersOfYaku = 4;

    static readonly string[] yaku =
        ["gokou", "youkou", "ameyoukou", "sankou", "hanami", "tukimi", "nomi", "inosikatyou", "akatan", "aotan", "buku", "tane", "tan", "kasu", "teyotu", "kutuki"];

    public static string IconOf(int counter) => counter switch
    {
        10 or 113 => Won,
        <= 4 or 112 => "ui/icon-battle",
        <= 12 => Won,
        <= 16 => "ui/icon-koikoi",
        <= 20 => "ui/icon-present",
        _ when (counter - FirstYaku) / CountersOfYaku is var index && index < yaku.Length => "ui/yaku-" + yaku[index],
        87 => "ui/icon-rules",
        88 => "ui/icon-profile",
        89 => "ui/icon-staging",
        92 => "ui/icon-calendar",
        95 => "ui/icon-points",
        101 => "ui/icon-daruma",
        102 => "ui/icon-outfit",
        103 => "ui/icon-story",
        104 => "ui/icon-shrine",
        105 => "ui/icon-ranking",
        106 => "ui/icon-heart",
        107 => "ui/icon-polish",
        108 or 111 => "ui/icon-storm",
        109 => "ui/icon-drum",
        110 => "items/20110001",
        _ => "ui/icon-mission",
    };
}
