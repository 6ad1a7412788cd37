using System.Diagnostics;
using Zuvanta.Platform;
using Zuvanta.Tools.Pack;

if (args is ["--fonts", var root, var fonts])
{
    FontPack.Write(root, fonts);
    return 0;
}
if (args is ["--licences", var assets, var credits, var page])
{
    Licences.Write(assets, credits, page);
    return 0;
}
if (args is ["--icon", var drawing, var icon])
{
    IconFile.Write(drawing, icon);
    return 0;
}
if (args is ["--seal", var app])
{
    BundleSeal.Write(app);
    return 0;
}
if (args.Length != 2)
{
    Console.Error.WriteLine("""
        Packs the game's content: pack CONTENT_FOLDER OUTPUT_FOLDER
        Packs fonts for other machines: pack --fonts PROJECT_FOLDER OUTPUT_FOLDER
        Names what a game is built with: pack --licences ASSETS_FILE CREDITS_FILE OUTPUT_FILE
        Makes the icon of a program: pack --icon SVG_FILE OUTPUT.ico, or .icns for macOS
        Seals a game for macOS with all its files: pack --seal BUNDLE.app
        """);
    return 2;
}

var clock = Stopwatch.StartNew();
string output = Path.GetFullPath(args[1]);
Directory.CreateDirectory(output);
using var turn = WaitForTurn(Path.Combine(output, ContentDamage.PackerFile));
try
{
    var packer = new Packer(Path.GetFullPath(args[0]), output, isCiphered: true);
    // For whoever waits: a build shows nothing of what a program says meanwhile.
    string progress = Path.Combine(output, "pack.progress");
    using var telling = new Timer(_ => Tell(progress, packer.Progress), null, 1000, 500);
    if (packer.Run()) Console.WriteLine($"Packed the content in {clock.Elapsed.TotalSeconds:0.0} s: {packer.Summary}.");
    foreach (var (file, message) in packer.Warnings) Console.WriteLine($"{file}: warning CONTENT: {message}");
    return 0;
}
catch (ContentException e)
{
    // This form makes the build show each line as an error at its file.
    foreach (var (file, message) in e.Faults) Console.Error.WriteLine($"{file}: error CONTENT: {message}");
    return 1;
}

static void Tell(string file, float progress)
{
    try
    {
        File.WriteAllText(file, $"{progress:P0}");
    }
    catch (IOException)
    {
        // It is being read just now.
    }
}

// Two builds may run at once; the second then finds the work done.
static FileStream WaitForTurn(string file)
{
    while (true)
    {
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            Thread.Sleep(100);
        }
    }
}
