namespace Zuvanta.Shop;

// Card art is sold by series, of which one lies on the counter.
public sealed partial class ShopController
{
    public sealed partial class CategoryGroup
    {
        public sealed partial class Category
        {
            /// <summary>The series by their three digits, in the order in which the server tells of them; none but at the stall of card art.</summary>
            public Dictionary<string, Group> groups { get; } = [];

            /// <summary>The series that lies on the counter; an empty one while all do.</summary>
            public Group selects { get; internal set; } = new();

            /// <summary>Parts the rows into series. What belongs to none that the server has told of is only seen while none is chosen.</summary>
            internal void createGroups(FudaGroup[] series)
            {
                if (cid != id.card) return;
                foreach (var one in series)
                {
                    string key = one.fuda_group_id.ToString("D3");
                    var rows = items.FindAll(row => row.SeriesKey == key);
                    if (rows.Count > 0) groups[key] = new(rows, one);
                }
            }

            /// <summary>Lets the player choose a series, if there are several; the callback gets an empty one from who has chosen none.</summary>
            internal Steps selectAsync(CategoryGroup stalls, Action<Group> completed)
            {
                if (groups.Count > 1) yield return ShopWindowGroupSelect.start(cid, groups, completed);
                else stalls.changeCategory(cid, false);
            }

            /// <summary>Chooses what lies on the counter as the stall opens.</summary>
            Category updateSelects(CategoryGroup stalls)
            {
                if (cid == id.card)
                {
                    if (info.group_id is { } wanted && groups.TryGetValue(wanted, out var group)) selects = group;
                    info.group_id = null;
                    if (groups.Count > 1 && selects.items.Count == 0)
                    {
                        selects = groups.Values.First();
                        stalls.controller.Run(ChooseAtOnce(stalls));
                    }
                }
                var button = stalls.button_Select_on_tab;
                button.ActiveSelf = groups.Count > 1 && selects.items.Count > 0;
                button.Place = Place.Box(0, 0, tab.Rect.Width, tab.Rect.Height);
                button.Rect.Position = tab.Rect.Position;
                stalls.controller.Let(button.Get<Button>()!, SEType.s_select01, () => stalls.controller.Run(selectAsync(stalls, group => Change(stalls, group))));
                return this;
            }

            /// <summary>Whoever comes for one series and finds the right one in none goes back there.</summary>
            Steps ChooseAtOnce(CategoryGroup stalls)
            {
                yield return Wait.Until(() => stalls.controller.m_mode == MODE_MAIN);
                yield return Wait.For(selectAsync(stalls, group =>
                {
                    if (group.items.Count == 0 && backToPanel is { } panel) SceneMenuButtonsController.instance?.ChangePanel(panel);
                    else Change(stalls, group);
                }));
            }

            void Change(CategoryGroup stalls, Group group)
            {
                if (group.items.Count == 0) return;
                selects = group;
                stalls.list.Get<ScrollView>()!.Offset = default;
                stalls.Lay(this);
            }
        }

        /// <summary>The rows of one series.</summary>
        public sealed record Group(List<Category.Item> items, FudaGroup fuda_group)
        {
            public Group() : this([], new()) { }
        }
    }
}
