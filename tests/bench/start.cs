// How long the game takes from its start to its first picture and to its title, once it has been built. Needs a Linux with Xvfb.

using System.Diagnostics;

// An empty window has one colour beside the screen's, the page before the title some sixty with the edges of its letters, and the title two hundred.
const int Runs = 5, Width = 1280, Height = 1080, PixelBytes = 4, ColoursOfPage = 3, ColoursOfTitle = 150;

string display = "";
string root = Directory.GetCurrentDirectory(), folder = Directory.CreateTempSubdirectory("start").FullName;
Run(Path.Combine(root, "play"), "--help").WaitForExit();

using var screen = Run("Xvfb", "-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-nolisten", "tcp", "-fbdir", folder);
display = ":" + screen.StandardOutput.ReadLine();
try
{
    using var pixels = File.Open(Path.Combine(folder, "Xvfb_screen0"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
    for (int run = 1; run <= Runs; run++)
    {
        while (CountColours(pixels) > 1) Thread.Sleep(10);
        var clock = Stopwatch.StartNew();
        using var game = Run(Path.Combine(root, "play"));
        double first = Await(ColoursOfPage), title = Await(ColoursOfTitle);
        Console.WriteLine(game.HasExited ? $"start {run}: the game ended by itself" : $"start {run}: first picture after {first:F2} s, title after {title:F2} s");

        double Await(int colours)
        {
            while (CountColours(pixels) < colours && !game.HasExited) Thread.Sleep(5);
            return clock.Elapsed.TotalSeconds;
        }

        game.Kill(entireProcessTree: true);
        game.WaitForExit();
    }
}
finally
{
    screen.Kill();
    Directory.Delete(folder, recursive: true);
}

Process Run(string program, params string[] arguments)
{
    var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
    start.Environment["DISPLAY"] = display;
    start.Environment["LIBGL_ALWAYS_SOFTWARE"] = "1";
    // The player's own games stay untouched.
    start.Environment["XDG_DATA_HOME"] = start.Environment["XDG_CONFIG_HOME"] = folder;
    return Process.Start(start)!;
}

// Of points all over the screen. The picture lies at the end of the file that the screen is kept in.
static int CountColours(FileStream pixels)
{
    const int step = 40;
    var colours = new HashSet<int>();
    var row = new byte[Width * PixelBytes];
    for (int y = 0; y < Height; y += step)
    {
        pixels.Position = pixels.Length - (long)(Height - y) * row.Length;
        pixels.ReadExactly(row);
        for (int x = 0; x < row.Length; x += step * PixelBytes) colours.Add(BitConverter.ToInt32(row, x));
    }
    return colours.Count;
}
