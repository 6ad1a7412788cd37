using System.Globalization;

namespace Zuvanta.Shop;

// Draws whose results the player hasn't seen yet.
public sealed partial class GachaController
{
    public static class History
    {
        /// <summary>Key of the number of the last draw that this game has heard of.</summary>
        const string LastDraw = "lastDraw";

        /// <summary>Who drew: the player at the shrine, or the server on the player's behalf.</summary>
        public enum Type { none, auto }

        /// <summary>Remembers results until they have been shown. The server tells again of draws whose reply may have been lost; those that were heard of are known.</summary>
        public static void add(GachaInfoJSONFormat info, IReadOnlyCollection<PostGachaSimulationResponse.Result> results, Type type)
        {
            _ = long.TryParse(Preferences.GetString(LastDraw), CultureInfo.InvariantCulture, out long known);
            ItemDataJSONFormat[] items = [.. results.Where(result => result.draw_no == 0 || result.draw_no > known).Select(ItemOf)];
            if (items.Length == 0 && results.Count > 0) return;
            var history = SettingsSaveDataManager.LoadLocalSaveData().gachaHistoryData;
            (type == Type.auto ? history.autoGachas : history.gachas).Add(new() { info = info, items = [.. items] });
            SettingsSaveDataManager.SaveLocalSaveData();
            long last = results.Select(static result => result.draw_no).DefaultIfEmpty().Max();
            if (last <= known) return;
            Preferences.Set(LastDraw, last.ToString());
            Preferences.Save();
        }

        /// <summary>Forgets the last draw, which the player has just seen.</summary>
        public static void removeCurrent()
        {
            var gachas = SettingsSaveDataManager.LoadLocalSaveData().gachaHistoryData.gachas;
            if (gachas.Count == 0) return;
            gachas.RemoveAt(gachas.Count - 1);
            SettingsSaveDataManager.SaveLocalSaveData();
        }

        /// <summary>Shows what hasn't been seen: each draw of the player, then all automatic ones together.</summary>
        public static Steps showAsync()
        {
            var history = SettingsSaveDataManager.LoadLocalSaveData().gachaHistoryData;
            foreach (var gacha in history.gachas.ToArray()) yield return Wait.For(Show(SmallWindowReceiveItemController.Type.Gacha, gacha.items));
            history.gachas.Clear();
            if (history.autoGachas.Count > 0)
                yield return Wait.For(Show(SmallWindowReceiveItemController.Type.AutoGacha,
                    [.. history.autoGachas.SelectMany(static gacha => gacha.items)]));
            history.autoGachas.Clear();
            SettingsSaveDataManager.SaveLocalSaveData();
        }

        static Steps Show(SmallWindowReceiveItemController.Type type, List<ItemDataJSONFormat> items)
        {
            var window = SmallWindowReceiveItemController.start(type, items);
            yield return window;
        }

        static ItemDataJSONFormat ItemOf(PostGachaSimulationResponse.Result result)
        {
            var item = result.item_data ?? new()
            {
                item_id = result.some_id,
                item_name = result.extra_data?.name ?? result.category,
                item_type = result.category,
                quantity = 1,
                description = result.extra_data?.description ?? result.some_id,
            };
            return item.confirm_item ?? item;
        }

        /// <summary>A part of the player's local settings.</summary>
        public sealed class Data
        {
            /// <summary>Oldest first.</summary>
            public List<Gacha> gachas = [], autoGachas = [];

            public sealed class Gacha
            {
                public GachaInfoJSONFormat info = new();
                public List<ItemDataJSONFormat> items = [];
            }
        }
    }
}
