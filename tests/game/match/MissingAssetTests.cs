namespace Zuvanta.Tests.Match;

/// <summary>Takes pictures, figures and sounds away from a match: all that it loads, shared out among a few matches.</summary>
public sealed class MissingAssetTests : IDisposable
{
    /// <summary>In seconds of stage time.</summary>
    const float LongestMatch = 600;

    public void Dispose()
    {
        Catalogue.IsMissing = null;
        Catalogue.Open();
    }

    [Fact]
    public void A_match_ends_whatever_is_missing()
    {
        var loaded = new HashSet<string>();
        Play(address =>
        {
            loaded.Add(address);
            return false;
        });
        Assert.True(loaded.Count > 200);

        string[] addresses = [.. loaded.Order()];
        int matches = Math.Min(addresses.Length, SoakTests.CountMatches(usual: 4));
        for (int number = 0; number < matches; number++)
        {
            var missing = addresses.Where((_, i) => i % matches == number).ToHashSet();
            Play(missing.Contains);
        }
        Play(loaded.Contains);
    }

    static void Play(Predicate<string> isMissing)
    {
        // What has been loaded before would be shared.
        Catalogue.Open();
        Catalogue.IsMissing = isMissing;
        var match = new TableMatch(seed: 5, choose: static rules => rules.roundMode = RuleSettingKoikoi.RoundMode.Month1);
        double start = Stage.Time;
        match.PlayUntil(() =>
        {
            Assert.True(Stage.Time < start + LongestMatch, "The match doesn't get anywhere.");
            return PointView2.GetInstance() is { activeMode: PointView2.Mode.Main };
        });
    }
}
