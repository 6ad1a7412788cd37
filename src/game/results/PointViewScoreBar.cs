namespace Zuvanta.Results;

/// <summary>Shows how far a player's rank score has come within the rank, and plays how a match changes it, through other ranks if need be.</summary>
public class PointViewScoreBar : Component
{
    public const string RANKICON_FILENAME = "Main/main_scoreBar_parts";
    public const string RANK_ICON_NAME_BASE = "main_scoreBar_rank_{0:00}", RANKDOWN_ICON_NAME_BASE = "main_scoreBar_rankDown_{0:00}";

    protected const float FADE_DURATION = 0.4f;

    const float RESULTLOGO_FADE_DURATION = 0.2f;

    /// <summary>Seconds for each way that the score goes within a rank.</summary>
    const float SCORE_DURATION = 1.5f;

    /// <inheritdoc cref="SCORE_DURATION"/>
    protected const float FallSeconds = 3;

    /// <summary>The least part of the bar in which the score can be read beside the lower badge, with up to three digits and with more.</summary>
    const float RoomForScore = 0.13f, RoomForThousands = 0.18f;

    /// <summary>The part from which the score covers that of the next rank.</summary>
    const float CoversNext = 0.84f;

    /// <summary>The part behind which the score would lie under the next rank's badge.</summary>
    const float BeforeNext = 0.95f;

    const float PlusFade = 0.2f, PlusSeconds = 3.2f;

    public required SceneObject allParent;

    /// <summary>Its width is the length of the bar.</summary>
    public required Picture fillImage;

    /// <summary>The part in which the rank could still be lost, up to the mark at which it begins.</summary>
    public required SceneObject fillMarginImage, startMark;

    public required Picture rankDownImage, rankNowImage, rankNextImage;

    /// <summary>The scores at which the rank is lost, begins and is left for the next one.</summary>
    public required Label rankDownText, rankNowText, rankNextText;

    public required Label nowText;

    /// <summary>Tells by how much the score changes; none where that isn't told.</summary>
    public Label? plusText;

    /// <summary>Moves with the score.</summary>
    public required SceneObject nowImage;

    /// <summary>Where the classes of the rank begin.</summary>
    public required SceneObject[] passingPointImages;

    /// <summary>None where the score never changes.</summary>
    public PointViewRankUpDownLogo? rankUpLogo, rankDownLogo;

    /// <summary>What makes room for the logos.</summary>
    public SceneObject[] resultLogos = [];

    int minScore, maxScore;
    bool isSkip2;

    /// <summary>The player has risen to another rank.</summary>
    public bool IsRankUp { get; private set; }

    /// <summary>Seconds for each way up within a rank.</summary>
    protected virtual float RiseSeconds => SCORE_DURATION;

    static OutGameAPIDataManager.JSONRankScoreKeyTbl? Table => OutGameAPIDataManager.instance?.userDataFromServer?.user_data.rank_score_key_tbl;

    /// <summary>The bounds of a rank's classes, from the lowest; none for a rank that doesn't exist.</summary>
    public static IReadOnlyList<RankScore> GetRankMasterData(int rank)
    {
        var classes = new List<RankScore>();
        while (Table?.GetValueOrDefault(KeyOf(rank, classes.Count)) is { } row) classes.Add(new(row.down, row.up));
        return classes;
    }

    public static int GetMaxRank()
    {
        int rank = 0;
        while (Table?.ContainsKey(KeyOf(rank + 1, 0)) == true) rank++;
        return rank;
    }

    /// <summary>Shows a score as it is.</summary>
    public void SetRank(int rank, int nowScore)
    {
        Init(rank, nowScore);
        allParent.GetOrAdd<Group>().Alpha = 1;
    }

    /// <summary>Appears with the old score and goes on to the new one.</summary>
    public Steps PlayCoroutine(int rank, int nowScore, int nextScore, bool isSkip)
    {
        var group = allParent.GetOrAdd<Group>();
        Init(rank, nowScore);
        if (!isSkip)
        {
            group.FadeTo("alpha", 0, 1, FADE_DURATION);
            yield return Wait.Seconds(2 * FADE_DURATION);
        }
        group.Alpha = 1;
        yield return Wait.For(MoveCoroutine(rank, nowScore, nextScore, isSkip));
        if (!isSkip) yield return Wait.Seconds(FADE_DURATION);
    }

    /// <summary>Lets the score go to another, through other ranks if need be.</summary>
    public Steps MoveCoroutine(int rank, int nowScore, int nextScore, bool isSkip)
    {
        SetPlusScore(nextScore - nowScore);
        Run(ShowPlusScoreCoroutine());
        isSkip2 = isSkip;
        bool isRise = nextScore > nowScore;
        while (isRise ? nowScore < nextScore : nowScore > nextScore)
        {
            // Nothing bounds the score of whoever has come to the highest rank.
            int target = Math.Clamp(nextScore, minScore, CanRise(rank) ? maxScore : int.MaxValue);
            yield return Wait.For(CountCoroutine(nowScore, target, isRise ? RiseSeconds : FallSeconds));
            nowScore = target;
            bool changesRank = isRise ? target == maxScore && CanRise(rank) : target == minScore && CanFall(rank);
            if (!changesRank) yield break;

            IsRankUp |= isRise;
            yield return Wait.For(HideResultLogo());
            if ((isRise ? rankUpLogo : rankDownLogo) is { } logo) yield return Wait.For(logo.PlayCoroutine(rank));
            // The first rank has a count of its own.
            if (isRise && rank == 1) nowScore = 0;
            rank += isRise ? 1 : -1;
            Init(rank, nowScore);
        }
    }

