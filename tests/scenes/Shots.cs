using Zuvanta.Scenes.Listening;

namespace Zuvanta.Scenes;

/// <summary>Plays a scene on its own clock and saves pictures at given times.</summary>
static class Shots
{
    const int FramesUnseen = 30;

    static string? folder;
    static int taken;

    /// <summary>A scene that decides itself when a picture is taken sets it, and takes it back when it is over. The times that were asked for count from then.</summary>
    public static bool IsLedByScene { get; set; }

    /// <summary>Saves what is seen now, if pictures are wanted at all.</summary>
    public static void Save(string name)
    {
        if (folder == null) return;
        string file = Path.Combine(folder, $"{++taken:D2}-{name}.png");
        Driver.SavePicture(file);
        Console.WriteLine(file);
    }

    public static void Take(TestScene scene, Options options)
    {
        folder = options.Shots;
        if (options.IsHeadless)
        {
            // What a server answers belongs to the frame in which it was asked.
            var driver = new Driver(options.Width, options.Height) { BeforeFrame = static () => SpinWait.SpinUntil(static () => WebRequest.Running == 0, TimeSpan.FromSeconds(20)) };
            using var recorder = options.Recording == null ? null : new Recorder(options.Recording);
            scene.Show();
            var list = new Schedule(scene, options);
            bool hasSurroundings = options.Width * Stage.CanvasSize.Y != options.Height * Stage.CanvasSize.X;
            while (list.Advance())
            {
                driver.Frame();
                recorder?.Advance();
                // What lies around the stage follows from what was drawn before.
                if (hasSurroundings && Stage.Frame % FramesUnseen == 0) Stage.TakePicture().Dispose();
            }
            recorder?.Report();
            return;
        }
        Schedule? schedule = null;
        App.Run(scene.Name, scene.Show, _ =>
        {
            schedule ??= new Schedule(scene, options);
            if (!schedule.Advance()) App.Quit();
        }, options.Width, options.Height);
    }

    /// <summary>What is still to be done, in the order of time.</summary>
    sealed class Schedule(TestScene scene, Options options)
    {
        double start = Stage.Time;
        int shots, taps;

        /// <summary>Does what is due; false once the last picture is taken.</summary>
        public bool Advance()
        {
            if (IsLedByScene)
            {
                start = Stage.Time;
                return true;
            }
            double now = Stage.Time - start + 1e-4;
            if (taps < options.Taps.Count && options.Taps[taps].Time <= now) Tap(options.Taps[taps++].Target);
            while (shots < options.Times.Length && options.Times[shots] <= now)
            {
                string time = options.Times[shots++].ToString("00.00");
                if (options.Shots == null) continue;
                string file = Path.Combine(options.Shots, $"{scene.Name}-{time}.png");
                Driver.SavePicture(file);
                Console.WriteLine(file);
            }
            return shots < options.Times.Length;
        }

        static void Tap(string name)
        {
            if (Driver.Find(name) is { } target) Input.Feed.Tap(Stage.WorldToScreen(target.Rect.WorldMiddle));
            else Console.Error.WriteLine($"There is nothing to tap named \"{name}\".");
        }
    }
}
