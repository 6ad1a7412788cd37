/*
 * Keeps the lines as a list and checks by reflection that each occasion is, case included, the
 * name of a public field of JSONVoiceItems.
 */
namespace Zuvanta.Server.Tables;

/// <summary>Every line that each of the girls can say.</summary>
sealed class VoiceTable : List<VoiceLine>, ITable
{
    public static string Name => "voices";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        var occasions = typeof(JSONVoiceItems).GetFields().Select(static field => field.Name).ToHashSet();
        foreach (var line in this)
            if (!occasions.Contains(line.Occasion)) yield return $"Nobody speaks on the occasion \"{line.Occasion}\".";
    }
}
