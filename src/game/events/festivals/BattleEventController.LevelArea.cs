using System.Globalization;
using BattleSelectPanel = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem.EventMode2Data.BattleSelectPanel;

namespace Zuvanta.Events;

public sealed partial class BattleEventController
{
    /// <summary>The opponents of a raid, of whom one is chosen. The choice is remembered on this machine.</summary>
    public sealed class LevelArea
    {
        const int LastLevel = 3;

        static string prefs_key_index = "";
        static int _index;

        public List<Item> items { get; } = [];

        /// <summary>None if there is nobody to choose.</summary>
        public Item? selected { get; private set; }

        /// <summary>Show the free matches that are left, or the price.</summary>
        public required SceneObject leftArea { get; init; }

        /// <inheritdoc cref="leftArea"/>
        public required SceneObject costArea { get; init; }

        /// <summary>Number of the chosen opponent. Each festival has a choice of its own.</summary>
        public static int index
        {
            get
            {
                int.TryParse(item?.event_id, CultureInfo.InvariantCulture, out int number);
                string key = $"qrv.event{number:D4}.level.index";
                if (key != prefs_key_index) (prefs_key_index, _index) = (key, Math.Clamp(Preferences.GetInt(key) ?? 0, 0, LastLevel));
                return _index;
            }
            private set
            {
                if (value == index) return;
                _index = value;
                Preferences.Set(prefs_key_index, value);
                Preferences.Save();
            }
        }

        public void select(int number)
        {
            if (items.Count > 0) select(items[Math.Min(number, items.Count - 1)]);
        }

        public void select(Item chosen)
        {
            if (chosen == selected) return;
            selected?.Show(false);
            selected = chosen;
            index = items.IndexOf(chosen);
            chosen.Show(true);
        }

        /// <summary>Says how many matches against the last opponent are free, or what one costs.</summary>
        public void updateView()
        {
            if (item?.event_mode_2_data is not { } data) return;
            leftArea.ActiveSelf = data.remain_battle_count > 0;
            // Nobody should read a price where there is none.
            costArea.ActiveSelf = data.remain_battle_count <= 0 && data.cost_value > 0;
            leftArea.Find<Label>("num")!.Text = $"あと{data.remain_battle_count}回";
            costArea.Find<Label>("num")!.Text = $"{(data.cost_type == Price.PaidGems ? "有償" : "")}{data.cost_value:N0}";
        }

        /// <summary>An opponent with the button that chooses her.</summary>
        public sealed class Item(Button btn, BattleSelectPanel panel)
        {
            public Button btn { get; } = btn;

            public BattleSelectPanel panel { get; } = panel;

            internal void Show(bool isChosen)
            {
                btn.Interactable = !isChosen;
                btn.Get<Picture>()!.Address = isChosen ? "ui/gift-tile-held" : "ui/gift-tile";
            }
        }
    }
}
