using System.Numerics;

namespace Zuvanta.Shell;

/// <summary>Pulls a drawer out a little while it is pressed, with what is on it.</summary>
public sealed class DrawerLook : Component, IUsesAssets
{
    const string Shut = "ui/drawer", Pulled = "ui/drawer-open";
    const float Distance = 8;

    bool isPulled;

    public IEnumerable<AssetHandle> LoadAssets() => [Catalogue.Load<Sprite>(Pulled)];

    protected override void OnWake() => Get<Button>()!.StateChanged += Show;

    void Show(ButtonState state)
    {
        if (isPulled == (state == ButtonState.Pressed)) return;
        isPulled = !isPulled;
        Get<Picture>()!.Address = isPulled ? Pulled : Shut;
        foreach (var child in Object.Children) child.Rect.Position += new Vector2(0, isPulled ? -Distance : Distance);
    }
}
