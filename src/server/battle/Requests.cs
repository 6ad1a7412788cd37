using System.Text.Json;

namespace Zuvanta.Server.Battle;

// What games ask. The names are the keys of their messages; what isn't read here is left out.

sealed class AuthorizeInput
{
    public string user_id = "", app_user_key = "";
}

sealed class RoomInfoInput
{
    public string[] rooms_type = [];
}

sealed class EntryInput
{
    public string room_type = "", event_id = "", password = "";
    public int expire = 600, battle_mode;

    /// <summary>Whether a computer player will do if nobody comes.</summary>
    public bool use_com = true;
}

sealed class PutMessage
{
    public PutInput data = new();
}

sealed class PutInput
{
    /// <summary>The move, which is the last of them.</summary>
    public string[] coord = [];

    /// <summary>Who moves. That may be a seat that the sender plays for somebody else.</summary>
    public string now_uid = "";

    public JsonElement? extra;
}

sealed class RoomDataMessage
{
    public Data room_data = new();

    public sealed class Data
    {
        public Stamp stamp = new();
    }

    public sealed class Stamp
    {
        public string stampID = "";
    }
}
