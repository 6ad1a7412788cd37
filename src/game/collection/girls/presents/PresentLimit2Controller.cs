using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>The breakthrough that costs certain presents: what there is of them, what is needed, and one button that does it.</summary>
public sealed class PresentLimit2Controller : PresentController
{
    /// <summary>The first two presents stand for each other, so that their number is shown and checked together.</summary>
    const int Pooled = 2;

    const int Slots = 3;

    static readonly SKColor black = new(51, 51, 51), red = new(204, 20, 36);

    /// <summary>Places for what the player has, behind a caption.</summary>
    public required SceneObject haveArea { get; init; }

    /// <summary>The three places of the price.</summary>
    public required SceneObject presentArea { get; init; }

    public required SceneObject button_limitBreak { get; init; }

    public PresentLimit2Controller() => isLimit = isLimit2 = true;

    public override Steps createAsync()
    {
        ShowLevel();
        JSONItem[] costs = [.. (_info.res?.cost_present ?? []).Take(Slots)];
        var price = CreatePrice(costs);
        List<Routine> builds = [.. costs.Take(Pooled).Select((cost, i) => Run(ShowOwned(i + 1, cost))), .. price.Select(slot => Run(slot.createAsync()))];
        var button = button_limitBreak.Get<Button>()!;
        Let(button, null, () =>
        {
            if (price.FirstOrDefault(static slot => slot.isEnabled()) is { } first) Run(Pay(first));
        });
        button.Interactable = price.Count > 0 && price.TrueForAll(static slot => slot.isEnabled());
        foreach (var build in builds) yield return build;
    }

    /// <summary>The first two places count as one: the first is hidden, the second wants what the first present costs.</summary>
    List<Slot> CreatePrice(JSONItem[] costs)
    {
        var places = presentArea.Children;
        int NeedOf(int cost) => cost < costs.Length ? costs[cost].extra_id ?? 0 : 0;
        int[] consumes = [0, NeedOf(0), NeedOf(Pooled)];
        List<Slot> slots = [];
        for (int i = 0; i < places.Count; i++)
        {
            while (places[i].Children.Count > 1 && places[i].Children[^1].Name == "GatyaIcon") places[i].Children[^1].Destroy();
            places[i].ActiveSelf = i < costs.Length && consumes[i] > 0;
            if (i < costs.Length) slots.Add(new(places[i], costs[i], consumes[i], this));
        }
        foreach (var slot in slots) slot.initData();
        if (slots.Count >= Pooled) slots[0].MoveTo(slots[1]);
        return slots;
    }

    Steps ShowOwned(int place, JSONItem cost)
    {
        var parent = haveArea.Children[place];
        parent.DestroyChildren();
        var owned = FindItem(cost.item_id);
        yield return Wait.For(ShopController.loadGatyaIconAsync(this, parent, owned, icon =>
        {
            if (icon == null) return;
            icon.Find("Disabled")!.ActiveSelf = owned.quantity == 0;
            icon.Find<Label>("numTMP")!.Text = owned.quantity.ToString("N0");
            FadeIn(icon);
        }));
    }

    static void FadeIn(SceneObject icon) => icon.GetOrAdd<Group>().FadeTo("fade", 0, 1, FADE_SECONDS);

    Steps Pay(Slot slot)
    {
        setMode(MODE_CONSUME);
        yield return Wait.For(slot.connectCharPresentLimitbreakAsync());
    }

    /// <summary>One present of the price.</summary>
    sealed class Slot(SceneObject parent, JSONItem item, int consume, PresentLimit2Controller screen) : PresentArea.Item(null, item, screen)
    {
        readonly int need = item.extra_id ?? 0;

        public override Steps createAsync()
        {
            yield return Wait.For(ShopController.loadGatyaIconAsync(screen, parent, item, icon =>
            {
                gatyaIcon = icon;
                if (icon == null) return;
                icon.Place = Place.Fill(50, 6, 50, 44);
                icon.Find("numTMP")!.ActiveSelf = false;
                icon.Find<Fill>("Disabled")!.Color = Palette.White.WithAlpha(165);
                updateView();
                FadeIn(icon);
            }));
        }

        public override void updateView()
        {
            if (gatyaIcon is not { IsDestroyed: false } icon) return;
            icon.Find("Disabled")!.ActiveSelf = !isEnabled();
            var value = parent.Find<Label>("numberArea/valueTMP")!;
            value.Text = (isEnabled() ? consume : quantity).ToString("N0");
            value.Color = isEnabled() ? black : red;
            parent.Find<Label>("numberArea/needTMP")!.Text = need.ToString("N0");
        }

        public bool isEnabled() => quantity >= consume;

        /// <summary>Adds the number of this present to that of another.</summary>
        public void MoveTo(Slot other) => (other.quantity, quantity) = (other.quantity + quantity, 0);
    }
}
