namespace Zuvanta.Results;

/// <summary>The bar of the rank score as an earlier battle tab had it: slower on the way up, and with a fixed highest rank.</summary>
public sealed class PointBarMod : PointViewScoreBar
{
    public const int RANK_MAX = 12;

    protected override float RiseSeconds => FallSeconds;

    /// <summary>Appears with a score.</summary>
    public Steps PlayCoroutine(int rank, int nowScore)
    {
        SetRank(rank, nowScore);
        allParent.GetOrAdd<Group>().FadeTo("alpha", 0, 1, FADE_DURATION);
        yield return Wait.Seconds(3 * FADE_DURATION);
    }

    public Steps MoveCoroutine(int rank, int nowScore, int nextScore) => MoveCoroutine(rank, nowScore, nextScore, isSkip: false);

    protected override bool CanRise(int rank) => rank < RANK_MAX;

    protected override bool CanFall(int rank) => rank > 1;
}
