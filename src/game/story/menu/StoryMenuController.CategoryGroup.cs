namespace Zuvanta.Story;

public sealed partial class StoryMenuController
{
    /// <summary>The tabs over the list, and what the list shows below them.</summary>
    public sealed partial class CategoryGroup
    {
        internal StoryMenuController controller = null!;

        /// <summary>Its rows are built by <see cref="StoryRow"/> when they come into sight.</summary>
        public required SceneObject list { get; init; }

        /// <summary>By <see cref="Category.id"/>; there is none for the first.</summary>
        public required Category[] categories { get; init; }

        /// <summary>Leads to another girl or event.</summary>
        public required SceneObject Storymenu_button_Select { get; init; }

        /// <summary>Shows whose stories are listed.</summary>
        public required StoryHead head { get; init; }

        /// <summary>The category that is shown, or will be when the screen opens.</summary>
        public static Category.id cid { get; private set; } = Category.id.main;

        public Category? category(Category.id id) => Array.Find(categories, category => category.cid == id);

        internal static void Forget() => cid = Category.id.main;

        /// <summary>Takes over what the server has told, and shows the category that is wanted.</summary>
        internal void Fill(GetStoryInfoResponse reply)
        {
            viewed.gc(reply.info);
            foreach (var category in categories) category.Clear();
            foreach (var (key, stories) in reply.info)
            {
                if (!Enum.TryParse<Category.id>(key, out var id) || category(id) is not { } owner) continue;
                foreach (var story in stories.Values)
                {
                    viewed.addStory(story);
                    if (info.char_id == null || Viewed.getCharID(story.story_id) == info.char_id) owner.Add(story);
                }
            }
            viewed.onNotify();
            foreach (var category in categories)
            {
                category.tab.ActiveSelf = category.items.Count > 0 || category.cid == cid;
                category.ShowNews();
                category.tab.Get<Toggle>()!.Bound = _ => OnTab(category);
            }
            Storymenu_button_Select.Get<Button>()!.Bound = _ => OnSelect();
            Show();
        }

        internal void changeCategory(Category.id id)
        {
            if (id == cid) return;
            category(cid)?.Leave();
            cid = id;
            if (list.IsActive && controller.m_mode == MODE_MAIN) Show();
        }

        /// <summary>Shows the present category from its top.</summary>
        void Show()
        {
            foreach (var other in categories) other.tab.Get<Toggle>()!.IsSwitchedOn = other.cid == cid;
            if (category(cid) is not { } shown) return;
            shown.ChooseGroup(info.group_id);
            info.group_id = null;
            Storymenu_button_Select.ActiveSelf = shown.groups.Count > 1;
            var rows = shown.Listed;
            head.Show(cid, rows.FirstOrDefault()?.item);
            var view = list.Get<ScrollView>()!;
            view.Offset = default;
            list.Get<RowList>()!.Count = rows.Count;
        }

        /// <summary>A row has come into sight.</summary>
        internal void FillRow(SceneObject row, int index)
        {
            if (category(cid) is not { } shown || index >= shown.Listed.Count) return;
            var record = shown.Listed[index];
            if (!record.isShown && shown.See(record)) TellNews();
            StoryRow.Fill(controller, row, record, () => controller.StartStory(cid, record.item));
        }

        void OnTab(Category chosen)
        {
            // A press switches the tab by itself, but it is the list that decides.
            foreach (var other in categories) other.tab.Get<Toggle>()!.IsSwitchedOn = other.cid == cid;
            if (controller.m_mode != MODE_MAIN || chosen.cid == cid && chosen.groups.Count < 2) return;
            CommonSE.PlaySE(SEType.s_select01);
            if (chosen.groups.Count < 2) changeCategory(chosen.cid);
            else SelectGroup(chosen);
        }

        void OnSelect()
        {
            if (controller.m_mode != MODE_MAIN || category(cid) is not { } shown) return;
            CommonSE.PlaySE(SEType.s_select01);
            SelectGroup(shown);
        }

        void SelectGroup(Category chosen) => StoryMenuWindowSelect.start(chosen.cid, chosen.groups, group =>
        {
            // Whoever closes the window without a choice stays where she was.
            if (group.items.Count == 0) return;
            category(cid)?.Leave();
            chosen.selects = group;
            cid = chosen.cid;
            Show();
        });

        /// <summary>Nothing new is left in a category, so the badges elsewhere may go out.</summary>
        void TellNews()
        {
            CUtil.applyUserHomeStoryCnt(categories.Sum(static category => category.actionCnt));
            if (cid != Category.id.sorrin) return;
            var news = new Dictionary<string, int>();
            foreach (var record in category(cid)!.items)
                if (Viewed.getCharID(record.item.story_id) is { } girl) news[girl] = news.GetValueOrDefault(girl) + (record.is_new && !record.isShown ? 1 : 0);
            CUtil.applyUserCharStoryCnt(news);
        }
    }
}
