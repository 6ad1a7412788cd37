/*
 * Remembers what SetCard was last given, so the picture can be drawn again without the caller.
 * CardManager relies on this when its loading ends, as cards may lie on the table before their
 * pictures exist. Faces and shine are looked up by seat, 0 or 1, but backs by player number.
 */
namespace Zuvanta.Match;

/// <summary>The picture of a card: its face in the art of the player to whom it belongs, or a back.</summary>
public sealed class CardFace : Component
{
    public const string GUIDE_IMAGE_OBJ_NAME = "GuideImage";

    Picture? shine;
    bool isOpen = true;
    bool isDispOpponent;
    int backImageTeban;

    public int CardID { get; private set; }

    public static Sprite? GetSprite(int cardID, bool isOpen, bool isDispOpponent, int backImageTeban) =>
        isOpen
            ? CardManager.GetInstance()?.GetCardSprite(cardID, isDispOpponent ? 1 : 0)
            : CardManager.GetInstance()?.GetCardBackSpriteWithTeban(backImageTeban);

    public void SetCard(int cardID, bool isOpen, bool isDispOpponent, int backImageTeban)
    {
        CardID = cardID;
        this.isOpen = isOpen;
        this.isDispOpponent = isDispOpponent;
        this.backImageTeban = backImageTeban;
        RenewCardImage();
    }

    public void RenewCardImage()
    {
        Get<Picture>()!.Sprite = GetSprite(CardID, isOpen, isDispOpponent, backImageTeban);
        // A back counts as rarity 0, so turning a card face down also puts out its shine.
        Shine(isOpen ? CardManager.GetCardRarity(CardID, isDispOpponent ? 1 : 0) : 0);
    }

    /// <summary>
    /// Waking covers cards made after loading, CardManager the earlier ones; without a guide
    /// picture the frame stays unchanged.
    /// </summary>
    public void RenewGuideImage()
    {
        if (CardManager.GetInstance()?.GetCardGuideSprite() is { } guide && Object.Find<Picture>(GUIDE_IMAGE_OBJ_NAME) is { } frame) frame.Sprite = guide;
    }

    protected override void OnWake() => RenewGuideImage();

    /// <summary>Art of a high level has a gold rim and more.</summary>
    void Shine(int rarity)
    {
        // The extra object is made at the first rarity above 0, then kept and merely disabled for
        // plain cards.
        if (rarity == 0 && shine == null) return;
        if (shine == null)
        {
            shine = new Picture { TakesTaps = false };
            Stage.Place(new("shine") { Place = Place.Fill(), Components = { shine } }, Object).SetAsFirstSibling();
        }
        shine.Enabled = rarity > 0;
        if (rarity > 0) shine.Address = $"ui/shine-{rarity}";
    }
}
