namespace Zuvanta.Framework;

/// <summary>A button that shows its state by colour and picture.</summary>
public class CustomButton : CustomButtonBase
{
    public readonly ButtonFaces faces = new();

    /// <summary>What changes its look; the picture on the own object unless another is given.</summary>
    public Picture? targetGraphic;

    protected override void OnWake()
    {
        base.OnWake();
        targetGraphic ??= Get<Picture>();
        if (targetGraphic == null) return;
        targetGraphic.Color = faces.normalColor;
        faces.normalImage ??= targetGraphic.Sprite;
    }

    protected override void OnChangeState(State state)
    {
        if (targetGraphic != null) faces.Show(targetGraphic, state, checkedStateEnable);
        foreach (var child in Object.Children) child.Get<CustomButtonChild>()?.ChangeState(state);
    }
}
