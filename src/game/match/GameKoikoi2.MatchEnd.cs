namespace Zuvanta.Match;

// The end of the match and what it reports.
public sealed partial class GameKoikoi2
{
    public Steps SendMissionCoroutine(int vid, int value)
    {
        yield break;
    }
}
