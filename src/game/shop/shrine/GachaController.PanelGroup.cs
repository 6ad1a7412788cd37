using System.Numerics;

namespace Zuvanta.Shop;

public sealed partial class GachaController
{
    /// <summary>The pages, side by side on a strip.</summary>
    public sealed partial class PanelGroup
    {
        /// <summary>The group of the page that is shown, or shown first.</summary>
        public static string group_id { get; set; } = "";

        public List<Item> items { get; } = [];

        public SceneObject gameObject { get; }

        internal GachaController controller { get; }

        Row Layout => gameObject.Get<Row>()!;

        internal PanelGroup(SceneObject gameObject, GachaController controller)
        {
            (this.gameObject, this.controller) = (gameObject, controller);
            gameObject.DestroyChildren();
        }

        public Item? FindGachaItem(string gacha_id) => items.Find(page => page.item.gacha_id == gacha_id);

        /// <summary>The first page of the present group; −1 if there is none.</summary>
        public int getPageByID() => items.FindIndex(static page => page.item.group_id == group_id);

        public void Clear()
        {
            foreach (var page in items) page.gameObject?.Destroy();
            items.Clear();
        }

        /// <summary>Shows a page at once.</summary>
        public void setPage(int page)
        {
            if (items.Count == 0) return;
            group_id = items[page].item.group_id;
            gameObject.Rect.Position = getPagePos(page);
        }

        /// <summary>Slides to a page. One beyond an end of the strip is that at the other end, which comes round.</summary>
        public Steps changePage(int page)
        {
            int last = items.Count - 1, target = page < 0 ? last : page > last ? 0 : page;
            group_id = items[target].item.group_id;
            controller.setMode(MODE_MOVE);
            if (page != target)
            {
                LayOut(false);
                var (comes, way) = page < 0 ? (items[last], getPagePos(items.Count)) : (items[0], -getPagePos(items.Count));
                comes.gameObject!.Rect.Position += way;
            }
            yield return Wait.For(moveAnimAsync(gameObject, null, getPagePos(page), FADE_SECONDS));
            if (page != target)
            {
                LayOut(true);
                setPage(target);
            }
            controller.setMode(MODE_MAIN);
        }

        void LayOut(bool isOn) => (Layout.Enabled, gameObject.Get<SizeFitter>()!.Enabled) = (isOn, isOn);

        Vector2 getPagePos(int page) => items is [{ gameObject: { } first }, ..] ? new(-(Layout.Spacing + first.Rect.Width) * page, 0) : default;
    }
}
