/*
 * Puts an offer's values into its labels and stars, and separately loads a character's picture
 * into a Picture that the caller names.
 */
namespace Zuvanta.Shop;

/// <summary>An offer in the earlier menu of draws.</summary>
public sealed class GachaEventDisplay : Component
{
    const string PictureFolder = "Assets/MenuAssets/Images/";

    public required SceneObject[] stars { get; init; }
    public required Label nameText { get; init; }
    public required Label editionText { get; init; }
    public required Label tamsuText { get; init; }
    public required Label levelText { get; init; }
    public required Label eventText { get; init; }

    /// <param name="imageName">Offers have no picture of their own yet.</param>
    public void SetData(int starTotal, string nameText, string editionText, string tamsuText, int level, string eventText, string imageName)
    {
        // Lights the first starTotal stars: 3 of 5 leaves the last two off. A total above the
        // length lights them all, and zero or less none.
        for (int i = 0; i < stars.Length; i++) stars[i].ActiveSelf = i < starTotal;
        // The parameters hide the labels of the same name, hence "this".
        this.nameText.Text = nameText;
        this.editionText.Text = editionText;
        this.tamsuText.Text = tamsuText;
        levelText.Text = level.ToString();
        this.eventText.Text = eventText;
    }

    public void InstantiateSprite(string characterName, Picture spriteChangeDestination)
    {
        var load = Catalogue.Load<Sprite>(PictureFolder + characterName);
        load.WhenDone(() =>
        {
            // Runs when loading is done; without a result the destination keeps the picture it
            // had.
            if (load.Result == null) return;
            Log.Info("Loaded sprite");
            spriteChangeDestination.Sprite = load.Result;
        });
    }
}
