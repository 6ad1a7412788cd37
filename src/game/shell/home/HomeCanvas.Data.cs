namespace Zuvanta.Shell;

public sealed partial class HomeCanvas
{
    /// <summary>What the home screen has shown; a part of the player's local settings.</summary>
    public sealed class Data
    {
        public Story story = new();

        public sealed class Story
        {
            /// <summary>The last story shown at sign-in.</summary>
            public string? done_story_id;
        }
    }
}
