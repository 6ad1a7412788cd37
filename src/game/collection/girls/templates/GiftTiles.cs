using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>How presents lie on their tray: what it is, how many there are, and what one is worth.</summary>
static class GiftTiles
{
    public const float Width = 186, Height = 136;

    /// <summary>What a present lies on, usually and while it is held.</summary>
    public const string Ground = "ui/gift-tile", HeldGround = "ui/gift-tile-held";

    /// <summary>What covers a present of which there is none.</summary>
    static readonly SKColor Pale = new(0xE4, 0xD6, 0xBC, 165);

    static readonly TextStyle Count = Lettering.Sum with { Size = 38, Color = Palette.Ink, Align = TextAlign.Right };

    static readonly TextStyle Worth = Lettering.Caption with { Color = Palette.Ink, MinSize = 18 };

    /// <summary>An empty place.</summary>
    public static SceneObject Place() => Kit.Piece("place", Ground, Platform.Place.Centre(Width, Height));

    /// <summary>Gives the picture of an item the looks of a present.</summary>
    public static SceneObject Dress(SceneObject icon)
    {
        icon.Place = Platform.Place.Centre(Width, Height);
        icon.Add(new Picture(Ground));
        icon.Find("item")!.Place = Platform.Place.Fill(12, 8, 70, 50);
        var number = icon.Find("numTMP")!;
        number.Place = Platform.Place.Anchored(1, 1, 96, 50, -60, -32);
        number.Get<Label>()!.Style = Count;
        icon.Children.Add(new SceneObject("present_plusValueTMP")
        {
            Place = Platform.Place.Bottom(42, 2, 8),
            Components = { new Label("", Worth), new HeartInText() },
        });
        // How many there are stands in the other corner.
        icon.Find("main_iconDecoration_new")!.Place = Platform.Place.Anchored(0, 1, 52, 52, 18, -14);
        var none = icon.Find("Disabled")!;
        none.Place = Platform.Place.Fill(2, 2, 2, 2);
        none.Get<Fill>()!.Color = Pale;
        none.Get<Fill>()!.Radius = 18;
        none.Get<Fill>()!.TakesTaps = false;
        none.SetAsLastSibling();
        var chosen = icon.Find("selected_frame")!;
        chosen.Place = Platform.Place.Fill();
        chosen.Get<Picture>()!.Address = "ui/gift-hold";
        chosen.SetAsLastSibling();
        return icon;
    }

    /// <summary>Gives a label the heart that stands before the worth of a present.</summary>
    sealed class HeartInText : Component, IUsesAssets
    {
        const string Sheet = "Main/present";

        AssetHandle<SpriteSheet>? handle;

        public IEnumerable<AssetHandle> LoadAssets() => [Catalogue.Load<SpriteSheet>(Sheet)];

        protected override void OnWake()
        {
            var loading = handle = Catalogue.Load<SpriteSheet>(Sheet);
            loading.WhenDone(() =>
            {
                if (this.Exists()) Get<Label>()!.Sprites = loading.Result;
            });
        }

        protected override void OnDestroy() => handle?.Release();
    }
}
