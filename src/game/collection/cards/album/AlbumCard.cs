namespace Zuvanta.Collection;

/// <summary>Shows art on a card of the album: an object with "Image_Fuda", which has a "Center" for its shine, and in lists "Text_Level".</summary>
static class AlbumCard
{
    const float FadeSeconds = 0.5f;

    public static void ShowArt(SceneObject card, int art, int level)
    {
        var picture = card.Find<Picture>("Image_Fuda")!;
        picture.Address = CardPictures.Find(art);
        FadeIn(picture);
        Shine(card, level);
    }

    /// <summary>The shine of another level instead of the present one.</summary>
    public static void Shine(SceneObject card, int level)
    {
        card.Find("Image_Fuda/Center")!.DestroyChildren();
        OutGameAPIDataManager.instance?.SetShinyCard(card, FudaeSettingManager.Rarity(level), true, 0);
    }

    /// <summary>Art that has never been cared for keeps quiet about it.</summary>
    public static void ShowLevel(SceneObject card, int level)
    {
        var label = card.Find<Label>("Text_Level")!;
        label.Text = $"レベル{level}";
        label.Alpha = level > 1 ? 1 : 0.8f;
    }

    public static void Mark(SceneObject card, bool isChosen) => card.Find("Object_SerectedCover")!.ActiveSelf = isChosen;

    public static void FadeIn(Picture picture) => Tween.Value(picture.Object, "fadeIn", 0, 1, FadeSeconds, alpha => picture.Alpha = alpha);
}
