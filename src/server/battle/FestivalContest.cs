namespace Zuvanta.Server.Battle;

/// <summary>Matches of the festival that is on, as far as it is played against others.</summary>
sealed class FestivalContest : Contest
{
    /// <summary>Tells a game to which screen its match leads back.</summary>
    public const string BackToFestival = "event";

    public override bool Admits(Work work, Player player) => FestivalEntry.IsCovered(work, player, KindNow(work));

    public override void Begin(Work work, Player player, RoomRecord room)
    {
        FestivalEntry.Take(work, player, KindNow(work));
        var own = room.setting![player.Id];
        (own.user_event_id, own.back) = (room.event_id, BackToFestival);
        foreach (var side in room.setting.Values) side.bgm = KindNow(work).Music;
    }

    protected override bool IsOpen(Work work, string id) => KindNow(work) is { IsRaid: false } kind && kind.Id == id;

    static FestivalTable.Kind KindNow(Work work) => work.Tables.Get<FestivalTable>().At(work.Now).Kind;
}
