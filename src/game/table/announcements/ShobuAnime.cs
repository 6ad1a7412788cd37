namespace Zuvanta.Table;

/// <summary>The great call "shobu", with which a player takes the points and ends the round.</summary>
public sealed class ShobuAnime : StagedView
{
    public const float SOUND_DELAY = 0.4f;

    public required SceneObject allParent;

    /// <summary>The call with an animation of its own, whose length is that of the whole call.</summary>
    public required SceneObject logoObj;

    public static ShobuAnime? GetInstance() => Stage.Find<ShobuAnime>();

    /// <inheritdoc cref="KoikoiAnime.Show"/>
    public void Show(int player, Action listener)
    {
        Run(SoundCoroutine(GameKoikoi2.GetSeat(player)));
        Run(ShowCoroutine(listener));
    }

    protected override void OnWake()
    {
        base.OnWake();
        SetAlpha(allParent, 0);
        SetCatching(allParent, false);
        logoObj.ActiveSelf = false;
    }

    Steps ShowCoroutine(Action listener)
    {
        onClose = listener;
        SetAlpha(allParent, 1);
        SetCatching(allParent, true);
        Claim(true, true);
        logoObj.ActiveSelf = true;
        yield return Wait.Frame;
        if (logoObj.Get<Animator>() is { } animation) yield return Wait.For(new WaitForAnimation(animation));
        logoObj.ActiveSelf = false;
        SetAlpha(allParent, 0);
        SetCatching(allParent, false);
        Close();
    }

    static Steps SoundCoroutine(int seat)
    {
        yield return Wait.Seconds(SOUND_DELAY);
        GameVoice.OfSeat(seat)?.Play(GameVoice.VoiceType.Shobu, 1);
        CommonSE.PlaySE(SEType.s_shoubu);
    }
}
