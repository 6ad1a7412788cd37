namespace Zuvanta.Server.Endpoints;

/// <summary>What the girls say, to be listened to at leisure.</summary>
sealed class VoiceEndpoints : IEndpointFamily
{
    /// <summary>A line comes with a level.</summary>
    const int ByLevel = 1;

    /// <summary>In place of a line that the player hasn't got yet.</summary>
    const string Untold = "？？？";

    public void Declare(EndpointList list)
    {
        list.Get("voice/play_list", Access.Player, ListOwn);
        list.Ask<PlayVoicePostFormat, string>("voice/play", Access.GameOfPlayer, static (_, _) => "");
        list.Get("voice/list", Access.Anyone, ListAll);
    }

    static GetVoicePlayListResponse ListOwn(Call call)
    {
        string girl = call.QueryGirl("char_id");
        int level = call.Player.Get<Companions>().bonds.TryGetValue(girl, out var bond) ? call.Tables.LevelOf(bond) : 0;
        // Who supports a girl hears all that she says.
        bool isSupporter = call.Player.Get<Supports>().girls.Contains(girl);
        VoicePlayListItem Item(string number, string text, int needed) => new()
        {
            voice_id = GameTables.VoiceOf(girl, number),
            voice_text = needed > level && !isSupporter ? Untold : text,
            name = text,
            locked = needed > level,
            can = true,
            disp = true,
        };
        return new()
        {
            home_voice = [.. Snapshot.HomeVoicesOf(call.Tables, girl).Select(line => Item(line.voice_id[4..], line.serifu, line.char_level))],
            battle_voice = [.. call.Tables.Voices.Select(line => Item(line.Number, line.SaidBy(call.Tables.Girls[girl]), line.Level))],
        };
    }

    static Dictionary<string, VoiceInfoJSONFormat> ListAll(Call call) => call.Tables.Voices.ToDictionary(static line => line.Number, static line => new VoiceInfoJSONFormat
    {
        text = line.Text,
        condition = new() { type = ByLevel, value = line.Level },
    });
}
