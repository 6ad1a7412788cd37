namespace Zuvanta.Story;

public sealed partial class StoryMenuController
{
    public sealed partial class CategoryGroup
    {
        /// <summary>One tab with its stories. Those of girls and events are listed group by group.</summary>
        public sealed class Category(Category.id cid, SceneObject tab)
        {
            public id cid { get; } = cid;

            public SceneObject tab { get; } = tab;

            public List<Item> items { get; } = [];

            /// <summary>By the beginning of the stories' ids, in the order in which they came; none for the main story.</summary>
            public Dictionary<string, Group> groups { get; } = [];

            /// <summary>The group that is listed.</summary>
            public Group selects { get; internal set; } = new();

            /// <summary>How many new stories haven't been in sight yet.</summary>
            public int actionCnt { get; private set; }

            public List<Item> Listed => selects.items.Count > 0 ? selects.items : items;

            internal void Clear()
            {
                items.Clear();
                groups.Clear();
                selects = new();
                actionCnt = 0;
            }

            internal void Add(GetStoryInfoResponse.StoryData story)
            {
                var record = new Item(story) { is_new = viewed.isStoryNew(story, false) };
                items.Add(record);
                if (record.is_new) actionCnt++;
                if (cid == id.main) return;
                string group = Info.getGroupID(story.story_id);
                if (!groups.TryGetValue(group, out var found)) groups[group] = found = new();
                found.items.Add(record);
            }

            internal void ChooseGroup(string? wanted)
            {
                if (wanted != null && groups.TryGetValue(wanted, out var group)) selects = group;
                else if (groups.Count > 1 && selects.items.Count == 0) selects = groups.Values.First();
            }

            /// <summary>The player sees a story for the first time; true if it was the last new one here.</summary>
            internal bool See(Item record)
            {
                record.isShown = true;
                record.is_new = viewed.isStoryNew(record.item, true);
                if (!record.is_new) return false;
                actionCnt--;
                ShowNews();
                return actionCnt == 0 || selects.actionCnt == 0;
            }

            internal void ShowNews() => tab.Find("icon_action")!.ActiveSelf = actionCnt > 0;

            /// <summary>What has been seen isn't new the next time.</summary>
            internal void Leave()
            {
                foreach (var record in items)
                    if (record.isShown) record.is_new = false;
            }

            public enum id { none, main, sorrin, Event }
        }

        /// <summary>The stories of one girl or one event.</summary>
        public sealed class Group
        {
            public List<Item> items { get; } = [];

            public int actionCnt => items.Count(static record => record.is_new && !record.isShown);
        }

        /// <summary>A story of the list.</summary>
        public sealed class Item(GetStoryInfoResponse.StoryData item)
        {
            public GetStoryInfoResponse.StoryData item { get; } = item;

            public bool is_new { get; internal set; }

            /// <summary>Its row has been in sight.</summary>
            internal bool isShown;
        }
    }
}
