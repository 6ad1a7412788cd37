namespace Zuvanta.Framework;

/// <summary>Shows its sign as long as a page goes on below what is seen of it.</summary>
public sealed class MoreBelow : Component
{
    /// <summary>Less than this is only an empty margin.</summary>
    const float LeastRest = 40;

    public required ScrollView page { get; init; }
    public required SceneObject sign { get; init; }

    /// <summary>Puts the sign into the lower right corner of a page.</summary>
    public static void Watch(SceneObject page)
    {
        var sign = Kit.Icon("more", "ui/button-round", Place.Anchored(1, 0, 52, 55, -22, 34));
        sign.Children.Add(Kit.Icon("icon", "ui/sign-down", Place.Centre(30, 30, 0, 2)));
        page.Children.Add(sign);
        page.Add(new MoreBelow { page = page.Get<ScrollView>()!, sign = sign });
    }

    protected override void OnFrame() => sign.ActiveSelf = page.Room.Y - page.Offset.Y > LeastRest;
}
