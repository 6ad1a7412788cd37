namespace Zuvanta.Shop;

/// <summary>In which the store asks whether to pay. It lies over everything of the game but message boxes.</summary>
public sealed class PaymentWindow() : SmallWindow("Store/payment")
{
    StoreProduct product = null!;
    string? term;
    bool canPutOff;

    /// <summary>Whatever closes the window without a button is a no.</summary>
    public Answer Choice { get; private set; }

    /// <param name="term">For how long it can be used, if not for ever.</param>
    /// <param name="canPutOff">The player may pay later.</param>
    public static PaymentWindow start(StoreProduct product, string? term, bool canPutOff)
    {
        var layer = Stage.Place(new SceneObject("store") { Place = Place.Fill(), Components = { new Canvas(Layer.MessageBox - 1) { IsModal = true } } });
        var window = start<PaymentWindow>(layer);
        (window.product, window.term, window.canPutOff) = (product, term, canPutOff);
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        window.Find<Label>("name")!.Text = product.Name;
        Catalogue.LoadNow<Template>("GatyaIcon/GatyaIcon_" + product.Icon).Result?.Place(window.Find("ground/icon")!);
        if (term != null) window.Find<Label>("caption")!.Text = term;
        window.Find<Label>("price")!.Text = product.PriceText;
        window.Find("later")!.ActiveSelf = window.Find("note")!.ActiveSelf = canPutOff;
        if (!canPutOff && window.Find("cancel") is { } cancel) cancel.Rect.Position = cancel.Rect.Position with { X = 0 };
        LetChoose(window.Find<Button>("pay"), SEType.s_ok01, () => Choice = Answer.Pay);
        LetChoose(window.Find<Button>("later"), SEType.s_ok01, () => Choice = Answer.PutOff);
        return window.Find<Button>("cancel")!;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Object.Parent is { } layer && layer.Exists()) layer.Destroy();
    }

    public enum Answer { Cancel, Pay, PutOff }
}
