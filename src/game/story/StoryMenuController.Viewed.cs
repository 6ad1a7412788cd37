namespace Zuvanta.Story;

// Which stories the player has seen.
public sealed partial class StoryMenuController
{
    public sealed partial class Viewed
    {
        /// <summary>A part of the player's local settings.</summary>
        public sealed class Data
        {
            /// <summary>By category and story: −1 locked, 0 new, 1 seen.</summary>
            public Dictionary<string, Dictionary<string, int>> db = [];
        }
    }
}
