namespace Zuvanta.Collection;

/// <summary>A panel on which girls would be sent on errands: who goes, where to, and what the basket brings back. Its layout calls it.</summary>
public sealed class OtsukaiController : MiniPanel
{
    const string Basket = "cover_status/cover_status_";

    static readonly string[] basketStates = ["empty", "mid", "full"];

    /// <summary>The pages, which the layout slides in.</summary>
    public SceneObject? topPanel, charaSelectPanel, mapSelectPanel, rwLineUpPanel, mapDetailPanel, getBoardPanel, reducePanel, topButtons;

    public required SceneObject characterSelectionList, mapSelectionList, rewardIconList;
    public required Template characterSelectIconPrefab, rewardIconPrefab;

    /// <summary>Who is away, by the ids of the girls.</summary>
    public readonly Dictionary<string, bool> idsOnMission = [];

    /// <summary>Slides a page out and hides it.</summary>
    public void hide(SceneObject obj)
    {
        OutGameAPIDataManager.PlayBackSE();
        if (obj.Get<Animator>() is { SpeedParameter: >= 0 } animator) Run(HideAsync(obj, animator));
    }

    public void SetStageMapImage(SceneObject topButton, string mapID) =>
        topButton.Find<Picture>("mask/stageMap/stage_map_normal/stageMapImage")!.Address = "StoryIcon_" + mapID;

    /// <param name="basketState">0 for an empty basket, 1 for one that is being filled, 2 for a full one.</param>
    public void SetBasketImage(SceneObject topButton, int basketState, string time)
    {
        if (basketState < 0 || basketState >= basketStates.Length) return;
        for (int i = 0; i < basketStates.Length; i++) topButton.Find(Basket + basketStates[i])!.ActiveSelf = i == basketState;
        if (basketState == 1) topButton.Find<Label>(Basket + "mid/balloon/balloon_duration/main_text_time")!.Text = "INSERT:TIME:HERE";
    }

    /// <summary>Lists the player's girls, in what they wore last.</summary>
    public void LoadCharacterIcons()
    {
        characterSelectionList.DestroyChildren();
        foreach (string girl in Client.GetUnlockedCharacterIDs())
        {
            var icon = characterSelectIconPrefab.Place(characterSelectionList);
            var face = icon.Find("ScaleSet/Character_face_10010011")!;
            face.Get<Picture>()!.Address = CharacterTable.Shared.FindVariation(MainTamsuCanvasController.LastOutfitOf(girl))?.FaceAddress;
            face.Get<Button>()!.Bound = _ => SelectChar(girl);
            icon.Find("Otsukai_CharaSelect_Disabled_Cover")!.ActiveSelf = idsOnMission.GetValueOrDefault(girl);
        }
    }

    public void SelectChar(string charID) => DebugLogger.Log("Selected: " + charID);

    /// <summary>Empties the list of places.</summary>
    public void LoadMapIcons() => mapSelectionList.DestroyChildren();

    public void LoadRewardIcons()
    {
        rewardIconList.DestroyChildren();
        var icon = rewardIconPrefab.Place(rewardIconList);
        icon.Find<Picture>("icon")!.Address = "itemnamehere";
        icon.Find<Label>("name")!.Text = "Item name here";
    }

    /// <summary>Has no effect, like the others.</summary>
    public void CloseTopPanel() { }

    /// <inheritdoc cref="CloseTopPanel"/>
    public void CloseCharacterIcons() { }

    /// <inheritdoc cref="CloseTopPanel"/>
    public void CloseMapSelectPanel() { }

    /// <inheritdoc cref="CloseTopPanel"/>
    public void CloseRewardPanel() { }

    Steps HideAsync(SceneObject obj, Animator animator)
    {
        DebugLogger.Log("Reversing2: " + obj.Name);
        yield return Wait.For(RoomMoves.PlayBack(animator));
        animator.SpeedParameter = 1;
        obj.ActiveSelf = false;
        DeactivateClickBlocker(obj);
    }
}
