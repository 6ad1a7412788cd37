namespace Zuvanta.Collection;

// The list of all girls, and who of them plays for the player.
public sealed partial class MainTamsuCanvasController
{
    /// <summary>Stands for all girls among those of honour.</summary>
    const string Everybody = "999";

    /// <summary>The player has come to choose a girl for a match.</summary>
    static bool ComesFromBattle => Navigator?.previousPanel == "battle";

    List<UnlockedTamsuCharacterBlock> Tiles => CharacterSelectorsArea.GetAllInChildren<UnlockedTamsuCharacterBlock>();

    /// <summary>A tap on a girl: she plays from now on, in what she wore last.</summary>
    /// <param name="characterID">Her id, or a longer one that contains it behind the first digit.</param>
    public void SelectCharacterFromPanel(string characterID)
    {
        if (characterID.Length > 3) characterID = characterID.Substring(1, 3);
        if (characterID == Client.GetMainCharacterID()) return;
        PlayMoveSE();
        StartCharacterChange(LastOutfitOf(characterID));
        MarkMainCharacter(characterID);
    }

    /// <summary>A tap on a girl whom the player hasn't met.</summary>
    public static void TellWhereToMeet(string characterID)
    {
        CommonSE.PlaySE(SEType.s_select01);
        string name = CharacterTable.Shared.FindCharacter(characterID)!.Name;
        MsgBox3.Note($"{name}とは、生肖神社で会えます。");
    }

    /// <summary>What the player last chose for a girl; what she got first if that isn't known or not owned any more.</summary>
    public static string LastOutfitOf(string characterID)
    {
        var owned = Client.GetCharacterVariations(characterID);
        return Local.lastSelectedCharacterVariation.GetValueOrDefault(characterID) is { } last && owned.Contains(last) ? last : owned[0];
    }

    /// <summary>Lets another girl play, or the same in another dress.</summary>
    public void StartCharacterChange(string variationID) => Run(ChangeCharacter(variationID));

    /// <summary>Scrolls a list so that one of its entries lies in the middle, as far as that can be.</summary>
    public void scrollToSelectedItem(SceneObject content, SceneObject item) => Run(Scrolling.Centre(content, item));

    Steps ChangeCharacter(string variationID)
    {
        var change = Client.Ask<UserDataJSONFormatChild>(status => Client.PostCharacterChange(variationID, status));
        yield return Wait.For(ConnectEffect.During(change));
        if (change.finished) ReloadData();
        else MarkMainCharacter(Client.GetMainCharacterID());
        UpdateBadges();
    }

    void MarkMainCharacter(string characterID)
    {
        foreach (var tile in Tiles)
        {
            if (tile.charID == characterID) tile.EnableFrame();
            else tile.DisableFrame();
        }
    }

    void UpdateAvailableCharacters()
    {
        string honoured = Client.CurrentMVPValue();
        foreach (var tile in Tiles)
        {
            bool isOwned = Client.HasCharacter(tile.charID);
            tile.SetOwned(isOwned);
            if (isOwned) tile.SetBonusDisplay(ComesFromBattle && (honoured == Everybody || honoured == tile.charID));
        }
    }
}
