namespace Zuvanta.Shop;

/// <summary>Base of the shrine's windows: whoever speaks steps out from behind the box and stays bright above it.</summary>
public abstract class ShrineWindow(string address = "") : SmallWindow(address)
{
    ShrineKeeper? behind;

    /// <summary>Who speaks.</summary>
    protected string figure { get; set; } = ShrineKeeper.Maiden;

    protected virtual string mood => "Smile2/Neutral";

    protected sealed override Button Build(SceneObject window)
    {
        var button = Fill(window.Find("paper")!);
        Stage.Place(new("girl") { Place = Place.Fill(), Components = { new FigureView(figure) { InitialAnimation = mood } } }, window.Find("keeper")!);
        behind = Stage.Find<ShrineKeeper>();
        behind?.StepAside(true);
        return button;
    }

    /// <summary>Fills the paper and names its close button.</summary>
    protected abstract Button Fill(SceneObject paper);

    protected override Steps PlayHide()
    {
        Return();
        return base.PlayHide();
    }

    protected override void OnDestroy()
    {
        Return();
        base.OnDestroy();
    }

    void Return()
    {
        if (behind.Exists()) behind.StepAside(false);
        behind = null;
    }
}
