using System.Numerics;

namespace Zuvanta.Match;

// Turning over, flying and slamming.
public sealed partial class CardObj
{
    public const float FLIP_DURATION = 0.2f;
    public const float YAKUMATCH_SCALE_MAX = 10, YAKUMATCH_ALPHA_MIN = 0.5f;

    /// <summary>The face in the middle of a turn, when the card is seen from its edge.</summary>
    public static readonly Vector2 FLIP_MIN_SCALE = new(0.1f, 1);

    const string MoveAnime = "MoveAnime", RotateAnime = "RotateAnime", ScaleAnime = "ScaleAnime", AlphaAnime = "AlphaAnime", LiftAnime = "LiftAnime";

    /// <summary>At the top of its way a thrown card comes nearer by this part, and lies as many degrees askew.</summary>
    const float ThrowGrowth = 0.16f, ThrowTilt = 7;

    /// <summary>How far a throw curves upwards, as a part of its way and at most.</summary>
    const float ThrowCurve = 0.08f, LongestCurve = 46;

    /// <summary>How far a card stands out while it is held before its throw.</summary>
    const float HeldOut = 42;

    /// <summary>How much a card springs back from where it lands, and for how long: its sound has two knocks.</summary>
    const float Rebound = 0.08f, ReboundSeconds = 0.1f;

    /// <summary>From 0 on the table to 1 at the top of a throw; its shadow shows it.</summary>
    public float Height { get; private set; }

    /// <summary>Takes the card between two fingers; it stays there until it is thrown.</summary>
    public void PickUp() => Lift(HeldOut, FLIP_DURATION, Ease.OutCubic);

    public Steps FlipCoroutine(bool open, bool isPlaySE) => FlipCoroutine(open, FLIP_DURATION * GlobalStates.GetPlaySpeedRate(), isPlaySE);

    public Steps FlipCoroutine(bool open, float duration, bool isPlaySE)
    {
        if (IsOpen == open || IsFlipPlaying) yield break;
        IsFlipPlaying = true;
        IsOpen = open;
        if (isPlaySE) CommonSE.PlaySE(SEType.s_fuda02);
        if (duration > float.Epsilon)
        {
            var subject = GetFaceImageObj();
            float half = duration / 2;
            Tween.Value(subject, "", subject.Rect.Scale, FLIP_MIN_SCALE, half, scale => subject.Rect.Scale = scale, Ease.InCubic);
            yield return Wait.Seconds(half);
            ShowSide();
            Tween.Value(subject, "", FLIP_MIN_SCALE, Vector2.One, half, scale => subject.Rect.Scale = scale, Ease.OutCubic);
            yield return Wait.Seconds(half);
        }
        else ShowSide();
        IsFlipPlaying = false;
    }

    public Steps MovePositionCoroutine(float duration, Vector2 pos, bool open, float rotZ, float scale, bool isPlaySE, CardPutSEType cardPutSEType) =>
        MovePositionCoroutine(duration, pos, open, rotZ, scale, "easeOutQuad", isPlaySE, cardPutSEType);

    /// <summary>Flies to a place and turns over on the first half of the way.</summary>
    public Steps MovePositionCoroutine(float duration, Vector2 pos, bool open, float rotZ, float scale, string easeType, bool isPlaySE, CardPutSEType cardPutSEType)
    {
        if (open != IsOpen) Run(FlipCoroutine(open, duration / 2, false));
        yield return Wait.For(MovePositionCoroutine(duration, pos, rotZ, scale, easeType, isPlaySE, cardPutSEType));
    }

    /// <summary>Flies to a place of its parent. A new flight takes the place of the one that is under way.</summary>
    public Steps MovePositionCoroutine(float duration, Vector2 pos, float rotZ, float scale, string easeType, bool isPlaySE, CardPutSEType cardPutSEType)
    {
        Tween.Stop(Object, MoveAnime);
        Tween.Stop(Object, RotateAnime);
        Tween.Stop(Object, ScaleAnime);
        Throw(duration, pos, rotZ, scale, Ease.Named(easeType));
        if (isPlaySE) CommonSE.PlaySE(SEType.s_fuda01);
        yield return Wait.Seconds(duration);
        if (isPlaySE && cardPutSEType == CardPutSEType.CardGet) CommonSE.PlaySE(SEType.s_fuda03);
        if (isPlaySE && cardPutSEType != CardPutSEType.CardGetSpecial) Land(isCapture: cardPutSEType == CardPutSEType.CardGet);
        yield return Wait.Frame;
    }

