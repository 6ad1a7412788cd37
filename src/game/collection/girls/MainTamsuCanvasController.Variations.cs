/*
 * Lists the outfits of the girl who plays now, first those the player owns and then the others as
 * shadows. LoadVariations builds the tiles anew each time and gives them their taps. A tap on an
 * owned outfit leads to SelectVariationFromPanel, which stores the choice and starts the change; a
 * tap on a shadow only shows a note.
 */
namespace Zuvanta.Collection;

// The girl's outfits.
public sealed partial class MainTamsuCanvasController
{
    /// <summary>
    /// Only the presence of an outfit's key in viewedVariations is checked here, not this value.
    /// </summary>
    const int Seen = 1;

    public required SceneObject VariationContentArea { get; init; }

    public required Template VariationClickablePrefab { get; init; }

    /// <summary>A tap on an outfit: she puts it on.</summary>
    public void SelectVariationFromPanel(string variationID)
    {
        if (variationID == Client.GetFullMainCharacterID()) return;
        // The key is the girl's id, three characters behind the first; LastOutfitOf looks the
        // choice up by it when she is chosen again.
        Local.lastSelectedCharacterVariation[variationID.Substring(1, 3)] = variationID;
        SettingsSaveDataManager.SaveLocalSaveData();
        StartCharacterChange(variationID);
        PlayConfirmSE();
        // Relies on LoadVariations ending the name of each owned tile with its outfit's id.
        foreach (var tile in VariationContentArea.Children) tile.Find("selected_frame")!.ActiveSelf = tile.Name.EndsWith(variationID, StringComparison.Ordinal);
    }

    void LoadVariations()
    {
        VariationContentArea.DestroyChildren();
        Open(displayedPanel.variation);
        bool isAnyNew = false;
        var owned = Client.GetCharacterVariations(Client.GetMainCharacterID());
        foreach (string variation in owned.Order(StringComparer.Ordinal))
        {
            var tile = AddOutfit(variation);
            tile.Name = "ClickableGatyaIcon_" + variation;
            tile.Get<Button>()!.Bound = _ => SelectVariationFromPanel(variation);
            tile.Find("selected_frame")!.ActiveSelf = variation == Client.GetFullMainCharacterID();
            // TryAdd succeeds only for an outfit not listed before, so the mark shows once:
            // listing it already counts as having seen it.
            bool isNew = Local.viewedVariations.TryAdd(variation, Seen);
            tile.Find("main_iconDecoration_new")!.ActiveSelf = isNew;
            isAnyNew |= isNew;
        }
        if (isAnyNew) SettingsSaveDataManager.SaveLocalSaveData();
        // What she may still get is seen as a shadow.
        foreach (var outfit in CharacterTable.Shared.Variations.Where(outfit => outfit.Character.Id == Client.GetMainCharacterID() && !owned.Contains(outfit.Id)))
        {
            var tile = AddOutfit(outfit.Id);
            tile.Get<Button>()!.Bound = _ => TellWhereOutfitsAre();
            tile.Find<Picture>("item")!.Color = Palette.Night.WithAlpha(150);
            tile.Find("lock")!.ActiveSelf = true;
        }
    }

    static void TellWhereOutfitsAre()
    {
        CommonSE.PlaySE(SEType.s_select01);
        MsgBox3.Note("ほかの衣装は、生肖神社で出ます。");
    }

    SceneObject AddOutfit(string variation)
    {
        var tile = VariationClickablePrefab.Place(VariationContentArea);
        tile.Get<Picture>()!.Address = "ui/girl-tile-" + Client.GetMainCharacterID();
        tile.Find<Picture>("item")!.Address = $"Chara_{variation}/Chara_{variation}_GatyaIcon.png";
        return tile;
    }
}
