namespace Zuvanta.Online;

/// <summary>
/// An earlier bar of the rank score. Its lower fifth is the part in which the rank can be lost, between this rank's fall and the last one's rise.
/// </summary>
public sealed class RankMeter : Component
{
    const float FallPart = 0.2f;
    const int Ranks = 12;

    public required Picture meterFilled { get; init; }

    /// <summary>None on a meter for the first rank.</summary>
    public RankDisplayUnit? previousRank { get; init; }

    public required RankDisplayUnit currentRank { get; init; }

    public required RankDisplayUnit nextRank { get; init; }

    /// <summary>Pictures by rank, from the first.</summary>
    public Sprite?[] rankUpImgs { get; init; } = new Sprite?[Ranks];

    /// <inheritdoc cref="rankUpImgs"/>
    public Sprite?[] rankDownImgs { get; init; } = new Sprite?[Ranks];

    /// <summary>The score last shown.</summary>
    public int exp { get; private set; }

    /// <summary>Shows the player's score; what isn't known of the ranks leaves the meter as it is.</summary>
    public void UpdateMeterLevels()
    {
        if (OutGameAPIDataManager.instance?.userDataFromServer is not { user_data: { profile: var profile, rank_score_key_tbl: var table } }) return;
        int rank = profile.battle_rank, grade = profile.battle_class;
        exp = profile.battle_score;
        var below = rank > 1 ? table.GetValueOrDefault(KeyOf(rank - 1, grade)) : new();
        if (table.GetValueOrDefault(KeyOf(rank, grade)) is not { } now || below == null || rank > Ranks)
        {
            DebugLogger.LogError("ランク表示エラー");
            return;
        }
        meterFilled.Fill = rank <= 1 ? Part(now.down, now.up)
            : exp > below.up ? FallPart + (1 - FallPart) * Part(below.up, now.up)
            : FallPart * Part(now.down, below.up);
        previousRank?.UpdateDisplay(rank - 1, now.down, rankDownImgs[Math.Max(rank - 1, 1) - 1]);
        currentRank.UpdateDisplay(rank, below.up, rankUpImgs[rank - 1]);
        nextRank.UpdateDisplay(rank + 1, now.up, rankUpImgs[Math.Min(rank + 1, Ranks) - 1]);
    }

    protected override void OnEnable() => UpdateMeterLevels();

    static string KeyOf(int rank, int grade) => $"{rank:00}{grade}";

    float Part(int from, int to) => to > from ? Math.Clamp((exp - from) / (float)(to - from), 0, 1) : 0;
}
