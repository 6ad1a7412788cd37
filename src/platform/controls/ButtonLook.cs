using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>
/// Shows a button's state with three pictures of the kit ("name", "name-pressed", "name-disabled"),
/// and lets what lies on the button sink with it.
/// </summary>
public sealed class ButtonLook(string picture) : Component, IUsesAssets
{
    /// <summary>How far a pressed button sinks onto its lip.</summary>
    const float Sink = 7;

    const float DisabledAlpha = 0.55f;

    /// <summary>What a mouse could press lights up under it.</summary>
    const float HoverGlow = 0.25f;

    bool isSunk;

    /// <summary>Off for pictures that have no disabled variant.</summary>
    public bool HasDisabled { get; init; } = true;

    public IEnumerable<AssetHandle> LoadAssets()
    {
        yield return Catalogue.Load<Sprite>(picture);
        yield return Catalogue.Load<Sprite>(picture + "-pressed");
        if (HasDisabled) yield return Catalogue.Load<Sprite>(picture + "-disabled");
    }

    protected override void OnWake()
    {
        if (Get<Picture>() == null) Object.Add(new Picture(picture));
        Get<Button>()!.StateChanged += Show;
    }

    void Show(ButtonState state)
    {
        var face = Get<Picture>()!;
        face.Glow = state == ButtonState.Hovered ? HoverGlow : 0;
        face.Address = state switch
        {
            ButtonState.Pressed => picture + "-pressed",
            ButtonState.Disabled when HasDisabled => picture + "-disabled",
            _ => picture,
        };
        SinkContents(state == ButtonState.Pressed);
        foreach (var child in Object.Children)
            child.GetOrAdd<Group>().Alpha = state == ButtonState.Disabled ? DisabledAlpha : 1;
    }

    void SinkContents(bool sunk)
    {
        if (sunk == isSunk) return;
        isSunk = sunk;
        foreach (var child in Object.Children) child.Rect.Position += new Vector2(0, sunk ? -Sink : Sink);
    }
}
