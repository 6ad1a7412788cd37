namespace Zuvanta.Shop;

public sealed partial class ShopController
{
    /// <summary>The stalls, the strips of cloth that lead to them, and what lies on the counter of the one that is open.</summary>
    public sealed partial class CategoryGroup
    {
        internal ShopController controller = null!;

        /// <summary>Its rows are built by <see cref="StallRow"/> when they come into sight.</summary>
        public required SceneObject list { get; init; }

        /// <summary>Those that there are, in the order in which they hang.</summary>
        public required Category[] categories { get; init; }

        /// <summary>What belongs to the open stall besides its list.</summary>
        public required StallFront front { get; init; }

        /// <summary>Lies over the strip of the card art while there are several series.</summary>
        public required SceneObject button_Select_on_tab { get; init; }

        /// <summary>The stall that is open, or will be when the screen opens.</summary>
        public static Category.id cid { get; internal set; }

        public Category? category(Category.id id) => Array.Find(categories, category => category.cid == id);

        /// <summary>Takes over what the server has told, and opens the stall that is wanted.</summary>
        internal void Fill(ShopItemsListResult reply, bool isReload)
        {
            foreach (var category in categories) category.Clear();
            bool hasStore = IAPManager.Instance.isInitialized();
            foreach (var (shop, lines) in reply.shop_item)
            {
                if (category(Category.getCategoryID(shop)) is not { } owner) continue;
                foreach (var line in lines) owner.Add(line, hasStore);
            }
            foreach (var (shop, closed) in reply.mente_info)
                if (category(Category.getCategoryID(shop)) is { } owner) owner.mente_info = closed;
            foreach (var category in categories) category.createGroups(reply.fuda_group);

            bool isCelebrating = category(Category.id.sale) is { items.Count: > 0 };
            var wanted = cid;
            if (wanted == Category.id.none) wanted = isCelebrating ? Category.id.sale : Category.id.hogyoku;
            if (wanted == Category.id.sale && !isCelebrating) wanted = Category.id.hogyoku;
            StallStrips.Hang([.. categories.Where(category => category.IsThere || category.cid == wanted)], categories);
            foreach (var category in categories) category.tab.Get<Button>()!.Bound = _ => OnTab(category);
            isReload &= wanted == cid;
            cid = Category.id.none;
            changeCategory(wanted, isReload);
        }

        /// <param name="isReload">The player is there already, so the list stays where it is.</param>
        internal void changeCategory(Category.id id, bool isReload)
        {
            if (id == cid) return;
            category(cid)?.select(this, false);
            cid = id;
            if (category(id) is not { } opened) return;
            front.Show(opened);
            if (!isReload) list.Get<ScrollView>()!.Offset = default;
            opened.select(this, true);
        }

        /// <summary>Lists what the open stall has.</summary>
        internal void Lay(Category opened)
        {
            front.ShowPurse(opened);
            GoodsBoard.Fill(front.Boards, opened);
            list.Get<RowList>()!.Count = opened.Listed.Count;
        }

        /// <summary>The price tag of what has been bought swings once.</summary>
        internal void Swing(ShopItemJSONFormat line)
        {
            foreach (var row in list.GetAllInChildren<StallRow>())
                if (row.IsOn && row.item?.item is { } shown && (shown.shop_id, shown.id) == (line.shop_id, line.id)) row.Swing();
        }

        /// <summary>Nothing is kept of a stall that the player has left.</summary>
        internal void Clear()
        {
            foreach (var category in categories)
            {
                category.select(this, false);
                category.Clear();
            }
            list.Get<RowList>()!.Count = 0;
            front.Leave();
        }

        /// <summary>A row has come into sight.</summary>
        internal void FillRow(SceneObject row, int index)
        {
            if (category(cid) is { } opened && index < opened.Listed.Count) row.Get<StallRow>()!.Show(controller, opened.Listed[index]);
        }

        /// <summary>Keeps what is told of the time that is left up to date.</summary>
        internal Steps updateViewAsync()
        {
            while (true)
            {
                yield return Wait.Seconds(1);
                foreach (var row in list.GetAllInChildren<StallRow>())
                    if (row.IsOn) row.updateView();
            }
        }

        /// <summary>Asks at once whether a girl is to be supported, if she can be.</summary>
        internal Steps onClickSupporterAsync(string char_id)
        {
            yield return Wait.Until(() => controller.m_mode == MODE_MAIN);
            if (category(Category.id.supporter) is not { } supporters) yield break;
            int index = supporters.items.FindIndex(row => row.item.iap_item?.char_id == char_id);
            if (index < 0) yield break;
            changeCategory(Category.id.supporter, false);
            list.Get<ScrollView>()!.VerticalPosition = supporters.items.Count > 1 ? 1 - (float)index / (supporters.items.Count - 1) : 1;
            yield return Wait.Until(static () => !Client.helpPanelOpen);
            if (supporters.items[index] is { type: Category.type.join, item.enable: true } girl) girl.Buy(controller);
        }

        void OnTab(Category chosen)
        {
            if (controller.m_mode != MODE_MAIN) return;
            CommonSE.PlaySE(SEType.s_select01);
            if (chosen.cid != Category.id.card)
            {
                changeCategory(chosen.cid, false);
                return;
            }
            controller.Run(chosen.selectAsync(this, group =>
            {
                if (group.items.Count == 0) return;
                chosen.selects = group;
                changeCategory(chosen.cid, false);
            }));
        }
    }
}
