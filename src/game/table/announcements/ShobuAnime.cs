namespace Zuvanta.Table;

/// <summary>The great call "shobu", with which a player takes the points and ends the round.</summary>
public sealed class ShobuAnime : FadingView
{
    public const float SOUND_DELAY = 0.4f;

    /// <summary>The call with an animation of its own, whose length is that of the whole call.</summary>
    public required SceneObject logoObj;

    public static ShobuAnime? GetInstance() => Stage.Find<ShobuAnime>();

    /// <inheritdoc cref="KoikoiAnime.Show"/>
    public void Show(int player, Action listener)
    {
        Run(SoundCoroutine(GameKoikoi2.GetSeat(player)));
        Run(PlayCoroutine(ShowCoroutine(), listener));
    }

    protected override void OnWake()
    {
        base.OnWake();
        logoObj.ActiveSelf = false;
    }

    Steps ShowCoroutine()
    {
        Appear();
        logoObj.ActiveSelf = true;
        yield return Wait.Frame;
        if (logoObj.Get<Animator>() is { } animation) yield return new WaitForAnimation(animation);
        logoObj.ActiveSelf = false;
    }

    static Steps SoundCoroutine(int seat)
    {
        yield return Wait.Seconds(SOUND_DELAY);
        GameVoice.OfSeat(seat)?.Play(GameVoice.VoiceType.Shobu, 1);
        CommonSE.PlaySE(SEType.s_shoubu);
    }
}
