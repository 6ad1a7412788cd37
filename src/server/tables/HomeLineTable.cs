/*
 * Holds the lines for the home screen and checks that each voice id starts with 3 and the girl's
 * id, the form that GameTables.VoiceOf builds.
 */
namespace Zuvanta.Server.Tables;

/// <summary>What the girls say at home.</summary>
sealed class HomeLineTable : List<HomeVoiceItem>, ITable
{
    public static string Name => "home-lines";

    public static bool IsOfRecords => true;

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        foreach (var line in this)
            if (!line.voice_id.StartsWith("3" + line.charactor_id, StringComparison.Ordinal)) yield return $"{line.voice_id} isn't a line of {line.charactor_id}.";
    }
}
