/*
 * Shows one seat's logo for about 1.8 seconds: it shrinks from double size into place while it
 * fades in, stands for a second with voice and sound, then grows to four times its size as it
 * fades out. Show turns the engine's player number into a seat and hands ShowCoroutine to the
 * inherited PlayCoroutine together with the listener. Move only starts the tweens, so
 * ShowCoroutine waits out the same durations itself.
 */
namespace Zuvanta.Table;

/// <summary>The great call "koi-koi", from the side of the player who goes on.</summary>
public sealed class KoikoiAnime : FadingView
{
    public const float START_SCALE = 2, NEXT_SCALE = 1, END_SCALE = 4;
    public const float START_DURATION = 0.4f, NEXT_DURATION = 1, END_DURATION = 0.4f;

    /// <summary>The call of each seat, the own one first.</summary>
    public required SceneObject[] logoImages;

    public static KoikoiAnime? GetInstance() => Stage.Find<KoikoiAnime>();

    /// <param name="player">The engine's number of the player who calls.</param>
    public void Show(int player, Action listener) => Run(PlayCoroutine(ShowCoroutine(GameKoikoi2.GetSeat(player)), listener));

    protected override void OnWake()
    {
        base.OnWake();
        foreach (var logo in logoImages)
        {
            // At alpha 0 a logo that is switched on stays unseen until its first tween step.
            SetAlpha(logo, 0);
            logo.ActiveSelf = false;
        }
    }

    Steps ShowCoroutine(int seat)
    {
        Appear();
        var logo = logoImages[seat];
        logo.ActiveSelf = true;
        Move(logo, (0, 1), (START_SCALE, NEXT_SCALE), START_DURATION, Ease.InCubic);
        yield return Wait.Seconds(START_DURATION);
        GameVoice.OfSeat(seat)?.Play(GameVoice.VoiceType.Koikoi, 1);
        CommonSE.PlaySE(SEType.s_koikoi);
        yield return Wait.Seconds(NEXT_DURATION);
        Move(logo, (1, 0), (NEXT_SCALE, END_SCALE), END_DURATION, Ease.OutCubic);
        yield return Wait.Seconds(END_DURATION);
        logo.ActiveSelf = false;
    }

    static void Move(SceneObject logo, (float From, float To) alpha, (float From, float To) scale, float seconds, Func<float, float> ease)
    {
        var receiver = logo.GetOrAdd<TweenSceneObject>();
        // Tweens still running under these names would go on writing the same alpha and scale.
        Tween.Stop(logo, "alphaUpdate");
        Tween.Stop(logo, "scaleUpdate");
        Tween.Value(logo, "alphaUpdate", alpha.From, alpha.To, seconds, receiver.OnAlphaUpdate, ease);
        Tween.Value(logo, "scaleUpdate", scale.From, scale.To, seconds, receiver.OnScaleUpdate, ease);
    }
}
