namespace Zuvanta.Shop;

/// <summary>Who stands behind the box: the maiden who serves the shrine, or a girl in the outfit that one may wish for.</summary>
public sealed class ShrineKeeper : Component
{
    public const string Maiden = "maiden-shrine";

    /// <summary>Holds whoever is there.</summary>
    public required SceneObject girls { get; init; }

    /// <summary>The slip with an outfit's name.</summary>
    public required SceneObject outfit { get; init; }

    /// <summary>Pictures of girls who may come.</summary>
    public required SceneObject hung { get; init; }

    string figure = "";

    /// <param name="wish">The outfit to be shown; none for the maiden.</param>
    /// <param name="isStranger">The player hasn't met her yet: her own name stands on the slip.</param>
    public void Welcome(Variation? wish, bool isStranger = false)
    {
        hung.ActiveSelf = wish == null;
        outfit.ActiveSelf = wish != null;
        if (wish != null)
        {
            outfit.Find<Label>("text")!.Text = Kit.Upright(isStranger ? wish.Character.Name : wish.Name);
            var stars = outfit.Find<Picture>("stars")!;
            stars.Address = $"Gatya/Image/Gatya_Cutin/Gatya_Star[Gatya_Star_{wish.Stars}]";
            // The picture has room for five.
            stars.Rect.Position = stars.Rect.Position with { X = (outfit.Rect.Width + stars.Rect.Width * (1 - wish.Stars / 5f)) / 2 };
        }
        string next = wish?.Figure ?? Maiden;
        if (next == figure) return;
        figure = next;
        foreach (var earlier in girls.Children.ToArray()) Run(Leave(earlier));
        var girl = Stage.Place(ShrinePage.Girl(next), girls);
        girl.GetOrAdd<Group>().Alpha = 0;
        Run(ControllerBase.fadeAnimAsync(girl, 0, 1, ControllerBase.FADE_SECONDS));
    }

    /// <summary>Hangs up some of the outfits that the player hasn't got.</summary>
    public void Hang(IEnumerable<Variation> outfits)
    {
        hung.DestroyChildren();
        foreach (var tile in ShrinePage.Hung([.. outfits])) Stage.Place(tile, hung);
    }

    /// <summary>While she speaks in a window, nobody stands behind the box.</summary>
    public void StepAside(bool isAside) => Run(ControllerBase.fadeAnimAsync(girls, -1, isAside ? 0 : 1, WindowMoves.Seconds));

    static Steps Leave(SceneObject girl)
    {
        yield return Wait.For(ControllerBase.fadeAnimAsync(girl, -1, 0, ControllerBase.FADE_SECONDS));
        girl.Destroy();
    }
}
