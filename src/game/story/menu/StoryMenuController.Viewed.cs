using StoryData = Zuvanta.Api.OutGameAPIDataManager.GetStoryInfoResponse.StoryData;

namespace Zuvanta.Story;

// Which stories the player has seen.
public sealed partial class StoryMenuController
{
    public static readonly Viewed viewed = new();

    /// <summary>Remembers on this machine which stories are new to the player, and answers all badges that tell of new ones.</summary>
    public sealed class Viewed
    {
        const int Locked = -1, New = 0, Seen = 1;
        const string GirlPrefix = "612", GirlCategory = "2";

        int dirtyCnt;

        static Dictionary<string, Dictionary<string, int>> Db => SettingsSaveDataManager.LoadLocalSaveData().storyViewedData.db;

        static OutGameAPIDataManager.UserDataJSONFormatChild? UserData => OutGameAPIDataManager.instance?.userDataFromServer?.user_data;

        /// <summary>The girl of a story; none if it isn't a girl's own.</summary>
        public static string? getCharID(string story_id) =>
            story_id.StartsWith(GirlPrefix, StringComparison.Ordinal) && story_id.Length >= 6 ? story_id.Substring(GirlPrefix.Length, 3) : null;

        public static bool isHomeNew() => UserData is { home_story_cnt: > 0 } || Db.Count == 0 || Db.Values.Any(static stories => stories.ContainsValue(New));

        public static bool isSorrinNew(string char_id)
        {
            // Nothing is known here before the list of stories has been opened.
            if (UserData?.char_story_cnt.GetValueOrDefault(char_id) >= 1 || Db.Count == 0) return true;
            return Db.TryGetValue(GirlCategory, out var stories) && stories.Any(story => story.Value == New && getCharID(story.Key) == char_id);
        }

        /// <summary>Takes note of a story as the server tells of it.</summary>
        public void addStory(StoryData item)
        {
            int told = item.status == 0 ? Locked : item.clear_at != null ? Seen : New;
            string category = CategoryOf(item);
            if (!Db.TryGetValue(category, out var stories)) Db[category] = stories = [];
            if (!stories.TryGetValue(item.story_id, out int known)) Set(stories, item.story_id, told);
            else if (known != Seen && known != told) Set(stories, item.story_id, told);
        }

        /// <param name="update">The player sees it now, so it won't be new any more.</param>
        public bool isStoryNew(StoryData item, bool update)
        {
            if (!Db.TryGetValue(CategoryOf(item), out var stories) || !stories.TryGetValue(item.story_id, out int state)) return true;
            if (state != New) return false;
            if (update) Set(stories, item.story_id, Seen);
            return true;
        }

        /// <summary>Forgets new stories that are gone. A reply of a single category doesn't tell of the others.</summary>
        public void gc(Dictionary<string, Dictionary<string, StoryData>> info)
        {
            if (info.Count < 2) return;
            foreach (var (category, stories) in Db)
                foreach (string story in stories.Keys.ToArray())
                {
                    if (stories[story] != New || info.GetValueOrDefault(category)?.ContainsKey(story) == true) continue;
                    stories.Remove(story);
                    dirtyCnt++;
                }
        }

        /// <summary>Renews the badges if something has changed.</summary>
        public void onNotify()
        {
            if (dirtyCnt == 0 || SceneMenuButtonsController.instance is not { } navigator) return;
            navigator.UpdateTamsuActionButtons();
            navigator.UpdateCharacterSelectorActionButton();
            navigator.UpdateHomeActionButtons();
            navigator.UpdateBottomActionButtons();
        }

        /// <summary>Saves if something has changed.</summary>
        public void flush()
        {
            if (dirtyCnt == 0) return;
            dirtyCnt = 0;
            SettingsSaveDataManager.SaveLocalSaveData();
        }

        static string CategoryOf(StoryData item) => item.category.ToString();

        void Set(Dictionary<string, int> stories, string story, int state)
        {
            stories[story] = state;
            dirtyCnt++;
        }

        /// <summary>A part of the player's local settings.</summary>
        public sealed class Data
        {
            /// <summary>By category and story: −1 locked, 0 new, 1 seen.</summary>
            public Dictionary<string, Dictionary<string, int>> db = [];
        }
    }
}
