/*
 * Builds a table with many input targets and runs the stage frame by frame without a window.
 * Measure is called with the input object active and then inactive, and the difference is what
 * input costs. After that the object is switched on again, because it runs the coroutine that
 * prepares the message box. OpenBox then opens and closes three boxes, using Advance, which also
 * draws.
 */
#:project ../../src/game/Game.csproj

// What the input of a table costs in each frame, and what opening a message box costs the frames in which it happens.

using System.Diagnostics;
using System.Numerics;
using SkiaSharp;
using Zuvanta;
using Zuvanta.Framework;
using Zuvanta.Platform;

const int Targets = 200, Windows = 20, Frames = 2000;

GameContent.Register();
Stage.Reset();
Stage.SetScreen(1080, 1920);
var table = Stage.Place(new SceneObject("table") { Place = Place.Fill(), Components = { new GameInputTarget() } });
for (int i = 0; i < Windows; i++) table.Children.Add(new SceneObject($"window {i}") { Components = { new GameInputTarget { targetEnable = false } } });
var input = Stage.Place(new SceneObject("input") { Components = { new GameInput(), new InputTargetManager() } });
for (int i = 0; i < Targets; i++)
{
    // Twenty to a row make ten rows, with offsets from -480 to 470 across and from -700 to 650
    // down.
    table.Children.Add(new SceneObject($"target {i}")
    {
        Place = Place.Centre(90, 130, i % 20 * 50 - 480, i / 20 * 150 - 700),
        Components = { new Fill(SKColors.Gray), new CustomButton { inputTarget = table } },
    });
}

double with = Measure(out long allocated);
input.ActiveSelf = false;
double without = Measure(out long otherwise);
Console.WriteLine($"input with {Targets} targets: {with - without:F3} ms a frame, {allocated - otherwise} bytes allocated");

input.ActiveSelf = true;
Stage.Place(Kit.PrimaryButton("below", "こいこい", Kit.ButtonAt(0, -800)));
input.Get<GameInput>()!.Run(MsgBox3.InitCoroutine());
// Runs at least 60 frames, and longer until the message box is ready, so that this preparation
// isn't counted in the first box.
for (int i = 0; i < 60 || !MsgBox3.IsInit; i++)
{
    Catalogue.FinishLoads();
    Advance();
}
for (int i = 1; i <= 3; i++) Console.WriteLine($"message box {i}: longest frame {OpenBox():F1} ms");

double Measure(out long bytes)
{
    var times = new double[Frames];
    bytes = 0;
    // The 200 frames below 0 warm up and are left out of both results.
    for (int i = -200; i < Frames; i++)
    {
        // Below all targets, so that each one has to be asked.
        Input.Feed.Move(new Vector2(i % 100 * 10, 1900));
        long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        Stage.Step(1 / 60f);
        if (i < 0) continue;
        times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        bytes += GC.GetAllocatedBytesForCurrentThread() - before;
    }
    // Whole-number division: fewer than 2,000 bytes over all frames come out as 0. Bytes are a
    // mean, while the time returned is a median, which single slow frames hardly move.
    bytes /= Frames;
    Array.Sort(times);
    return times[Frames / 2];
}

// The program's own work from the call on until the box has closed again.
double OpenBox()
{
    // The clock starts before the box is built, so frame 0 includes creating it. Hide comes at
    // frame 40, which leaves 20 frames for closing, and the longest of all 60 is returned.
    double longest = 0;
    MsgBox3? box = null;
    for (int frame = 0; frame < 60; frame++)
    {
        long start = Stopwatch.GetTimestamp();
        if (frame == 0)
        {
            box = MsgBox3.Create_Title_2Buttons()!;
            box.SetTitleText("接続失敗");
            box.SetText("通信状況を確認してから\n再度お試しください。");
            box.SetButtonText(0, "キャンセル", MsgBoxSEType.cancel);
            box.SetButtonText(1, "再接続", MsgBoxSEType.ok);
            box.Show();
        }
        if (frame == 40) box!.Hide(0);
        Advance();
        longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
    return longest;
}

void Advance()
{
    Stage.Step(1 / 60f);
    using var recorder = new SKPictureRecorder();
    // Drawing is merely recorded as commands, so the time includes making them but not filling
    // pixels.
    Stage.Draw(recorder.BeginRecording(new SKRect(0, 0, 1080, 1920)));
}
