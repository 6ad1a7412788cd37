/*
 * Draws contact sheets of figures into one PNG, to compare them at a glance. The arguments choose
 * a view, and each view works out the size of its sheet and hands Save a callback that paints the
 * cells. Still poses go through Show, while Movements keeps one player for a whole row and
 * advances it from cell to cell.
 */
using SkiaSharp;
using Zuvanta.Platform;
using Zuvanta.Tools.Sheets;

const string Usage = """
    tools/sheet figures OUT.png [figures | expressions | movements] [KEY or part of it ...] [MOVEMENT ...]

      figures       everybody, and as icons on washi and on night
      expressions   the faces of each
      movements     strips of one movement each, such as Smile1/Left, played by the first figure named;
                    Smile2/BustUp_Left_loop+Triumph plays the second on top of the first
    """;

string[] expressions = ["Normal", "Smile1", "Smile2", "Smile3", "Sad", "Sleep", "EarUp"];
string[] usualMoves =
[
    "Smile1/Left", "Smile1/Lower", "Smile3/Upper", "Normal/SlideIn_end", "Smile1/BustUp_Left", "Smile2/BustUp_Right_loop",
    "Smile1/BustUp_Right_end", "Smile3/Cutin", "Smile2/Cutin_loop", "Smile1/Cutin_end", "Neutral/Sad",
];
var washi = new SKColor(0xE6, 0xD9, 0xBF);
var night = new SKColor(0x14, 0x19, 0x2B);

// Relative to the working directory, so the tool must start in the folder that holds "content".
var wardrobe = new Wardrobe("content");
string view = args.ElementAtOrDefault(1) ?? "figures";
string[] wanted = args.Skip(2).Where(word => !word.Contains('/')).ToArray();
// A slash tells a movement from a part of a key, so both may come in any order.
string[] named = args.Skip(2).Where(word => word.Contains('/')).ToArray();
string[] moves = named.Length > 0 ? named : usualMoves;
string[] keys = wardrobe.Keys.Where(key => wanted.Length == 0 || wanted.Any(key.Contains)).ToArray();
// An unknown view gives null and ends in the usage text, as does a key that matches nobody.
Action<string>? draw = view switch { "figures" => Figures, "expressions" => Expressions, "movements" => Movements, _ => null };
if (draw == null || keys.Length == 0)
{
    Console.Error.WriteLine(Usage);
    return 2;
}
draw(args[0]);
return 0;

void Figures(string file)
{
    const int Columns = 7, Width = 400, Height = 760;
    // Rounds up: 8 figures need (8 + 6) / 7 = 2 rows.
    int rows = (keys.Length + Columns - 1) / Columns;
    Save(file, Math.Min(Columns, keys.Length) * Width, rows * Height, canvas =>
    {
        for (int i = 0; i < keys.Length; i++)
        {
            float x = i % Columns * Width, y = i / Columns * Height;
            Show(canvas, wardrobe.Load(keys[i]), "Neutral/Normal", SKRect.Create(x + 5, y + 5, 390, 624));
            var icon = wardrobe.Icon(keys[i]);
            using var dark = new SKPaint { Color = night };
            // Covers the right half of the strip below the figure; the left half keeps the washi
            // from Save. Each half is 200 wide, so an icon of 96 is centred 52 from its edge.
            canvas.DrawRect(x + 200, y + 640, 200, 120, dark);
            foreach (float left in new[] { 52f, 252f })
                canvas.DrawImage(icon.Image, SKRect.Create(x + left, y + 652, 96, 96), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
    });
}

void Expressions(string file)
{
    const int Width = 460, Height = 500;
    Save(file, expressions.Length * Width, keys.Length * Height, canvas =>
    {
        for (int row = 0; row < keys.Length; row++)
        {
            // Loaded once for the row, because Load draws all the parts of a figure anew.
            var data = wardrobe.Load(keys[row]);
            for (int column = 0; column < expressions.Length; column++)
                Show(canvas, data, "Neutral/" + expressions[column], SKRect.Create(column * Width + 4, row * Height + 4, Width - 8, Height - 8), new SKRect(0, 30, 1000, 1100));
        }
    });
}

void Movements(string file)
{
    const int Frames = 12;
    // Whole numbers: 300 gives a height of 533, 200 gives 355.
    int width = named.Length > 0 ? 300 : 200, height = width * 16 / 9;
    var data = wardrobe.Load(keys[0]);
    Save(file, Frames * width, moves.Length * height, canvas =>
    {
        for (int row = 0; row < moves.Length; row++)
        {
            using var player = new FigurePlayer(data, "Neutral/Normal");
            // An ending continues its loop, so "Smile1/Cutin_end" starts out of
            // "Smile1/Cutin_loop". SlideIn_end starts from the neutral pose instead.
            if (moves[row].EndsWith("_end") && !moves[row].EndsWith("SlideIn_end")) player.SetAnimation(0, moves[row].Replace("_end", "_loop"), true);
            player.Advance(1.5f);
            string[] tracks = moves[row].Split('+');
            float length = player.SetAnimation(0, tracks[0], tracks.Length > 1).Length;
            // The second track borrows the folder of the first: "Smile2/BustUp_Left_loop+Triumph"
            // puts "Smile2/Triumph" on track 1. Its length then sets the pace of the strip.
            if (tracks.Length > 1) length = player.SetAnimation(1, $"{moves[row].Split('/')[0]}/{tracks[1]}", false).Length;
            for (int column = 0; column < Frames; column++)
            {
                var cell = SKRect.Create(column * width + 2, row * height + 2, width - 4, height - 4);
                // Clear fills just the clipped cell. Without the restore, the next clip would be
                // cut by this one and leave nothing to paint on.
                int state = canvas.Save();
                canvas.ClipRect(cell);
                canvas.Clear(SKColors.BurlyWood);
                player.Paint(canvas, SKRect.Create(cell.MidX - width * 0.37f, cell.Top + height * 0.2f, width * 0.74f, width * 0.74f * 1.6f));
                canvas.RestoreToCount(state);
                // The first cell shows the start and the twelfth 11 × 1.1 / 12 = 1.008 of the
                // length, so the strip reaches just past the end.
                player.Advance(length * 1.1f / Frames);
            }
        }
    });
}

static void Show(SKCanvas canvas, FigureData data, string animation, SKRect area, SKRect? frame = null)
{
    using var player = new FigurePlayer(data, animation, loop: false) { Crop = frame ?? SKRect.Create(data.Size) };
    player.Advance(1);
    player.Paint(canvas, area);
}

// The file is created after painting and encoding, so a failure there leaves an earlier sheet as
// it was.
void Save(string file, int width, int height, Action<SKCanvas> paint)
{
    using var surface = SKSurface.Create(new SKImageInfo(width, height));
    surface.Canvas.Clear(washi);
    paint(surface.Canvas);
    using var image = surface.Snapshot();
    using var png = image.Encode(SKEncodedImageFormat.Png, 90);
    using var stream = File.Create(file);
    png.SaveTo(stream);
}
