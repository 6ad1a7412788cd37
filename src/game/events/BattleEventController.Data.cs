namespace Zuvanta.Events;

public sealed partial class BattleEventController
{
    /// <summary>What the event screen has shown; a part of the player's local settings.</summary>
    public sealed class Data
    {
        public Story story = new();

        public sealed class Story
        {
            /// <summary>The last story shown.</summary>
            public string? done_story_id;
        }
    }
}
