using System.Numerics;

namespace Zuvanta.Match;

/// <summary>A card on the table, wherever it lies: which one it is, which side is up, whether it is raised. It turns, flies and slams by itself.</summary>
public sealed partial class CardObj : Component
{
    public delegate void SelectEvent(SceneObject card, bool isSelect, bool isAnime);

    /// <summary>Size of a card at scale 1.</summary>
    public const float CARD_SIZE_BASE_W = 256, CARD_SIZE_BASE_H = 390;

    public const string FACE_IMAGE_OBJ_NAME = "FaceImage";
    public const string GUIDE_IMAGE_OBJ_NAME = "FaceImage/GuideImage";
    public const string DEFAULT_STATE = "Default", BLINK_STATE = "Blink", BLACK_STATE = "Black", UPDOWN_STATE = "UpDown";
    public const float SELECT_DURATION = 0.3f;

    /// <summary>How far a raised card stands out.</summary>
    public static readonly Vector2 SELECT_OFFSET = new(0, 36);

    const float GuideFade = 0.2f;

    bool isSelected;
    Routine? selectAnimeCoroutine;
    SceneObject? face;
    CardGuide? guide;
    Vector2 raised;
    float lift;

    /// <summary>Told whenever <see cref="IsSelect"/> changes.</summary>
    public event SelectEvent? OnSelect;

    public int CardID { get; private set; }

    /// <summary>The face is from the deck of the player at the top of the screen.</summary>
    public bool IsDispOpponent { get; private set; }

    /// <summary>The turn index of the player whose back is seen while the card lies face down.</summary>
    public int BackImageTeban { get; private set; }

    public bool IsOpen { get; private set; } = true;

    public bool IsFlipPlaying { get; private set; }

    /// <summary>The card is wanted raised.</summary>
    public bool IsSelect { get; private set; }

    /// <summary>Off: the pointer goes past the card.</summary>
    public bool IsEnable { get; set; } = true;

    public FaceAnimeState faceAnimeState { get; private set; }

    public static CardObj CreateCard(Template template, int cardID, bool isOpen, bool isDispOpponent, int backImageTeban,
        SceneObject parent, Vector2 anchoredPosition, float scale)
    {
        var card = template.Place(parent).Get<CardObj>()!;
        card.Rect.Position = anchoredPosition;
        card.SetScale(scale);
        card.Rect.Rotation = 0;
        card.SetCard(cardID, isOpen, isDispOpponent, backImageTeban);
        return card;
    }

    /// <summary>0: cards on the table lie straight.</summary>
    public static float GetRandomRotate() => 0;

    /// <summary>From 0 to 4, by the level of the card's art.</summary>
    public static int GetCardRarity(int fuda_lv) => Math.Clamp(fuda_lv / 25, 0, 4);

    public static void RenewFaceAnimeStateAll()
    {
        foreach (var card in Stage.FindAll<CardObj>()) card.RenewFaceAnimeState(false);
    }

    public void SetCard(int cardID, bool isOpen, bool isDispOpponent, int backImageTeban)
    {
        CardID = cardID;
        IsOpen = isOpen;
        IsDispOpponent = isDispOpponent;
        BackImageTeban = backImageTeban;
        ShowSide();
    }

    public SceneObject GetFaceImageObj() => face ??= Object.Find(FACE_IMAGE_OBJ_NAME)!;

    public CardFace GetCardFace() => GetFaceImageObj().Get<CardFace>()!;

    public CardGuide GetGuide() => guide ??= Get<CardGuide>()!;

    public void SetScale(float scale) => Rect.Scale = new(scale);

    /// <summary>Asks for the card to be raised or lowered, which it does over a moment.</summary>
    public void SetSelect(bool sw, bool isAnime)
    {
        if (IsSelect == sw) return;
        IsSelect = sw;
        OnSelect?.Invoke(Object, sw, isAnime);
    }

    public bool Contains(Vector2 screenPoint) => IsEnable && Rect.Contains(Tools.ScreenToWorld(screenPoint));

    public void SetFaceDefault(bool isChild) => ShowGuide(FaceAnimeState.Default, isChild);

    public void SetFaceBlink() => ShowGuide(FaceAnimeState.Blink, false);

    public void SetFaceBlack(bool isChild) => ShowGuide(FaceAnimeState.Black, isChild);

    public void SetFaceUpDown() => ShowGuide(FaceAnimeState.UpDown, false);

    /// <summary>Shows the present guide state again, as after a change of the options.</summary>
    public void RenewFaceAnimeState(bool isChild) =>
        ShowGuide(faceAnimeState, isChild && faceAnimeState is FaceAnimeState.Default or FaceAnimeState.Black);

    /// <summary>Lets levelled art shine.</summary>
    public void PlayCardEffect(int fuda_lv) => PlayCardEffect(Object, fuda_lv);

    internal static void PlayCardEffect(SceneObject card, int fuda_lv)
    {
        const float startDelay = 0.6f;
        if (GetCardRarity(fuda_lv) is > 0 and var rarity) OutGameAPIDataManager.instance?.SetShinyCard(card, rarity, false, startDelay);
    }

    protected override void OnFrame()
    {
        if (selectAnimeCoroutine is not { IsDone: false } && IsSelect != isSelected) selectAnimeCoroutine = Run(SelectCoroutine());
        PlaceFace();
    }

    void PlaceFace() => GetFaceImageObj().Rect.Position = raised + new Vector2(0, GetGuide().Nod + lift);

    Steps SelectCoroutine()
    {
        const string name = "SelectAnime";
        Tween.Stop(GetFaceImageObj(), name);
        Tween.Value(GetFaceImageObj(), name, raised, IsSelect ? SELECT_OFFSET : Vector2.Zero, SELECT_DURATION, offset =>
        {
            raised = offset;
            PlaceFace();
        }, IsSelect ? Ease.OutCubic : Ease.InCubic);
        isSelected = IsSelect;
        yield return Wait.Seconds(SELECT_DURATION);
    }

    void ShowSide() => GetCardFace().SetCard(CardID, IsOpen, IsDispOpponent, BackImageTeban);

    void ShowGuide(FaceAnimeState state, bool isChild)
    {
        faceAnimeState = state;
        string shown = state switch
        {
            _ when !GlobalStates.gameConfig2.guide => DEFAULT_STATE,
            FaceAnimeState.Blink => BLINK_STATE,
            FaceAnimeState.Black => BLACK_STATE,
            FaceAnimeState.UpDown => UPDOWN_STATE,
            _ => DEFAULT_STATE,
        };
        GetGuide().CrossFade(shown, GuideFade);
        if (!isChild) return;
        foreach (var child in Object.Children) child.Get<CardObj>()?.ShowGuide(state, true);
    }
}
