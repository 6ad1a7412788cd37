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

            /// <summary>Whether a story is to be shown; true only once in a row.</summary>
            public static bool isNeedShow(string story_id)
            {
                var shown = SettingsSaveDataManager.LoadLocalSaveData().eventTopData.story;
                if (shown.done_story_id == story_id) return false;
                shown.done_story_id = story_id;
                SettingsSaveDataManager.SaveLocalSaveData();
                return true;
            }
        }
    }
}
