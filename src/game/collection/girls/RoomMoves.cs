namespace Zuvanta.Collection;

/// <summary>How the pages and lists of the girls' room come in; they leave by the same way backwards.</summary>
static class RoomMoves
{
    const float Seconds = 1 / 6f, Rise = 24;

    /// <summary>New content of a page rises a little and fades in.</summary>
    public static readonly AnimationStates Page = Sliding(Track.Y("", new(0, -Rise), new(Seconds, 0, Ease.OutCubic)));

    public static readonly AnimationStates Appearing = Sliding();

    /// <summary>Lets a part go back to where it came from, and waits until it has gone. The next activation plays forwards again.</summary>
    public static Steps PlayBack(Animator? animator)
    {
        if (animator == null) yield break;
        animator.SpeedParameter = -1;
        animator.Play(PanelMoves.SlideIn, 1);
        yield return Wait.Until(() => animator.NormalizedTime <= 0);
    }

    static AnimationStates Sliding(params IEnumerable<Track> more)
    {
        var clip = new Clip(Seconds) { Track.Alpha("", new(0, 0), new(Seconds, 1)) };
        foreach (var track in more) clip.Add(track);
        return new() { [PanelMoves.SlideIn] = clip };
    }
}
