using System.Text;

namespace Zuvanta.Server.Battle;

/// <summary>Keeps running matches in the database, so that players find them again after the server has been away.</summary>
static class RoomStore
{
    public static void Add(Transaction data, RoomRecord record) => data.Execute("INSERT INTO rooms VALUES (@1, @2)", record.room_id, Write(record));

    /// <summary>A match that has ended meanwhile stays away.</summary>
    public static void Save(Transaction data, string room, string progress) =>
        data.Execute("INSERT OR REPLACE INTO room_progress SELECT room_id, @2 FROM rooms WHERE room_id = @1", room, progress);

    /// <summary>False if the match isn't there any more.</summary>
    public static bool Remove(Transaction data, string room)
    {
        bool isThere = data.Find<string>("SELECT room_id FROM rooms WHERE room_id = @1", room) != null;
        data.Execute("DELETE FROM rooms WHERE room_id = @1", room);
        return isThere;
    }

    public static List<Room> Load(Transaction data) => data.List("SELECT rooms.value, room_progress.value FROM rooms LEFT JOIN room_progress USING (room_id)", static row =>
    {
        var room = new Room(Read<RoomRecord>(row.GetString(0)));
        if (!row.IsDBNull(1)) room.Replay(Read<RoomProgress>(row.GetString(1)));
        return room;
    });

    public static string Write(object record) => Encoding.UTF8.GetString(Json.Write(record));

    static T Read<T>(string text) => (T)Json.Read(Encoding.UTF8.GetBytes(text), typeof(T))!;
}
