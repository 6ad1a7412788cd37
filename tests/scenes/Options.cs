/*
 * Turns the words of the command line into the settings that Program, Shots and StoryShots read.
 * Read walks through the words once, lets options with a value take the following word, and checks
 * the combination at the end. Whatever it can't use ends in a FormatException, whose message
 * Program prints above the usage. The properties have private setters, so after Read only the list
 * of taps can still change.
 */
using System.Globalization;

namespace Zuvanta.Scenes;

/// <summary>What the command line asks for.</summary>
sealed class Options
{
    public const string Usage = """
        usage: tools/scenes                     lists the scenes and opens a window to choose from
               tools/scenes NAME                opens one in a window
               tools/scenes NAME --shots DIR --at 0.5,1,2 [--size 1080x1920] [--headless] [--tap TIME:OBJECT]...
                                                saves pictures at these seconds and ends
               tools/scenes NAME --listen FILE.wav --at SECONDS [--tap TIME:OBJECT]...
                                                records what is heard until then, and tells how loud it is
               tools/scenes story ID --shots DIR [--sheet] [--way 12w]
                                                saves a picture of every message, or sheets with many; the way tells which
                                                answers to give, and w, l or d for a match that is won, lost or drawn
        """;

    public string? Name { get; private set; }
    /// <summary>What the scene is to show, for the scenes that can show several things.</summary>
    public string? Subject { get; private set; }

    public string? Shots { get; private set; }

    /// <summary>The file for what is heard.</summary>
    public string? Recording { get; private set; }
    public bool IsSheet { get; private set; }
    public string Way { get; private set; } = "";
    /// <summary>
    /// Without --at a single picture is taken after one second.
    /// </summary>
    public float[] Times { get; private set; } = [1];
    public int Width { get; private set; } = 540;
    public int Height { get; private set; } = 960;
    public bool IsHeadless { get; private set; }

    /// <summary>Objects to tap, by name, with the seconds at which to do it.</summary>
    public List<(float Time, string Target)> Taps { get; } = [];

    /// <summary>Throws <see cref="FormatException"/> for what it can't understand.</summary>
    public static Options Read(string[] arguments)
    {
        var options = new Options();
        for (int i = 0; i < arguments.Length; i++)
        {
            // Moves the shared index on, so the loop doesn't read the value as a word of its own.
            // If the words end with "--at", the index is already past the end, and the word before
            // it, "--at", is named in the message.
            string Next() => ++i < arguments.Length ? arguments[i] : throw new FormatException($"{arguments[i - 1]} wants a value.");
            switch (arguments[i])
            {
                case "--shots": options.Shots = Next(); break;
                case "--listen": options.Recording = Next(); break;
                // Sorted because Shots.Schedule goes through the times with an index that only
                // moves forward: "2,0.5,1" becomes 0.5, 1, 2.
                case "--at": options.Times = [.. Next().Split(',').Select(Seconds).Order()]; break;
                case "--sheet": options.IsSheet = true; break;
                case "--way": options.Way = Next(); break;
                case "--headless": options.IsHeadless = true; break;
                case "--size": options.SetSize(Next()); break;
                case "--tap": options.AddTap(Next()); break;
                // The first word without a dash is the name and the second the subject. A third
                // matches neither case, falls through to the last one and is refused, as is an
                // unknown option.
                case var name when !name.StartsWith('-') && options.Name == null: options.Name = name; break;
                case var subject when !subject.StartsWith('-') && options.Subject == null: options.Subject = subject; break;
                case var other: throw new FormatException($"\"{other}\" means nothing here.");
            }
        }
        // Recording runs without a window. This has to come before the check below, which accepts
        // a headless run if there are pictures or a recording to make.
        if (options.Recording != null) options.IsHeadless = true;
        if (options is { IsHeadless: true, Shots: null, Recording: null }) throw new FormatException("--headless only makes sense with --shots.");
        return options;
    }

    void SetSize(string text)
    {
        var parts = text.Split('x');
        // Needs exactly two whole numbers of at least 1, so "1080", "0x960" and "1x2x3" are all
        // refused.
        if (parts.Length != 2 || !int.TryParse(parts[0], out int width) || !int.TryParse(parts[1], out int height) || width < 1 || height < 1)
            throw new FormatException($"\"{text}\" is no size such as 1080x1920.");
        (Width, Height) = (width, height);
    }

    void AddTap(string text)
    {
        // Below 1 covers both a missing colon (-1) and a missing time (0). Only the first colon
        // divides, so "1.5:a:b" taps "a:b" at 1.5 seconds.
        int colon = text.IndexOf(':');
        if (colon < 1) throw new FormatException($"\"{text}\" is no tap such as 1.5:button.");
        Taps.Add((Seconds(text[..colon]), text[(colon + 1)..]));
    }

    /// <summary>
    /// The invariant culture reads "0.5" alike on every machine, also where a comma is the decimal
    /// sign.
    /// </summary>
    static float Seconds(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float seconds) ? seconds : throw new FormatException($"\"{text}\" is no number of seconds.");
}
