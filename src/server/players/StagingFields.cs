using System.Reflection;

namespace Zuvanta.Server.Players;

/// <summary>The fields of the staging records by their names, which are the keys of yaku and occasions.</summary>
static class StagingFields
{
    static readonly FieldInfo[] yaku = [.. typeof(JSONEffectItems).GetFields().Where(static field => field.FieldType == typeof(JSONEffectSetting))];

    public static IEnumerable<(string Yaku, JSONEffectSetting Setting)> OfYaku(JSONEffectItems items) =>
        yaku.Select(field => (field.Name, (JSONEffectSetting)field.GetValue(items)!));

    public static string[] GetVoices(JSONVoiceItems voices, string occasion) => (string[])FieldOf(occasion).GetValue(voices)!;

    public static void SetVoices(JSONVoiceItems voices, string occasion, string[] ids) => FieldOf(occasion).SetValue(voices, ids);

    static FieldInfo FieldOf(string occasion) => typeof(JSONVoiceItems).GetField(occasion)!;
}
