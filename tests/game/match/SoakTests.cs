using System.Globalization;
using Zuvanta.Match;
using Zuvanta.Startup;

namespace Zuvanta.Tests.Match;

/// <summary>Whole matches through the real screens, over all levels, play speeds and rules.</summary>
public sealed class SoakTests
{
    /// <summary>The environment may ask for more matches than a usual test run plays.</summary>
    const string Variable = "SOAK_MATCHES";

    const int UsualMatches = 3;

    [Fact]
    public void CardsOnTheTableFollowTheEngine()
    {
        int matches = int.TryParse(Environment.GetEnvironmentVariable(Variable), NumberStyles.None, CultureInfo.InvariantCulture, out int asked) ? asked : UsualMatches;
        for (int number = 0; number < matches; number++) new SoakMatch(number).Play();
    }
}
