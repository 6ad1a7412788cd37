using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>A friends' room that waits for the player.</summary>
public sealed class NetworkReservedRoom
{
    /// <summary>Empty when no room is reserved.</summary>
    public string password = "";

    public long expire;

    public void Clear() => JsonRecord.Copy(new NetworkReservedRoom(), this);

    /// <summary>Without a reservation the record is empty.</summary>
    public void ReadJson(JsonElement? reservedRoom)
    {
        Clear();
        if (reservedRoom is { } told) JsonRecord.TryRead(() => JsonRecord.Fill(this, told));
    }
}
