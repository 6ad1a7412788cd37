using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>How each player of the present game appears, and the terms of battles against the computer.</summary>
public sealed partial class NetworkDataSetting
{
    /// <summary>Key of the computer's appearance.</summary>
    public const string COM_USER_ID = "com";

    const string StoryKey = "setting";

    /// <summary>Whether the record is complete; until then players appear as guests.</summary>
    public bool IsRead { get; set; }

    /// <summary>By user id; the computer is <see cref="COM_USER_ID"/>.</summary>
    public Dictionary<string, Settings> setting = [];

    /// <summary>Answer to the start of a raid battle: 0 if it may begin.</summary>
    public int err;

    public int raid_com_level;
    public float raid_damega_value, raid_support_damage_value;
    public string raid_battle_pass = "";
    public int raid_remain_hp, raid_max_hp;
    public float raid_win_bonus_value, raid_koikoi_bonus_value, raid_variation_bonus_value;
    public int raid_add_koikoi_cnt_bonus, raid_add_last_bonus;
    public int story_com_level;
    public int story_rounds;
    public GameStates2.StorySeedMode story_seed_mode;

    public NetworkDataSetting() => Clear();

    public void Clear()
    {
        IsRead = false;
        setting = [];
        SetStory(new());
        SetRaid(new() { err = -1 });
    }

    /// <summary>Takes over the players of a room or of a match against the computer, and the terms of a story battle.</summary>
    public void ReadJson(JsonElement settings)
    {
        Clear();
        IsRead = JsonRecord.TryRead(() =>
        {
            foreach (var player in settings.EnumerateObject())
            {
                if (player.Value.ValueKind == JsonValueKind.Null) continue;
                if (player.Name == StoryKey) SetStory(JsonRecord.Read<StoryBattle>(player.Value));
                else setting[player.Name] = JsonRecord.Read<Settings>(player.Value);
            }
        });
    }

    /// <summary>Takes over the players and the terms of a raid battle.</summary>
    public void ReadJsonRaidBattle(string userID, JsonElement reply)
    {
        Clear();
        var raid = new RaidBattleStartResponse { err = err };
        IsRead = JsonRecord.TryRead(() => JsonRecord.Fill(raid, reply));
        if (raid.user_setting != null) setting[userID] = raid.user_setting;
        if (raid.com_setting != null) setting[COM_USER_ID] = raid.com_setting;
        SetRaid(raid);
    }

    public Settings? GetSettingsWithUID(string uid) => setting.GetValueOrDefault(uid);

    public string GetBGMFileNameWithUID(string uid) => GetSettingsWithUID(uid)?.bgm ?? "";

    public string GetBGFileNameWithUID(string uid) => GetSettingsWithUID(uid)?.bg ?? "";

    public string GetBackStringWithUID(string uid) => GetSettingsWithUID(uid)?.back ?? "";

    public IReadOnlyDictionary<string, int> GetBadgeInfoWithUID(string uid) => GetSettingsWithUID(uid)?.badge_info ?? [];

    public string GetUserEventIDWithUID(string uid) => GetSettingsWithUID(uid)?.user_event_id ?? "";

    void SetStory(StoryBattle story)
    {
        story_com_level = story.com_level;
        story_rounds = story.rounds;
        story_seed_mode = (GameStates2.StorySeedMode)story.seed_mode;
    }

    void SetRaid(RaidBattleStartResponse raid)
    {
        err = raid.err;
        raid_com_level = raid.com_level;
        raid_damega_value = raid.damega_value;
        raid_support_damage_value = raid.support_damage_value;
        raid_battle_pass = raid.battle_pass;
        raid_remain_hp = raid.remain_hp;
        raid_max_hp = raid.max_hp;
        raid_win_bonus_value = raid.win_bonus_value;
        raid_koikoi_bonus_value = raid.koikoi_bonus_value;
        raid_variation_bonus_value = raid.variation_bonus_value;
        raid_add_koikoi_cnt_bonus = raid.add_koikoi_cnt_bonus;
        raid_add_last_bonus = raid.add_last_bonus;
    }
}
