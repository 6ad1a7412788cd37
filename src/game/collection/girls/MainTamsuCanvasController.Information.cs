using System.Numerics;

namespace Zuvanta.Collection;

// The girl herself, and the plate that says who she is and how close.
public sealed partial class MainTamsuCanvasController
{
    /// <summary>Scale of the first figure; later ones take that of the figure before.</summary>
    const float FirstScale = 0.6f;

    const float StepSeconds = 0.3f;

    /// <summary>How much higher than others the page of the staging reaches: up to the girl's chin.</summary>
    const float StagingRise = 250;

    /// <summary>Where she stands, where she comes to take presents, and where she looks over the page of the staging.</summary>
    static readonly (Vector2 Place, float Scale)
        usualPlace = (new(-78, 129), 0.88f / FirstScale), nearPlace = (new(0, 50), 0.96f / FirstScale), farPlace = (new(-78, 196), 0.8f / FirstScale);

    /// <summary>Who stands there, with her outfit; empty before the first.</summary>
    string viewCharacterPath = "";

    /// <summary>How high the page has risen.</summary>
    float rise;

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

    /// <summary>She goes to where she can be seen beside a page.</summary>
    void StandBeside(displayedPanel panel)
    {
        var rect = CharacterAnimationFullBodyParent.Rect;
        var (place, scale) = panel switch
        {
            displayedPanel.present => nearPlace,
            displayedPanel.staging => farPlace,
            _ => usualPlace,
        };
        Tween.Stop(CharacterAnimationFullBodyParent, "place");
        Tween.Stop(CharacterAnimationFullBodyParent, "scale");
        Tween.Value(CharacterAnimationFullBodyParent, "place", rect.Position, place, StepSeconds, position => rect.Position = position, Ease.InOutSine);
        Tween.Value(CharacterAnimationFullBodyParent, "scale", rect.Scale.X, scale, StepSeconds, size => rect.Scale = new(size), Ease.InOutSine);
    }

    /// <summary>The long list of the staging needs room. Whatever stands on the page goes up with it.</summary>
    void RaisePage(bool isHigh)
    {
        Tween.Stop(PageGround, "rise");
        Tween.Value(PageGround, "rise", rise, isHigh ? StagingRise : 0, StepSeconds, height =>
        {
            PageGround.Rect.Height += height - rise;
            rise = height;
            foreach (var part in RisingWithPage) part.Rect.Position = new(0, rise);
        }, Ease.OutCubic);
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
