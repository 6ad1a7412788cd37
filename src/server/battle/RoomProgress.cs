using System.Text.Json;

namespace Zuvanta.Server.Battle;

/// <summary>How far a match has come, as it is stored.</summary>
sealed class RoomProgress
{
    public List<string> kifu = [];
    public JsonElement? extra;

    /// <summary>When somebody last left, in milliseconds.</summary>
    public long last_access_time;

    public string[] resigned = [];
}
