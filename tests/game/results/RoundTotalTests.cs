using System.Globalization;
using Zuvanta.Tests.Match;

namespace Zuvanta.Tests;

/// <summary>Whole matches in which a round's points must be the same wherever the player reads them.</summary>
public sealed class RoundTotalTests
{
    /// <summary>What the own player was promised when she could last take the points, and how many moves had been made then.</summary>
    (int Total, int Moves) promise;

    /// <summary>Points of each seat in the rounds shown so far.</summary>
    readonly List<int[]> rounds = [];

    /// <summary>A deal that ends the first round at once.</summary>
    const uint HandWithPairs = 1600;

    int promisesKept;

    static int FinishedRounds => GlobalStates.think.m_bw.GetCurrentRound() - 1;

    [Fact]
    public void Every_view_shows_what_the_engine_pays()
    {
        foreach (uint seed in (uint[])[5, 13, 14, HandWithPairs]) Play(seed);
        Assert.True(promisesKept > 2, $"Only {promisesKept} rounds were ended by choice.");
    }

    void Play(uint seed)
    {
        rounds.Clear();
        var match = new TableMatch(seed);
        match.PlayUntil(() =>
        {
            if (KoikoiSelect.GetInstance() is { } choice && Group.AlphaOf(choice.allParent) > 0) promise = (ReadPromise(choice), GlobalStates.think.m_bw.GetGameLength());
            if (ResultView2.GetInstance() is { activeMode: ResultView2.Mode.Main } result && rounds.Count < FinishedRounds) CheckRound(result, match);
            return PointView2.GetInstance() is { activeMode: PointView2.Mode.Main };
        });
        Assert.Equal(3, rounds.Count);
        int[] totals = [rounds.Sum(static gains => gains[0]), rounds.Sum(static gains => gains[1])];
        var end = PointView2.GetInstance()!;
        Assert.Equal(totals, end.pointValues.Select(static points => points.value));
        Assert.Equal(totals, end.pointValues.Select(static points => ReadNumber(points.text!)));
        for (int seat = 0; seat < totals.Length; seat++)
            Assert.Equal(rounds.Select(gains => gains[seat]), end.roundTallies[seat].panels.Take(rounds.Count).Select(static panel => ReadNumber(panel.GetInChildren<Label>()!)));
    }

    void CheckRound(ResultView2 result, TableMatch match)
    {
        var bw = GlobalStates.think.m_bw;
        int round = FinishedRounds;
        int[] gains = [.. Enumerable.Range(0, 2).Select(player => bw.GetScore(round, player) - bw.GetScore(round - 1, player))];
        int total = ReadNumber(result.totalPointText);
        Assert.Equal(gains.Max(), total);

        int sum = result.yakuGroup.Children.Where(static row => row.IsActive).Sum(static row => ReadNumber(row.Get<ResultYakuTableObj>()!.yakuPointText));
        int doublings = result.Over7Images.Union(result.AfterImages).Count(static seal => seal.IsActive);
        Assert.Equal(sum << doublings, total);
        if (bw.GetGameLength() == promise.Moves + 1)
        {
            Assert.Equal(promise.Total, total);
            promisesKept++;
        }
        for (int seat = 0; seat < gains.Length; seat++) Assert.Equal(bw.GetScore(round - 1, seat), match.PointsShown(seat));
        rounds.Add(gains);
    }

    /// <summary>The middle one of the three numbers under the yaku.</summary>
    static int ReadPromise(KoikoiSelect choice) => ReadNumber(choice.totalText, choice.totalText.Text.IndexOf("獲得", StringComparison.Ordinal));

    /// <summary>The first number of a text, from a place on.</summary>
    static int ReadNumber(Label label, int start = 0) =>
        int.Parse(string.Concat(label.Text[start..].SkipWhile(static letter => !char.IsAsciiDigit(letter)).TakeWhile(char.IsAsciiDigit)), CultureInfo.InvariantCulture);
}
