/*
 * Drives the stage by hand, without a window: Measure steps it and then draws into a recorder, so
 * drawing is issued but no pixels are painted. The table of pictures is measured first and
 * destroyed before the list is placed, so neither weighs on the other's figures. Mover and
 * Scroller supply the motion, the one switched by a shared flag, the other added only for the last
 * measurement.
 */
#:project ../../src/platform/Platform.csproj

// What a frame costs the stage itself: 1,000 visible pictures of one atlas, 200 of them moving; then a list of 10,000 rows that scrolls.

using System.Diagnostics;
using System.Numerics;
using SkiaSharp;
using Zuvanta.Platform;

const int Objects = 1000, Moving = 200, Frames = 600, Rows = 10_000;

var atlas = new Pixels(SKImage.Create(new SKImageInfo(512, 512)));
// Sixteen cells of 128 pixels in four columns: sprite 6 starts at (256, 128). A cell's last 8
// pixels are left out.
var sprites = Enumerable.Range(0, 16).Select(i => new Sprite
{
    Name = $"{i}",
    Pixels = atlas,
    Source = SKRectI.Create(i % 4 * 128, i / 4 * 128, 120, 120),
    Size = new(60, 60),
}).ToArray();

Stage.Reset();
var table = Stage.Place(new SceneObject("table") { Place = Place.Fill() });
for (int i = 0; i < Objects; i++)
{
    // Rows of 25: picture 30 is in column 5 of row 1, at (-290, -854).
    var picture = new SceneObject($"picture {i}")
    {
        Place = Place.Centre(60, 60, i % 25 * 42 - 500, i / 25 * 46 - 900) with { Rotation = i },
        Components = { new Picture(sprites[i % sprites.Length]) },
    };
    // Every fifth picture gets a mover, which makes 200.
    if (i % (Objects / Moving) == 0) picture.Add(new Mover());
    table.Children.Add(picture);
}

// The movers are already in place and run idle here, so the next figure differs by the motion
// alone.
Measure("all still", move: false);
Measure($"{Moving} moving", move: true);
table.Destroy();

var rows = new SceneObject("rows") { Place = Place.Top(0) };
var scroll = new ScrollView { Content = rows };
int filled = 0;
var list = new RowList
{
    RowHeight = 150,
    NewRow = () => new("row") { Place = Place.Centre(900, 140), Components = { new Picture(sprites[0]), new Label("", new() { Size = 40 }) } },
    Fill = (row, number) =>
    {
        row.Get<Label>()!.Text = $"{number}";
        filled++;
    },
};
Stage.Place(new SceneObject("list") { Place = Place.Fill(), Components = { new Mask(), scroll, list }, Children = { rows } });
list.Count = Rows;
Measure("list at rest", move: false);
// At 40 a frame, 700 frames scroll 28,000 of the list's 1,500,000, so the end is never reached.
rows.Add(new Scroller(scroll));
Measure("list scrolling", move: false);
Console.WriteLine($"{rows.Children.Count} of {Rows} rows were built, and filled {filled} times");

void Measure(string name, bool move)
{
    Mover.IsMoving = move;
    double step = 0, draw = 0, longest = 0;
    long allocated = 0;
    // The 100 frames below zero run in full but aren't counted, which keeps first-time compilation
    // and set-up out of the averages.
    for (int i = -100; i < Frames; i++)
    {
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        Stage.Step(1 / 60f);
        double stepped = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(0, 0, 1080, 1920));
        // Leaves out what the recorder allocates. With a counter at 1000, 1400 after the step,
        // 1900 here and 2000 after drawing, bytes goes from 400 to -1500 to 500.
        bytes -= GC.GetAllocatedBytesForCurrentThread();
        start = Stopwatch.GetTimestamp();
        Stage.Draw(canvas);
        double drawn = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        bytes += GC.GetAllocatedBytesForCurrentThread();
        if (i < 0) continue;
        step += stepped;
        draw += drawn;
        allocated += bytes;
        longest = Math.Max(longest, stepped + drawn);
    }
    Console.WriteLine($"{name}: update and layout {step / Frames:F2} ms, issuing the drawing {draw / Frames:F2} ms, "
        + $"longest frame {longest:F2} ms, {allocated / Frames} bytes allocated a frame");
}

sealed class Mover : Component
{
    public static bool IsMoving;

    protected override void OnFrame()
    {
        // One unit a frame in a turning direction: a circle of radius 20 or so, which keeps the
        // pictures near their places.
        if (IsMoving) Rect.Position += new Vector2(MathF.Sin((float)Stage.Time * 3), MathF.Cos((float)Stage.Time * 3));
    }
}

sealed class Scroller(ScrollView view) : Component
{
    protected override void OnFrame() => view.Offset += new Vector2(0, 40);
}
