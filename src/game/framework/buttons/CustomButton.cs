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
        targetGraphic.Color = faces.normal.Color;
        if (faces.normal.Image == null) faces.normal = faces.normal with { Image = targetGraphic.Sprite };
    }

    protected override void OnChangeState(State state)
    {
        if (targetGraphic != null) Show(targetGraphic, faces.Of(state, checkedStateEnable));
        foreach (var child in Object.Children) child.Get<CustomButtonChild>()?.ChangeState(state);
    }

    internal static void Show(Picture picture, ButtonFace face)
    {
        if (face.Image != null) picture.Sprite = face.Image;
        picture.Color = face.Color;
    }
}

/// <summary>The same with looks of its own for each checked state.</summary>
public sealed class CheckedButton : CustomButton
{
    protected override void OnStart()
    {
        checkedStateEnable = true;
        base.OnStart();
    }
}

/// <summary>A label or an icon on a button that follows its state.</summary>
public sealed class CustomButtonChild : Component
{
    public readonly ButtonFaces faces = new();

    public void ChangeState(CustomButtonBase.State state)
    {
        var face = faces.Of(state, isCheckedAware: false);
        if (Get<Picture>() is { } picture) CustomButton.Show(picture, face);
        if (Get<Label>() is { } label) label.Color = face.Color;
    }
}
