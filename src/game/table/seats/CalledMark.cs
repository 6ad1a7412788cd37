namespace Zuvanta.Table;

/// <summary>Reminds everybody of who has called koi-koi in this round, and how often.</summary>
sealed class CalledMark : Component
{
    public required int seat;
    public required SceneObject mark;

    int shown = -1;

    protected override void OnFrame()
    {
        int calls = GlobalStates.gameStates.koikoiCount[GameKoikoi2.GetSeat(seat)];
        if (calls == shown) return;
        shown = calls;
        mark.ActiveSelf = calls > 0;
        mark.Find<Label>("text")!.Text = calls > 1 ? $"こいこい×{calls}" : "こいこい";
    }
}
