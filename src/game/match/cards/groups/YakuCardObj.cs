/*
 * Shows one card by handing its number to the CardFace of a child object, from which CardID reads
 * it back, and plays its entrance on request.
 */
namespace Zuvanta.Match;

/// <summary>One of the cards that are shown when a yaku is announced.</summary>
public sealed class YakuCardObj : Component
{
    public const string FACE_IMAGE_OBJ_NAME = "FaceImage";

    const string Appear = "Disp";

    public int CardID => GetCardFace().CardID;

    public static YakuCardObj CreateCard(Template template, int cardID, bool isDispOpponent, SceneObject parent)
    {
        var card = template.Place(parent).Get<YakuCardObj>()!;
        card.SetCard(cardID, isDispOpponent);
        return card;
    }

    public void SetCard(int cardID, bool isDispOpponent) => GetCardFace().SetCard(cardID, true, isDispOpponent, 0);

    /// <summary>
    /// The child must exist under this name, as SetCard and CardID use the result unchecked.
    /// </summary>
    public CardFace GetCardFace() => Object.Find<CardFace>(FACE_IMAGE_OBJ_NAME)!;

    /// <summary>
    /// With a delay of 0.5 the routine lasts 0.5 s, a frame and 0.2 s; with zero it sets the
    /// trigger without waiting.
    /// </summary>
    public Steps DispAnimeCoroutine(float delay, int fuda_lv)
    {
        const float duration = 0.2f;
        if (delay > float.Epsilon) yield return Wait.Seconds(delay);
        Get<Animator>()!.SetTrigger(Appear);
        yield return Wait.Frame;
        yield return Wait.Seconds(duration);
    }

    /// <summary>Lets levelled art shine.</summary>
    public void PlayCardEffect(int fuda_lv) => CardObj.PlayCardEffect(Object, fuda_lv);
}
