namespace Zuvanta.Framework;

/// <summary>A label or an icon on a button that follows its state.</summary>
public sealed class CustomButtonChild : Component
{
    public readonly ButtonFaces faces = new();

    public void ChangeState(CustomButtonBase.State state)
    {
        if (Get<Picture>() is { } picture) faces.Show(picture, state, isCheckedAware: false);
        if (Get<Label>() is { } label) label.Color = faces.Of(state, isCheckedAware: false).Color;
    }
}
