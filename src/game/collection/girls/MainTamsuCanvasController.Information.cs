using System.Numerics;

namespace Zuvanta.Collection;

// The girl herself, and the plate that says who she is and how close.
public sealed partial class MainTamsuCanvasController
{
    /// <summary>Scale of the first figure; later ones take that of the figure before.</summary>
    const float FirstScale = 0.6f;

    const float StepSeconds = 0.3f;

    /// <summary>Where she stands, and where she comes to take presents.</summary>
    static readonly (Vector2 Place, float Scale) usualPlace = (new(-78, 129), 0.88f / FirstScale), nearPlace = (new(0, 50), 0.96f / FirstScale);

    /// <summary>Who stands there, with her outfit; empty before the first.</summary>
    string viewCharacterPath = "";

    Routine? arrival;

    /// <summary>The girl, once her figure is there.</summary>
    FigureView? charaSkill;

    public required Label selectedCharLevelValText { get; init; }

    /// <summary>Her sign of the zodiac.</summary>
    public required Label selectedCharTamsuText { get; init; }

    public required Label selectedCharNameText { get; init; }

    public required Label selectedCharKanaText { get; init; }

    public required Label selectedCharVariation { get; init; }

    public required Picture selectedCharVariationIcon { get; init; }

    public required Picture selectedCharacterRarity { get; init; }

    public required Picture selectedCharExpBar { get; init; }

    public required SceneObject CharacterAnimationFullBodyParent { get; init; }

    public required SceneObject FullCharacterViewPanel { get; init; }

    public required SceneObject FullCharacterViewParent { get; init; }

    /// <summary>Her place on the stage at the start.</summary>
    internal static Place StartPlace => Place.Centre(0, 0, usualPlace.Place.X, usualPlace.Place.Y) with { Scale = new(usualPlace.Scale) };

    public void UpdateCharacterInfoArea()
    {
        if (!Object.IsActive)
        {
            DebugLogger.LogWarning("TamsuCanvas inactive error");
            return;
        }
        int level = User.effects.char_level ?? 0;
        selectedCharExpBar.Fill = ShareOf(level, User.effects.char_exp ?? 0);
        string variation = User.variation.FirstOrDefault(static owned => owned.variation_id == Client.GetFullMainCharacterID())?.variation_name ?? "";
        UpdateCharacterNameArea(level, variation);
        Client.UpdateCharacterLevel(Client.GetMainCharacterID(), level);
        UpdateBadges();
    }

    /// <summary>Shows the girl as a whole, with nothing before her.</summary>
    public void ShowFullCharacterBody()
    {
        PlayMoveSE();
        FullCharacterViewPanel.ActiveSelf = true;
        ShowRoom(false);
        Run(ShowBody());
    }

    public void CloseFullCharacter()
    {
        PlayBackSE();
        FullCharacterViewPanel.ActiveSelf = false;
        ShowRoom(true);
    }

    /// <summary>How much of the way to the next level is done. Who can't rise any more has done all of it.</summary>
    static float ShareOf(int level, int exp)
    {
        int low = Client.GetLevelToMinExperience(level - 1), high = Client.GetLevelToMinExperience(level);
        return high > low ? (float)(exp - low) / (high - low) : level > 0 ? 1 : 0;
    }

    void UpdateCharacterNameArea(int level, string variation)
    {
        string girl = Client.GetMainCharacterID();
        var profile = Client.GetCurrentCharacterProfileData();
        selectedCharLevelValText.Text = $"<size=46>レベル</size>{level}";
        selectedCharTamsuText.Text = profile?.name_tamsu ?? "";
        selectedCharNameText.Text = profile?.name ?? "";
        // A reading that only repeats the name tells nothing.
        selectedCharKanaText.Text = profile?.name_kana is { } kana && kana != profile.name ? kana : "";
        selectedCharVariation.Text = variation;
        selectedCharVariation.Object.ActiveSelf = variation is not ("" or "通常");
        selectedCharVariationIcon.Address = $"Chara_{girl}/Chara_{girl}_icon[Chara_{girl}_icon_outLine]";
        selectedCharacterRarity.Address = $"Gatya/Image/Gatya_Cutin/Gatya_Star[Gatya_Star_{Client.GetMainCharacterVariation()}]";
    }

    /// <summary>Lets the girl come in; the one before her stays until she is there. Whoever is chosen next doesn't wait for her.</summary>
    /// <param name="varID">Has no effect.</param>
    Steps UpdateCharaAnimation(string charID, string varID, string additionalVarID)
    {
        bool isNew = viewCharacterPath != charID && viewCharacterPath.Length > 0;
        if (viewCharacterPath != charID || !charaSkill.Exists())
        {
            Template? figure = null;
            yield return Wait.For(Client.loadAssetAsync<Template>($"Chara_{charID}/Skill_{charID}_0{additionalVarID}", loaded => figure = loaded));
            viewCharacterPath = charID;
            float scale = CharacterAnimationFullBodyParent.Children.Count > 0 ? CharacterAnimationFullBodyParent.Children[0].Rect.Scale.X : FirstScale;
            CharacterAnimationFullBodyParent.DestroyChildren();
            var girl = figure?.Place(CharacterAnimationFullBodyParent);
            if (girl != null) girl.Rect.Scale *= scale;
            charaSkill = girl?.GetInChildren<FigureView>();
            Navigator?.Panels?.TidyUp();
        }
        if (charaSkill?.Player is not { } player) yield break;
        yield return Wait.For(GirlEntry.Play(player, "Normal/Right"));
        // Whoever has just been chosen or dressed is glad of it.
        if (isNew) Get<PresentReactions>()!.React("Neutral/Smile2");
    }

    /// <summary>She reacts to what happens to her.</summary>
    internal void PlayReaction(string expression)
    {
        if (charaSkill.Exists()) charaSkill.Player?.SetAnimation(0, expression, false);
    }

    /// <summary>She leaves her place while she is seen elsewhere.</summary>
    internal void ShowGirl(bool isHere, float seconds = StepSeconds)
    {
        var group = CharacterAnimationFullBodyParent.GetOrAdd<Group>();
        group.FadesAsOne = true;
        group.FadeTo("fade", group.Alpha, isHere ? 1 : 0, seconds);
    }

    void ShowRoom(bool isShown)
    {
        ShowGirl(isShown);
        mainPanel.GetOrAdd<Group>().Alpha = isShown ? 1 : 0;
    }

    void ComeCloser(bool isNear)
    {
        var rect = CharacterAnimationFullBodyParent.Rect;
        var (place, scale) = isNear ? nearPlace : usualPlace;
        Tween.Stop(CharacterAnimationFullBodyParent, "place");
        Tween.Stop(CharacterAnimationFullBodyParent, "scale");
        Tween.Value(CharacterAnimationFullBodyParent, "place", rect.Position, place, StepSeconds, position => rect.Position = position, Ease.InOutSine);
        Tween.Value(CharacterAnimationFullBodyParent, "scale", rect.Scale.X, scale, StepSeconds, size => rect.Scale = new(size), Ease.InOutSine);
    }

    Steps ShowBody()
    {
        FullCharacterViewParent.DestroyChildren();
        string girl = Client.GetFullMainCharacterID();
        var figure = new OutGameAPIRequestStatus<SceneObject>();
        Client.InstantiateSceneObject($"Chara_{girl}/Character_view_{girl}", FullCharacterViewParent, 1, figure);
        yield return Patience.Until(() => figure.IsOver, LongestLoad);
    }
}
