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

            /// <summary>Tells whether a story is still to be shown, and remembers it as shown then.</summary>
            public bool isNeedShow(string story_id)
            {
                if (story_id == done_story_id) return false;
                done_story_id = story_id;
                SettingsSaveDataManager.SaveLocalSaveData();
                return true;
            }
        }
    }
}
