using System.Numerics;

namespace Zuvanta.Table;

/// <summary>Brings the table's furniture in at the start of a round and takes it away at its end.</summary>
public sealed class KoikoiFirstAnime : Component
{
    public const float ANIME_DURATION = 0.5f;
    public const float ANIME_INTERVAL = 0.25f;
    public const string SCALE_EASETYPE = "linear";
    public const string POSITION_EASETYPE = "easeOutQuad";

    const string MoveName = "position", FadeName = "alpha", ScaleName = "scale";

    // Each pair: where the piece waits, and where it stands during play.
    public static readonly Vector2[] gameTableBGScale = [new(1.8f, 1.8f), new(1, 1)];
    public static readonly Vector2[] stockTableUp0Position = [new(1300, 0), new(0, 0)];
    public static readonly Vector2[] stockTableDown0Position = [new(1300, 0), new(0, 0)];
    public static readonly Vector2[] stockTableUp1Position = [new(-1300, 0), new(0, 0)];
    public static readonly Vector2[] stockTableDown1Position = [new(-1300, 0), new(0, 0)];
    public static readonly Vector2[] gameState0Position = [new(759, -256), new(-541, -256)];
    public static readonly Vector2[] gameState1Position = [new(-1209, 374), new(91, 374)];
    public static readonly Vector2[] headBGPosition = [new(0, 435), new(0, -65)];

    /// <summary>Everything below, for fading out as one.</summary>
    public required SceneObject allParent;

    /// <summary>The mat.</summary>
    public required SceneObject gameTableBG;

    /// <summary>The shelves for captured cards: upper and lower one of the own seat, then of the opponent's.</summary>
    public required SceneObject stockTableUp0, stockTableDown0, stockTableUp1, stockTableDown1;

    public required SceneObject gameState0, gameState1;
    public required SceneObject headBG;

    public bool isShow { get; private set; }

    public static KoikoiFirstAnime? GetInstance() => Stage.Find<KoikoiFirstAnime>();

    /// <summary>Puts everything at its starting place at once.</summary>
    public void StateReset()
    {
        SetAlpha(allParent, 1);
        SetAlpha(gameTableBG, 0);
        Tween.Stop(gameTableBG, ScaleName);
        gameTableBG.Rect.Scale = gameTableBGScale[0];
        Put(stockTableUp0, stockTableUp0Position);
        Put(stockTableDown0, stockTableDown0Position);
        Put(stockTableUp1, stockTableUp1Position);
        Put(stockTableDown1, stockTableDown1Position);
        Put(gameState0, gameState0Position);
        Put(gameState1, gameState1Position);
        Put(headBG, headBGPosition);
        isShow = false;
    }

    /// <summary>Mat, seats and shelves.</summary>
    public Steps FirstInCoroutine()
    {
        SetBlur(true);
        if (isShow) yield break;
        isShow = true;
        SetAlpha(allParent, 1);
        Tween.Value(gameTableBG, ScaleName, gameTableBGScale[0], gameTableBGScale[1], ANIME_DURATION, scale => gameTableBG.Rect.Scale = scale, Ease.Named(SCALE_EASETYPE));
        Fade(gameTableBG, 0, 1);
        yield return Wait.Seconds(ANIME_DURATION);
        Move(gameState0, gameState0Position);
        Move(gameState1, gameState1Position);
        yield return Wait.Seconds(ANIME_INTERVAL);
        Move(stockTableUp0, stockTableUp0Position);
        Move(stockTableDown1, stockTableDown1Position);
        yield return Wait.Seconds(ANIME_INTERVAL);
        Move(stockTableDown0, stockTableDown0Position);
        Move(stockTableUp1, stockTableUp1Position);
        yield return Wait.Seconds(ANIME_DURATION);
    }

    /// <summary>The header, once the points have been counted. It comes anew also after a deal that didn't count, while the rest still stands.</summary>
    public Steps FirstInCoroutine2()
    {
        Move(headBG, headBGPosition);
        yield return Wait.Seconds(ANIME_DURATION);
    }

    public Steps EndOutCoroutine()
    {
        SetBlur(false);
        if (!isShow) yield break;
        Fade(allParent, 1, 0);
        yield return Wait.Seconds(ANIME_DURATION);
        isShow = false;
    }

    protected override void OnStart() => StateReset();

    void SetBlur(bool sw)
    {
        if (ScreenBG.GetInstance() is { } stage) stage.Run(stage.SetBlurCororutine(sw, ScreenBG.COVER_DURATION_DEFAULT));
    }

    static void Put(SceneObject piece, Vector2[] way)
    {
        Tween.Stop(piece, MoveName);
        piece.Rect.Position = way[0];
    }

    static void Move(SceneObject piece, Vector2[] way) =>
        Tween.Value(piece, MoveName, way[0], way[1], ANIME_DURATION, position => piece.Rect.Position = position, Ease.Named(POSITION_EASETYPE));

    static void Fade(SceneObject piece, float from, float to) => piece.GetOrAdd<Group>().FadeTo(FadeName, from, to, ANIME_DURATION);

    static void SetAlpha(SceneObject piece, float alpha)
    {
        Tween.Stop(piece, FadeName);
        piece.GetOrAdd<Group>().Alpha = alpha;
    }
}
