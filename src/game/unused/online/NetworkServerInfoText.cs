namespace Zuvanta.Online;

/// <summary>Lets a text tell how busy the battle server is.</summary>
public sealed class NetworkServerInfoText : Component
{
    /// <summary>Gets the number of players who are connected, and of rooms in which they play.</summary>
    public string Format { get; init; } = "接続 {0}人　対戦 {1}組";

    protected override void OnFrame()
    {
        if (NetworkGame.GetInstance() is { } connection)
            Get<Label>()!.Text = string.Format(Format, connection.networkConnectCount, connection.networkRoomCount);
    }
}
