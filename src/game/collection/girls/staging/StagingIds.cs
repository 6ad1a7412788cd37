using System.Globalization;

namespace Zuvanta.Collection;

/// <summary>How voices, movements and background effects are numbered, and where their pictures are.</summary>
static class StagingIds
{
    const string Random = OutGameAPIDataManager.JSONEffectSetting.Random, None = OutGameAPIDataManager.JSONEffectSetting.None;

    const string Icon = "GatyaIcon/GatyaIcon_";

    /// <summary>Digits of a whole voice id: 3, the girl and the line.</summary>
    public const int VoiceLength = 8;

    /// <summary>Under which the game remembers that the player has seen an option.</summary>
    public static string SeenKey(string girl, string option) => $"{girl}_{option}";

    public static bool IsOf(string voice, string girl) => voice.Length == VoiceLength && voice.Substring(1, 3) == girl;

    /// <summary>Movements may come without their leading zeros.</summary>
    public static string FullMotion(string motion) =>
        motion is not (Random or None) && int.TryParse(motion, CultureInfo.InvariantCulture, out int number) ? number.ToString("D4") : motion;

    public static string VoiceIcon(string voice) => Icon + VoiceItem(voice);

    public static string MotionIcon(string motion) => Icon + MotionItem(motion);

    public static string BackgroundIcon(string effect) => Icon + BackgroundItem(effect);

    /// <summary>The name of a voice among the items' pictures.</summary>
    public static string VoiceItem(string voice) => "voice_" + (voice is Random or None ? "random" : voice.Length == VoiceLength ? voice[4..] : voice);

    public static string MotionItem(string motion) => "Motion_" + (motion is Random or None ? "random" : FullMotion(motion));

    public static string BackgroundItem(string effect) => "Skill_eff_" + (effect.Length <= 2 ? "random" : effect);
}
