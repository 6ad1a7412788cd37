namespace Zuvanta.Server.Battle;

/// <summary>Matches of the festival that is on, as far as it is played against others.</summary>
sealed class FestivalContest : Contest
{
    public override bool Admits(Work work, Player player) => FestivalEntry.IsCovered(work, player, KindNow(work));

    public override void Begin(Work work, Player player, RoomRecord room)
    {
        FestivalEntry.Take(work, player, KindNow(work));
        room.setting![player.Id].user_event_id = room.event_id;
        foreach (var side in room.setting.Values) side.bgm = KindNow(work).Music;
    }

    protected override bool IsOpen(Work work, string id) => KindNow(work) is { IsRaid: false } kind && kind.Id == id;

    static FestivalTable.Kind KindNow(Work work) => work.Tables.Get<FestivalTable>().At(work.Now).Kind;
}
