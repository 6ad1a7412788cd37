namespace Zuvanta.Table;

/// <summary>Reminds everybody of who has called koi-koi in this round, and how often.</summary>
sealed class CalledMark : Component
{
    public const float Width = 150;

    /// <summary>With the number of calls.</summary>
    const float CountedWidth = 200;

    public required int seat;
    public required SceneObject mark;

    int shown = -1;

    protected override void OnFrame()
    {
        int calls = GlobalStates.gameStates.koikoiCount[GameKoikoi2.GetSeat(seat)];
        if (calls == shown) return;
        shown = calls;
        mark.ActiveSelf = calls > 0;
        mark.Rect.Width = calls > 1 ? CountedWidth : Width;
        mark.Find<Label>("text")!.Text = calls > 1 ? $"こいこい×{calls}" : "こいこい";
    }
}
