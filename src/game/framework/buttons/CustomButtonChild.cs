namespace Zuvanta.Framework;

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
