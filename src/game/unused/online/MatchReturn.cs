namespace Zuvanta.Online;

/// <summary>Connects anew from the table and takes the match up again, without the way through the battle tab.</summary>
public sealed class MatchReturn : Component
{
    const float PauseSeconds = 3;

    static GameKoikoi2 Match => GameKoikoi2.GetInstance()!;

    public void TestStartCheckContinueLogin()
    {
        Match.SetMode(GameKoikoi2.Mode.None);
        Object.GetOrAdd<NetworkGameEntry>().TestStartCheckContinueLogin();
    }

    protected override void OnWake()
    {
        var entry = Object.GetOrAdd<NetworkGameEntry>();
        entry.OnContinueGame += () => Run(ContinueCoroutine());
        entry.OnLogin += Refuse;
        entry.OnErrorResponseInitAuthorize_AuthError += Refuse;
        entry.OnErrorResponseInitAuthorize_ClientError += static _ => Refuse();
        entry.OnContinueFriendlyRoom += static _ => Refuse();
    }

    /// <summary>There is no match to go back to.</summary>
    static void Refuse() => Match.NetworkErrorMsgBox("対戦が続行できません", 0);

    static Steps ContinueCoroutine()
    {
        yield return Wait.Seconds(PauseSeconds);
        Match.IsNetworkNotDisconnect = true;
        Match.ChangeScene("GameKoikoi");
    }
}
