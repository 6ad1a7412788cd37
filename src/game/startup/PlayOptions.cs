using System.Globalization;

namespace Zuvanta.Startup;

/// <summary>What can be chosen on the command line.</summary>
static class PlayOptions
{
    public const string Usage = "usage: ./play [--level 0-6]   how strong the opponent is, from the easiest up; 3 unless given";

    const int UsualLevel = 3;

    public static int ReadLevel(string[] args)
    {
        if (args.Length == 0) return UsualLevel;
        if (args is not ["--level", var text]) throw new FormatException($"Unknown option: {string.Join(' ', args)}");
        int top = Think.charactorLevelIDs.Length - 1;
        return int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int level) && level <= top
            ? level
            : throw new FormatException($"There is no level \"{text}\".");
    }
}
