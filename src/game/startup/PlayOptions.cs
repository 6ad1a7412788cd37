/*
 * Turns the command line into one checked set of options. Read walks the arguments once, leaves
 * levels and addresses to their own readers, and at the end checks which options go together. What
 * it returns therefore has a server with keys or neither of them, and no server for practice,
 * which is what Opening goes by. Bad input ends in a FormatException whose message names the
 * argument.
 */
using System.Globalization;

namespace Zuvanta.Startup;

/// <summary>What can be chosen on the command line.</summary>
sealed class PlayOptions
{
    public const string Usage = """
        usage: ./play [--level 0-6] [--practice | --server URL --keys FILE]
          --level      how strong the opponent is, from the easiest up; 3 unless given
          --practice   a match without an account and without a server
          --server     play on a server elsewhere; FILE is its keys.json
        """;

    public int Level { get; private set; } = 3;

    public bool IsPractice { get; private set; }

    /// <summary>Address of a server elsewhere, and the file with its keys; none for the one in the game's own process.</summary>
    public Uri? Server { get; private set; }

    /// <inheritdoc cref="Server"/>
    public string? Keys { get; private set; }

    public static PlayOptions Read(string[] args)
    {
        var options = new PlayOptions();
        for (int i = 0; i < args.Length; i++)
        {
            // Moves the loop itself on to the value, so the switch doesn't take it for an option.
            // If "--level" comes last, i ends one past the array and args[i - 1] still names the
            // option.
            string Value() => ++i < args.Length ? args[i] : throw new FormatException($"{args[i - 1]} needs a value.");
            switch (args[i])
            {
                case "--level": options.Level = ReadLevel(Value()); break;
                case "--practice": options.IsPractice = true; break;
                case "--server": options.Server = ReadAddress(Value()); break;
                case "--keys": options.Keys = Value(); break;
                default: throw new FormatException($"Unknown option: {args[i]}");
            }
        }
        if ((options.Server == null) != (options.Keys == null)) throw new FormatException("--server and --keys belong together.");
        if (options is { IsPractice: true, Server: not null }) throw new FormatException("Practice needs no server.");
        return options;
    }

    static int ReadLevel(string text)
    {
        int top = Think.charactorLevelIDs.Length - 1;
        // NumberStyles.None takes digits only, so "-1" and " 3" fail to parse and just the upper
        // end is left to check.
        return int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int level) && level <= top
            ? level
            : throw new FormatException($"There is no level \"{text}\".");
    }

    /// <summary>
    /// Being absolute isn't enough: "localhost:8080" parses with "localhost" as its scheme and is
    /// turned down.
    /// </summary>
    static Uri ReadAddress(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var url) && (url.Scheme == Uri.UriSchemeHttp || url.Scheme == Uri.UriSchemeHttps)
            ? url
            : throw new FormatException($"\"{text}\" is no web address.");
}
