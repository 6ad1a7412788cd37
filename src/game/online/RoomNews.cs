using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>Takes over what the battle server tells of the player and the room into the records that the whole game reads.</summary>
static class RoomNews
{
    /// <summary>Before a new connection nothing of the last one may be left.</summary>
    public static void Forget()
    {
        GlobalStates.networkDataUserInfo.Clear();
        GlobalStates.networkDataRoomObj.Clear();
        GlobalStates.networkDataSetting.Clear();
    }

    /// <param name="isUpdate">The room may leave out what never changes.</param>
    public static void ReadRoom(JsonElement message, bool isUpdate)
    {
        if (JsonRecord.Find(message, "room_obj") is not { ValueKind: JsonValueKind.Object } room) return;
        GlobalStates.networkDataRoomObj.ReadJson(room, isUpdate);
        if (JsonRecord.Find(room, "setting") is { ValueKind: JsonValueKind.Object } settings) GlobalStates.networkDataSetting.ReadJson(settings);
    }

    /// <summary>Reads the answer to a login: who the player is, and what was left unfinished.</summary>
    public static Welcome ReadWelcome(JsonElement message)
    {
        // Even a 0 here is a refusal.
        if (message.TryGetProperty("err", out var error)) return new(false, error.ValueKind == JsonValueKind.Number ? error.GetInt32() : -1);
        var reserved = GlobalStates.networkReservedRoom;
        reserved.Clear();
        if (JsonRecord.Find(message, "reserved_room") is { } told) reserved.ReadJson(told);
        ReadRoom(message, isUpdate: false);
        if (JsonRecord.Find(message, "user_info") is { } user) GlobalStates.networkDataUserInfo.ReadJson(user);
        return new(JsonRecord.Find(message, "auth") is { ValueKind: JsonValueKind.True }, null);
    }

    /// <summary>Sets up the game for the match in the room, new or taken up again.</summary>
    public static void PrepareGame()
    {
        var room = GlobalStates.networkDataRoomObj;
        var states = GlobalStates.gameStates;
        states.Init(Think.RuleType.Koikoi, false);
        states.gameMode = room.friend ? GameStates2.GameMode.NetworkFriends : GameStates2.GameMode.NetworkRating;
        for (int teban = 0; teban < states.playerCharactorIDs.Length; teban++)
            states.playerCharactorIDs[teban] = Think.GetCharactorIDWithLevel(room.GetComLevelWithTeban(teban));
    }

    /// <param name="IsKnown">The server lets the player in.</param>
    /// <param name="Error">Why it can't even tell; none if it can.</param>
    public readonly record struct Welcome(bool IsKnown, int? Error);
}
