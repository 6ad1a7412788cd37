/*
 * Describes how a card, the slip of a yaku and a card of an announcement are put together from
 * components and children. Each public template wraps one build method, and the two kinds of card
 * share Face for their picture. Names and states come from the constants of CardObj, YakuObj,
 * YakuCardObj and CardFace, so that the tree and the components agree on them.
 */
using System.Numerics;

namespace Zuvanta.Match;

/// <summary>A card, the slip of a yaku, and a card of an announcement.</summary>
public static class CardTemplates
{
    /// <summary>For the controller's <c>cardObjPrefab</c> and <c>yakuObjPrefab</c>.</summary>
    public static readonly Template Card = new(BuildCard), YakuPanel = new(BuildYakuPanel);

    /// <summary>A card of an announced yaku; it pops up on the trigger "Disp".</summary>
    public static readonly Template YakuCard = new(BuildYakuCard);

    public static readonly Vector2 YakuPanelSize = new(122, 54);

    /// <summary>The pictures are narrower than the cards' places.</summary>
    static readonly Vector2 FaceSize = new(CardObj.CARD_SIZE_BASE_H * 33 / 54, CardObj.CARD_SIZE_BASE_H);

    /// <summary>
    /// Static fields are set in the order of the text, so Pop and FaceSize are still unset while
    /// the templates above are constructed; the build methods must not run before that is over. The
    /// card shrinks from 1.3 to 1 while its face drops by 150, bounces up to 22 and rests at 0.38
    /// seconds. The drop moves only the face child, whose name must match the one in BuildYakuCard.
    /// </summary>
    static readonly AnimationStates Pop = new AnimationStates
    {
        ["hidden"] = new Clip(0) { Track.Alpha("", new KeyFrame(0, 0)) },
        ["shown"] = new Clip(0.46f)
        {
            Track.Alpha("", new(0, 0), new(0.06f, 1)),
            Track.Scale("", new(0, 1.3f), new(0.2f, 1, Ease.InQuad)),
            Track.Y(YakuCardObj.FACE_IMAGE_OBJ_NAME, new(0, 150), new(0.2f, 0, Ease.InQuad), new(0.29f, 22, Ease.OutQuad), new(0.38f, 0, Ease.InQuad)),
            Track.Rotation("", new(0, -9), new(0.2f, 2), new(0.3f, -1), new(0.46f, 0)),
        },
    }.OnTrigger("Disp", "shown");

    /// <summary>
    /// The root has the full size of a card's place, the face inside it is narrower. The guide
    /// picture is a child of the face, starts at alpha 0 and therefore covers exactly the face once
    /// shown.
    /// </summary>
    static SceneObject BuildCard() => new("Card")
    {
        Place = Place.Centre(CardObj.CARD_SIZE_BASE_W, CardObj.CARD_SIZE_BASE_H),
        Components =
        {
            new CardObj(),
            new CardShadow { TakesTaps = false },
            new CardGuide
            {
                [CardObj.DEFAULT_STATE] = new(),
                [CardObj.BLINK_STATE] = new() { Frame = 1, Pulse = 0.65f, PulseSeconds = 1.2f },
                [CardObj.BLACK_STATE] = new() { Shade = 0.45f },
                [CardObj.UPDOWN_STATE] = new() { Frame = 1, Nod = 20, NodSeconds = 0.6f },
            },
        },
        Children = { Face(CardObj.FACE_IMAGE_OBJ_NAME, new SceneObject(CardFace.GUIDE_IMAGE_OBJ_NAME)
        {
            Place = Place.Fill(),
            Components = { new Picture { Alpha = 0, TakesTaps = false } },
        }) },
    };

    /// <summary>
    /// The stamp plays by itself when the slip appears: it shrinks from 1.6 to 0.92, swings to 1.05
    /// and settles at 1 after 0.36 seconds.
    /// </summary>
    static SceneObject BuildYakuPanel() => new("Yaku")
    {
        Place = Place.Centre(YakuPanelSize.X, YakuPanelSize.Y),
        Components =
        {
            new YakuObj(),
            new Picture { TakesTaps = false },
            new ClipPlayer
            {
                PlaysAtStart = YakuObj.Stamp,
                [YakuObj.Stamp] = new Clip(0.36f) { Track.Scale("", new(0, 1.6f), new(0.18f, 0.92f, Ease.InCubic), new(0.26f, 1.05f), new(0.36f, 1)) },
            },
        },
        Children =
        {
            new SceneObject(YakuObj.OVERIMAGE_NAME) { Place = Place.Fill(), Components = { new Group(), new Picture { TakesTaps = false } } },
        },
    };

    static SceneObject BuildYakuCard() => new("YakuCard")
    {
        Place = Place.Centre(FaceSize.X, FaceSize.Y),
        Components = { new YakuCardObj(), new Animator(Pop) },
        Children = { Face(YakuCardObj.FACE_IMAGE_OBJ_NAME) },
    };

    static SceneObject Face(string name, params IEnumerable<SceneObject> children) => new(name)
    {
        Place = Place.Centre(FaceSize.X, FaceSize.Y),
        Components = { new Picture { TakesTaps = false }, new CardFace() },
        Children = { children },
    };
}
