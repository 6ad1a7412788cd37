/*
 * Holds the names and the lock of one outfit and passes a tap on to the main controller.
 * SetInitialData only stores the values; the picture follows in OnStart or through UpdateData.
 * SelectVariation does nothing while the tile is locked, or before OnStart has fetched the
 * controller.
 */
namespace Zuvanta.Collection;

/// <summary>A tile for an outfit in the earlier grid; it knows a picture only for the mouse.</summary>
public sealed class UnlockedVariationBlock : Component
{
    const string Mouse = "mouse";

    MainTamsuCanvasController? mainTamsuCanvasController;

    public string characterNameText { get; private set; } = "";

    public string variationNameText { get; private set; } = "";

    /// <summary>
    /// Locked until SetInitialData says otherwise, so a tile without data cannot be chosen.
    /// </summary>
    public bool locked { get; private set; } = true;

    public required Picture displayedCharacterImage { get; init; }

    public Sprite? mouseImg { get; init; }

    public void SetInitialData(string name, string variation, bool locked) => (characterNameText, variationNameText, this.locked) = (name, variation, locked);

    public void UpdateData() => UpdateCharImg();

    public void SelectVariation()
    {
        if (!locked) mainTamsuCanvasController?.SelectVariationFromPanel(variationNameText);
    }

    protected override void OnStart()
    {
        mainTamsuCanvasController = MainTamsuCanvasController.instance;
        UpdateCharImg();
    }

    void UpdateCharImg()
    {
        bool isMouse = characterNameText.Equals(Mouse, StringComparison.OrdinalIgnoreCase);
        // A locked mouse keeps its picture object but without a sprite; for other names the object
        // is hidden.
        if (isMouse) displayedCharacterImage.Sprite = locked ? null : mouseImg;
        else displayedCharacterImage.Object.ActiveSelf = false;
    }
}
