namespace Zuvanta.Api;

/// <summary>Reports how far players come to whoever advertises the game. Nobody does, so that it only goes into the log.</summary>
public static class AttributionEventsScript
{
    public static void SendEventForHome() => Send("af_tutorial_completion");

    public static void SendEventForRank2() => Send("af_level_achieved");

    static void Send(string name) => DebugLogger.Log($"Event: {name}");
}
