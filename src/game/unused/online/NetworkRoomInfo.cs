namespace Zuvanta.Online;

/// <summary>A room in the list of those that one can watch. The names are the keys of the server's message.</summary>
public sealed class NetworkRoomInfo
{
    /// <summary>How many actions there were.</summary>
    public int tesu;

    /// <summary>A computer player is in it.</summary>
    public bool bot;

    public string room_id = "", room_type = "";
    public List<User> user = [];

    public sealed class User
    {
        public string name = "";
        public int rating;
        public bool bot;
        public string user_id = "";
    }
}
