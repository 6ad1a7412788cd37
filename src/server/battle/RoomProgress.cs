using System.Text.Json;

namespace Zuvanta.Server.Battle;

/// <summary>How far a match has come, as it is stored.</summary>
sealed class RoomProgress
{
    public List<string> kifu = [];
    public JsonElement? extra;
    public string[] resigned = [];
}
