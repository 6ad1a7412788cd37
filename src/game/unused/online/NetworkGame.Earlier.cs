using System.Text.Json;

namespace Zuvanta.Online;

// From an earlier battle server, which knew the player's language and how a match can end without a card.
public sealed partial class NetworkGame
{
    /// <summary>What follows the server's address, by the language of the device.</summary>
    public static readonly IReadOnlyDictionary<string, string> languageQueries =
        new[] { "en", "ja", "fr", "de", "pt", "es" }.ToDictionary(static language => language, static language => "?lang=" + language);

    /// <summary>Hands on the next message, or tells that none has come.</summary>
    public Steps MessageCoroutine(Action failed, Action<JsonElement> heard)
    {
        yield return Patience.Until(() => resQueue.Count > 0 || !IsConnect);
        if (resQueue.TryDequeue(out var message)) heard(message);
        else failed();
    }

    /// <summary>Stands in the place of an action.</summary>
    public enum SasiteEndState { Toryo = -1, Timeup = -2, Draw = -3, Draw_Suggestion = -100, Draw_Rejection = -101 }
}
