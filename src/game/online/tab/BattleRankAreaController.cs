using MVP = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.MVP;

namespace Zuvanta.Online;

/// <summary>The stair of all battle ranks: who leads each of them, and where the player stands.</summary>
public sealed class BattleRankAreaController : Component
{
    /// <summary>Where the girls stand; somebody may have left while they were still hopping.</summary>
    float[]? heights;

    /// <summary>From the first rank.</summary>
    public required RankSlot[] Slots { get; init; }

    /// <summary>Shown while all ranks are being counted.</summary>
    public required SceneObject Counting { get; init; }

    /// <summary>Shows what the server has last told; the girls come up the stair one after the other.</summary>
    public void Show()
    {
        const float hop = 0.04f, rise = 0.25f;
        if (OutGameAPIDataManager.instance is not { userDataFromServer.user_data.profile: { } profile, battleInfo: var info }) return;
        var leaders = info?.mvp ?? new MVP();
        string own = profile.main_character.Substring(1, 3);
        Counting.ActiveSelf = leaders.aggregate;
        heights ??= [.. Slots.Select(static slot => slot.Face.Rect.Position.Y)];
        for (int i = 0; i < Slots.Length; i++)
        {
            string? leader = leaders.mvp_char_id.ElementAtOrDefault(i);
            bool isOwn = profile.battle_rank == i + 1;
            Slots[i].Show(FaceOf(leader), isOwn ? $"Chara_{own}/Chara_{own}_icon[Chara_{own}_icon_outLine]" : null, leaders.aggregate || leader == MVP.Counting);
            var face = Slots[i].Face.Object;
            float height = heights[i], start = (isOwn ? Slots.Length : i) * hop;
            var group = face.GetOrAdd<Group>();
            group.Alpha = 0;
            Tween.Value(face, "hop", -start, rise, start + rise, time =>
            {
                float part = Math.Clamp(time / rise, 0, 1);
                group.Alpha = part;
                face.Rect.Position = face.Rect.Position with { Y = height + 30 * MathF.Sin(part * MathF.PI) };
            });
        }
    }

    static string? FaceOf(string? leader) => leader switch
    {
        null or "" or MVP.Counting => null,
        MVP.Everybody => "Battle/rankSlot_icon_all",
        MVP.Nobody => "Battle/rankSlot_icon_empty",
        _ => CharacterTable.Shared.FindVariation(OutGameAPIDataManager.instance?.getVariationIDFromCharID(leader) ?? "")?.IconAddress,
    };
}
