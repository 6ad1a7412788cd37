namespace Zuvanta.Collection;

public partial class PresentController
{
    /// <summary>A row of presents.</summary>
    public sealed partial class PresentArea
    {
        readonly SceneObject presentArea;
        readonly PresentController controller;
        readonly List<Item?> items = [];

        /// <summary>What the new pictures replace: empty places at first, later the pictures from before.</summary>
        readonly SceneObject[] defGatyaIcons;
        int itemCnt;

        public PresentArea(SceneObject presentArea, PresentController controller)
        {
            (this.presentArea, this.controller) = (presentArea, controller);
            defGatyaIcons = [.. presentArea.Children];
            foreach (var icon in defGatyaIcons)
            {
                icon.GetOrAdd<Group>().Alpha = 0;
                icon.Get<LongPressButton>()?.Destroy();
            }
        }

        /// <summary>The character of an outfit: the digits behind the first.</summary>
        public static string getCharID(string variation_id) => variation_id.Substring(1, 3);

        /// <summary>Puts the next present into the row. Its place stays empty if there is no picture of it.</summary>
        public Steps addItemAsync(OutGameAPIDataManager.JSONItem item)
        {
            int idx = itemCnt++;
            Template? template = null;
            yield return Wait.For(controller.loadAssetAsync<Template>("GatyaIcon/GatyaIcon_" + item.item_id, loaded => template = loaded));
            if (template == null) yield break;
            var icon = addGatyaIcon(template);
            if (idx < defGatyaIcons.Length)
            {
                icon.SiblingIndex = defGatyaIcons[idx].SiblingIndex;
                defGatyaIcons[idx].Destroy();
            }
            var present = new Item(icon, item, controller);
            setItem(idx, present);
            controller.Run(present.createAsync());
        }

        SceneObject addGatyaIcon(Template template)
        {
            var icon = GiftTiles.Dress(template.Build());
            icon.GetOrAdd<Group>().Alpha = controller.isReload ? 1 : 0;
            return Stage.Place(icon, presentArea);
        }

        void setItem(int idx, Item item)
        {
            while (items.Count <= idx) items.Add(null);
            items[idx] = item;
        }
    }
}
