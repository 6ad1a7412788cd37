/*
 * Builds the object tree of the girls' room and wires it to MainTamsuCanvasController, which gets
 * the parts as properties and works the pages and windows from there. Build first makes the pages,
 * lists and windows, then groups those of the main panel under sliding layers, and at last creates
 * the root with the controller. Many objects are used twice, once as a child in the tree and once
 * as a reference in the controller, so both uses must name the same variable. CollectionTemplates
 * registers Build under "Panels/sorrin".
 */
using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>The girls' room with all its pages and windows.</summary>
public static class CharacterPanel
{
    public static SceneObject Build()
    {
        // Used twice: the values become children of the row of tabs, and the whole set goes to the
        // controller as SubPanelButtons.
        var tabs = RoomStage.Tabs();
        SceneObject plate = RoomStage.Plate(), everybody = RoomStage.Everybody(), girl = new("CharacterAnimationFullBodyParent") { Place = MainTamsuCanvasController.StartPlace };
        SceneObject girls = RoomPages.Girls(), staging = StagingPages.Page(), profile = RoomPages.Profile(), outfits = RoomPages.Outfits();
        SceneObject selection = StagingPages.Selection(), effects = StagingPages.Effects(), effectInfo = StagingPages.EffectInfo(), explanation = StagingPages.Explanation();
        // These screens come inactive from PresentPages. They are spread into the layer that
        // slides from below and also handed over together as the present page.
        SceneObject[] presents = PresentPages.Build();
        SceneObject voices = RoomLists.Voices(), rewards = RoomLists.Rewards();
        var body = new SceneObject("FullCharacterViewParent") { Place = Place.Centre(1000, 1600, 0, 24) };
        // The shadow comes before the body among the children, so that it lies behind the girl.
        var whole = Layer("FullCharacterViewPanel", GirlPlace.Shadow(Place.Centre(100, 100, 14, -732)), body);
        // A Fill takes taps unless told otherwise, so this unseen one lets a tap anywhere on the
        // layer reach the button that closes it.
        whole.Add(new Fill(SKColors.Transparent));
        // The controller is created further down in this method, so the instance has to be looked
        // up at the tap and not while building.
        whole.Add(new Button { Bound = static _ => MainTamsuCanvasController.instance!.CloseFullCharacter() });
        whole.Add(new BackKeyRegister());
        whole.Children.Add(Kit.RoundButton("back", "ui/sign-back", Place.Box(32, 1612, 104, 111), static _ => MainTamsuCanvasController.instance!.CloseFullCharacter()));
        whole.ActiveSelf = false;
        // These three rise together through RisingWithPage although they hang under three
        // different slides, so each needs a layer of its own that can be moved apart from its
        // slide.
        SceneObject left = Layer("left", plate), row = Layer("tabs", tabs.Values), right = Layer("right", everybody);
        // Staging is the one page that lies inside this ground; girls, profile, outfits and
        // presents are its siblings in the same slide. Hiding the ground would therefore hide
        // staging too.
        var ground = Kit.Page("page", Place.Box(20, RoomStage.PageTop, 1040, RoomStage.PageHeight).WithPivot(0.5f, 0), staging);
        // Holds the plate and the ways together, so that the controller can put both away through
        // HideWhenPresent.
        var aside = Layer("HideWhenPresent", Slide("slideIn_fromLeft", PanelMoves.FromLeft(1), left), RoomStage.Ways());
        // Three slides with their own animators let the sides and the pages come in from different
        // directions at the same time.
        var main = Layer("mainPanel", aside,
            Slide("slideIn_fromBelow", PanelMoves.FromBelow(), [ground, row, girls, profile, outfits, .. presents]),
            Slide("slideIn_fromRight", PanelMoves.FromRight(), right));
        // Empty at first and given to PresentReactions. It follows the main panel among the root's
        // children, so what is put there appears over the pages.
        SceneObject air = Layer("air");
        // The preview is one tree, but the controller needs several objects from inside it; parts
        // carries these out, so they needn't be searched for by name.
        var preview = StagingPreview.Build(out var parts);
        return new("SorrinPanel")
        {
            Place = Place.Fill(),
            Components =
            {
                new MainTamsuCanvasController
                {
                    // The texts and pictures below are found by paths such as "names/name". The
                    // exclamation marks check nothing at run time, so whoever renames an object in
                    // RoomStage, RoomPages or StagingPages must change the path here as well.
                    mainPanel = main,
                    CharacterSelectorsArea = RoomPages.ContentOf(girls),
                    changeCharButton = everybody,
                    HideWhenPresent = aside,
                    PageGround = ground,
                    RisingWithPage = [left, row, right],
                    SubPanelButtons = tabs,
                    Pages = new()
                    {
                        [MainTamsuCanvasController.displayedPanel.tamsu] = [girls],
                        [MainTamsuCanvasController.displayedPanel.staging] = [staging],
                        [MainTamsuCanvasController.displayedPanel.profile] = [profile],
                        [MainTamsuCanvasController.displayedPanel.variation] = [outfits],
                        [MainTamsuCanvasController.displayedPanel.present] = presents,
                    },
                    voiceListController = voices.Get<VoiceListController>()!,
                    rewardListController = rewards.Get<RewardListController>()!,
                    selectedCharTamsuText = plate.Find<Label>("sign/text")!,
                    selectedCharNameText = plate.Find<Label>("names/name")!,
                    selectedCharVariation = plate.Find<Label>("names/variation")!,
                    selectedCharKanaText = plate.Find<Label>("kana")!,
                    selectedCharLevelValText = plate.Find<Label>("level")!,
                    selectedCharVariationIcon = plate.Find<Picture>("names/crest")!,
                    selectedCharacterRarity = plate.Find<Picture>("names/rarity")!,
                    selectedCharExpBar = plate.Find<Picture>("gauge/fill")!,
                    CharacterAnimationFullBodyParent = girl,
                    FullCharacterViewPanel = whole,
                    FullCharacterViewParent = body,
                    ProfileContentArea = RoomPages.ContentOf(profile),
                    MainProfileMOD = new(RoomPages.Text),
                    MainProfileDisabledMOD = new(RoomPages.LockedText),
                    VariationContentArea = RoomPages.ContentOf(outfits),
                    VariationClickablePrefab = new(GirlTiles.Outfit),
                    StagingSelectionRowsParent = RoomPages.ContentOf(staging),
                    SelectEffectSubPanel = selection,
                    EffectListPanel = effects,
                    EffectListGatyaIconArea = effects.GetInChildren<ScrollView>()!.Content,
                    SmallWindowEffectInfo = effectInfo,
                    SmallWindowEffectInfoTitleTMP = effectInfo.Find<Label>("window/text_title")!,
                    SmallWindowEffectInfoGatchaIconParent = effectInfo.Find("window/GatyaIconArea")!,
                    SmallWindowEffectInfoCharaIconParent = effectInfo.Find("window/girls")!,
                    EffectInfoPanel = explanation,
                    InvisibleButtonPrefab = new(InvisibleButton),
                    SettingsPreviewPanelParent = preview,
                    SettingsPreviewPanel = parts.Area,
                    SettingsBackgroundPreviewPanel = parts.Effect,
                    SettingsCharacterPreviewPanel = parts.Girl,
                    PreviewGround = parts.Ground,
                    PreviewName = parts.Name,
                    Effect3DParent = parts.Holder,
                    Effect3DTargetImage = parts.Behind,
                    Effect3DTargetImage_front = parts.Before,
                },
                new PresentReactions { Air = air, Goal = new(60, -200) },
            },
            Children = { Slide("chara_cover", PanelMoves.Appear(), girl), main, air, effects, selection, voices, rewards, effectInfo, explanation, whole, preview },
        };
    }

    /// <summary>
    /// Handed to the controller as a method, so that it can make as many as it needs. The button
    /// has nothing bound to it yet; whoever places one must set Bound.
    /// </summary>
    internal static SceneObject InvisibleButton() => new("InvisibleButton")
    {
        Place = Place.Fill(),
        Components = { new Fill(SKColors.Transparent), new Button() },
    };

    /// <summary>
    /// Takes single objects as well as a ready collection, such as the values of the tabs.
    /// </summary>
    internal static SceneObject Layer(string name, params IEnumerable<SceneObject> contents) => new(name) { Place = Place.Fill(), Children = { contents } };

    /// <summary>
    /// Like Layer, but with an animator on the object itself, so the contents move as one and keep
    /// their own places inside it.
    /// </summary>
    static SceneObject Slide(string name, Animator way, params IEnumerable<SceneObject> contents) => new(name)
    {
        Place = Place.Fill(),
        Components = { way },
        Children = { contents },
    };
}
