namespace Zuvanta.Collection;

/// <summary>A girl in a list: her face in what she wore last, her level and how many outfits she has.</summary>
public sealed partial class UnlockedTamsuCharacterBlock : Component
{
    /// <summary>Three digits.</summary>
    public required string charID { get; init; }

    public required Label variationCountTextObj { get; init; }

    public required Label levelTextObj { get; init; }

    /// <summary>What the chosen one has round her and behind her.</summary>
    public required SceneObject selectedFrame { get; init; }

    /// <inheritdoc cref="selectedFrame"/>
    public required SceneObject selectedBG { get; init; }

    /// <summary>Lies over girls whom the player hasn't met.</summary>
    public required SceneObject Away { get; init; }

    Routine? update;

    public SceneObject? bonusIcon { get; private set; }

    SceneObject ActiveArea => Object.Find("activeArea")!;

    SceneObject displayedCharacterImageParent => ActiveArea.Find("Character")!;

    static OutGameAPIDataManager? Client => instance is { userDataFromServer: not null } client ? client : null;

    public void RefreshDisplay()
    {
        if (!Object.IsActive || Get<Button>() is not { Interactable: true } || Client == null) return;
        update?.Stop();
        update = Run(UpdateCharacterData(Client));
    }

    /// <summary>Tells that something new waits for this girl.</summary>
    public void UpdateActionButton(bool status) => ActiveArea.Find("ActionIconPrefab")!.ActiveSelf = status;

    public void SetBonusDisplay(bool bonus)
    {
        bonusIcon = ActiveArea.Find("bonusIcon");
        bonusIcon!.ActiveSelf = bonus;
    }

    public void EnableFrame() => SetFrame(true);

    public void DisableFrame() => SetFrame(false);

    /// <summary>Only girls that the player has can be chosen; of the others a shadow is seen.</summary>
    public void SetOwned(bool isOwned)
    {
        Get<Button>()!.Interactable = isOwned;
        Away.ActiveSelf = !isOwned;
        levelTextObj.Object.Parent!.ActiveSelf = isOwned;
        RefreshDisplay();
    }

    protected override void OnEnable() => RefreshDisplay();

    void SetFrame(bool isShown) => selectedFrame.ActiveSelf = selectedBG.ActiveSelf = isShown;

    Steps UpdateCharacterData(OutGameAPIDataManager client)
    {
        var owned = client.GetCharacterVariations(charID);
        variationCountTextObj.Text = owned.Count.ToString();
        foreach (var known in client.userDataFromServer!.user_data.chara_lv)
            if (known.char_id == charID) levelTextObj.Text = known.level.ToString();
        yield return Wait.Frame;
        if (owned.Count == 0) yield break;

        string variation = MainTamsuCanvasController.LastOutfitOf(charID), main = client.GetFullMainCharacterID();
        if (charID == client.GetMainCharacterID() && variation != main)
        {
            SettingsSaveDataManager.LoadLocalSaveData().lastSelectedCharacterVariation[charID] = variation = main;
            SettingsSaveDataManager.SaveLocalSaveData();
        }
        Template? face = null;
        yield return Wait.For(client.loadAssetAsync<Template>($"Chara_{variation}/Character_face_{variation}", loaded => face = loaded));
        // The old face stays until the new one is there.
        if (face == null) yield break;
        displayedCharacterImageParent.DestroyChildren();
        face.Place(displayedCharacterImageParent);
    }
}
