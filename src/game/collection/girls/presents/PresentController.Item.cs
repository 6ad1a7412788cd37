namespace Zuvanta.Collection;

public partial class PresentController
{
    public partial class PresentArea
    {
        /// <summary>
        /// A present that can be given: one for each tap, many while it is held. Gifts count at once for the eye; the server hears of
        /// them together.
        /// </summary>
        public partial class Item(SceneObject? gatyaIcon, OutGameAPIDataManager.JSONItem item, PresentController controller)
        {
            protected SceneObject? gatyaIcon { get; set; } = gatyaIcon;

            /// <summary>As the server last confirmed it.</summary>
            protected OutGameAPIDataManager.JSONItem item { get; } = item;

            protected PresentController controller { get; } = controller;

            /// <summary>How many are left, gifts on their way taken off.</summary>
            public int quantity { get; protected set; }

            public bool is_new { get; private set; }

            /// <summary>The experience that one is worth.</summary>
            public int plusValue { get; private set; }

            LevelArea levelArea => controller.m_levelArea;

            /// <summary>Gifts that the server hasn't confirmed.</summary>
            int Batch => item.quantity - quantity;

            public virtual Steps createAsync()
            {
                initData();
                updateView();
                plusValue = item.param ?? 0;
                var value = gatyaIcon!.Find("present_plusValueTMP")!;
                value.Get<Label>()!.Text = $"<sprite=0>+{plusValue}";
                value.ActiveSelf = true;
                Bind(gatyaIcon.Add(new LongPressButton()));
                yield return Wait.For(fadeAnimAsync(gatyaIcon, -1, 1, FADE_SECONDS));
            }

            public virtual void initData()
            {
                quantity = item.quantity;
                is_new = item.is_new ?? false;
            }

            public virtual void updateView()
            {
                if (gatyaIcon is not { IsDestroyed: false } icon) return;
                icon.Find("Disabled")!.ActiveSelf = quantity == 0;
                icon.Find<Label>("numTMP")!.Text = quantity.ToString("N0");
                icon.Find("main_iconDecoration_new")!.ActiveSelf = is_new;
            }

            /// <summary>Takes over what the server has confirmed.</summary>
            public void applyData(int quantity, bool is_new)
            {
                this.quantity = item.quantity = quantity;
                item.is_new = this.is_new = is_new;
            }
        }
    }
}
