namespace Zuvanta.Match;

// What raids, missions and the extra rules of rooms count in a match.
public sealed partial class GameKoikoi2
{
    /// <summary>The mission counter for a call of koi-koi.</summary>
    const int MissionKoikoi = 13;

    /// <summary>Adds to a mission counter; matches without a server count nothing.</summary>
    public Steps SendMissionCoroutine(int vid, int value)
    {
        yield break;
    }

    Steps SendYakuMissionsCoroutine()
    {
        yield break;
    }

    /// <summary>The damage that a match does in a raid; each event counts it its own way.</summary>
    int RaidCalcDamagePoint(bool isWin, bool isGiveUp) => 0;

    Steps RaidShowGameEndCoroutine(bool isWin, bool isGiveUp)
    {
        yield break;
    }

    void RuleExtraRoundInit() { }

    bool RuleExtraCheckYaku(int player) => false;
}
