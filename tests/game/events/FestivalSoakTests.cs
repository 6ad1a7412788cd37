using Zuvanta.Tests.Match;

namespace Zuvanta.Tests;

/// <summary>Matches of all festivals, which change over while the player is there.</summary>
public sealed class FestivalSoakTests : FestivalStage
{
    [Fact]
    public void Festivals_take_turns_for_ever()
    {
        int matches = SoakTests.CountMatches(usual: 2);
        Visit();
        for (int number = 0; number < matches; number++)
        {
            var (id, story) = Festivals[number % Festivals.Length];
            if (number < Festivals.Length) Read(story);
            else Await(() => IsOpen && Festival.event_id == id);
            Play();
            PassWeek();
        }
    }
}