    public Steps MoveSimplePositionCoroutine(float duration, Vector2 pos, string easeType)
    {
        Tween.Stop(Object, MoveAnime);
        Tween.Value(Object, MoveAnime, Rect.Position, pos, duration, position => Rect.Position = position, Ease.Named(easeType));
        yield return Wait.Seconds(duration);
        yield return Wait.Frame;
    }

    /// <summary>The slam with which a card completes a yaku: up to the player's eyes and down so that the table shakes.</summary>
    public Steps YakuMatchAnimeCoroutine(float upDuration, float downDuration)
    {
        const float shakeTime = 0.2f;
        var subject = GetFaceImageObj();
        var group = subject.GetOrAdd<Group>();
        Tween.Stop(subject, ScaleAnime);
        Tween.Stop(subject, AlphaAnime);

        void Swing(Vector2 scale, float from, float to, float duration)
        {
            Tween.Value(subject, ScaleAnime, subject.Rect.Scale, scale, duration, size => subject.Rect.Scale = size, Ease.InCubic);
            Tween.Value(subject, AlphaAnime, from, to, duration, alpha => group.Alpha = alpha, Ease.InCubic);
        }

        Swing(new(YAKUMATCH_SCALE_MAX), 1, YAKUMATCH_ALPHA_MIN, upDuration);
        yield return Wait.Seconds(upDuration);
        Swing(Vector2.One, YAKUMATCH_ALPHA_MIN, 1, downDuration);
        yield return Wait.Seconds(downDuration);
        CommonSE.PlaySE(SEType.s_fuda05);
        CardEffect.GetInstance()?.Show(Object);
        if (ShakeObj.GetInstance() is { } table) yield return Run(table.ShakeCoroutine(shakeTime));
        yield return Wait.Frame;
    }

    /// <summary>
    /// The curve decides how fast the card gets on; over the whole time it also rises, leans into its way and comes down again,
    /// so that a late curve lets it hover and then hit the table.
    /// </summary>
    void Throw(float duration, Vector2 pos, float rotZ, float scale, Func<float, float> ease)
    {
        Vector2 from = Rect.Position, size = Rect.Scale, way = pos - from;
        float curve = Math.Min(way.Length() * ThrowCurve, LongestCurve);
        float angle = Rect.Rotation, turn = CardMotion.ShortestTurn(angle, rotZ);
        float lean = ThrowTilt * Math.Clamp(-way.X / CARD_SIZE_BASE_W, -1, 1);
        Tween.Value(Object, MoveAnime, 0f, 1f, duration, x => Rect.Position = from + way * ease(x) + new Vector2(0, curve * Arc(x)));
        Tween.Value(Object, RotateAnime, 0f, 1f, duration, x => Rect.Rotation = x < 1 ? angle + turn * ease(x) + lean * Arc(x) : rotZ);
        Tween.Value(Object, ScaleAnime, 0f, 1f, duration, x =>
        {
            Height = Arc(x);
            Rect.Scale = Vector2.Lerp(size, new(scale), ease(x)) * (1 + ThrowGrowth * Height);
        });
        if (lift > 0) Lift(0, duration, ease);
    }

    void Lift(float height, float duration, Func<float, float> ease)
    {
        Tween.Stop(GetFaceImageObj(), LiftAnime);
        Tween.Value(GetFaceImageObj(), LiftAnime, lift, height, duration, value =>
        {
            lift = value;
            PlaceFace();
        }, ease);
    }

    void Land(bool isCapture)
    {
        var subject = GetFaceImageObj();
        Tween.Value(subject, ScaleAnime, 0f, 1f, ReboundSeconds, x => subject.Rect.Scale = new(1 + Rebound * Arc(x)));
        CardDust.GetInstance()?.Rise(this, isCapture);
    }

    static float Arc(float x) => 4 * x * (1 - x);
}
