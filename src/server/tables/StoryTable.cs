namespace Zuvanta.Server.Tables;

/// <summary>When stories open, and what reading one for the first time brings.</summary>
/// <param name="Main">By the matches that a player has ever played.</param>
/// <param name="Girls">By a girl's level; "{girl}" in an id stands for her number.</param>
/// <param name="Events">By the matches that a player has ever played in an event.</param>
sealed record StoryTable(StoryTable.MatchStory[] Main, StoryTable.GirlStory[] Girls, StoryTable.EventStory[] Events, StoryTable.Gifts Rewards)
{
    public sealed record MatchStory(string Id, int Matches);

    public sealed record GirlStory(string Id, int Level)
    {
        public string Of(string girl) => Id.Replace("{girl}", girl, StringComparison.Ordinal);
    }

    public sealed record EventStory(string Id, string Event, int Matches);

    public sealed record Gifts(Gift Main, Gift Girls, Gift Events);
}