    /// <summary>Lets the score jump to where it is going.</summary>
    public void SetSkip() => isSkip2 = true;

    /// <summary>Lets what was shown of the result fade away.</summary>
    public Steps HideResultLogo()
    {
        SceneObject[] shown = [.. resultLogos.Where(static logo => logo.ActiveSelf)];
        if (shown.Length == 0) yield break;
        foreach (var logo in shown) logo.GetOrAdd<Group>().FadeTo("alpha", 1, 0, RESULTLOGO_FADE_DURATION);
        yield return Wait.Seconds(RESULTLOGO_FADE_DURATION);
        foreach (var logo in shown)
        {
            logo.ActiveSelf = false;
            logo.GetOrAdd<Group>().Alpha = 1;
        }
    }

    /// <summary>Whether there is another rank above this one.</summary>
    protected virtual bool CanRise(int rank) => rank < GetMaxRank();

    /// <summary>Whether the rank is lost at its lower end.</summary>
    protected virtual bool CanFall(int rank) => minScore > 0 && rank > 1;

    protected override void OnWake() => allParent.GetOrAdd<Group>().Alpha = 0;

    static string KeyOf(int rank, int index) => $"{rank:00}{index}";

    static string IconOf(string name, int rank) => $"{RANKICON_FILENAME}[{string.Format(name, rank)}]";

    static string Write(int score) => score.ToString("N0");

    /// <summary>Sets the bar up for a rank; it stays as it was if there is no such rank.</summary>
    void Init(int rank, int nowScore)
    {
        var classes = GetRankMasterData(rank);
        var below = rank > 1 ? GetRankMasterData(rank - 1) : [new(0, 0)];
        if (classes.Count == 0 || below.Count == 0) return;
        minScore = classes[0].min == 0 ? 0 : classes[0].min + 1;
        maxScore = classes[^1].max;
        bool canFall = minScore != 0;
        float start = canFall ? PartOf(below[^1].max) : 0;

        fillMarginImage.ActiveSelf = startMark.ActiveSelf = rankDownImage.Object.ActiveSelf = rankDownText.Object.ActiveSelf = canFall;
        fillMarginImage.Rect.Size = fillMarginImage.Rect.Size with { X = start * fillImage.Rect.Size.X };
        SetObjectPosition(startMark, start);
        if (canFall) rankDownImage.Address = IconOf(RANKDOWN_ICON_NAME_BASE, rank - 1);
        rankNowImage.Address = IconOf(RANK_ICON_NAME_BASE, rank);
        rankNextImage.Address = IconOf(RANK_ICON_NAME_BASE, rank + 1);
        (rankDownText.Text, rankNowText.Text, rankNextText.Text) = (Write(minScore), Write(below[^1].max), Write(maxScore));
        for (int i = 0; i < passingPointImages.Length; i++)
        {
            passingPointImages[i].ActiveSelf = i < classes.Count - 1;
            if (i < classes.Count - 1) SetObjectPosition(passingPointImages[i], PartOf(classes[i].max));
        }
        SetNowScoreValue(nowScore);
    }

    float PartOf(int score) => maxScore > minScore ? Math.Clamp((score - minScore) / (float)(maxScore - minScore), 0, 1) : 0;

    /// <summary>Puts something at a part of the bar's length.</summary>
    void SetObjectPosition(SceneObject mark, float part) => mark.Rect.Position = mark.Rect.Position with { X = (part - 0.5f) * fillImage.Rect.Size.X };

    void SetNowScoreValue(int score)
    {
        fillImage.Fill = PartOf(score);
        SetObjectPosition(nowImage, Math.Clamp(fillImage.Fill, score < 1000 ? RoomForScore : RoomForThousands, BeforeNext));
        rankNextText.Object.ActiveSelf = fillImage.Fill < CoversNext;
        nowText.Text = Write(score);
    }

    Steps CountCoroutine(int from, int to, float duration)
    {
        using var sound = CommonSE.CountAloud();
        for (float elapsed = 0; elapsed < duration && !isSkip2; elapsed += Stage.Delta)
        {
            SetNowScoreValue(from + (int)((to - from) * elapsed / duration));
            yield return Wait.Frame;
        }
        SetNowScoreValue(to);
    }

    void SetPlusScore(int value)
    {
        if (plusText != null) plusText.Text = value == 0 ? "" : value.ToString("+#;-#");
    }

    Steps ShowPlusScoreCoroutine()
    {
        if (plusText is not { Text.Length: > 0 }) yield break;
        var group = plusText.Object.GetOrAdd<Group>();
        group.FadeTo("alpha", 0, 1, PlusFade);
        yield return Wait.Seconds(PlusSeconds);
        group.FadeTo("alpha", 1, 0, PlusFade);
    }

    /// <summary>The scores from which and up to which a class of a rank goes.</summary>
    public readonly record struct RankScore(int min, int max);
}
