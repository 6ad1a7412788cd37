using System.Diagnostics;
using System.Numerics;
using Raylib_cs;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>The window of the game: opens it and shows the stage in it, drawing only what changes.</summary>
/// <remarks>
/// raylib opens the window and reads the devices; it draws nothing. That happens on a <see cref="WindowPicture"/> that lasts and is copied into the window.
/// </remarks>
public sealed class GameWindow : IDisposable
{
    /// <summary>Height of the screen for which the size given to <see cref="Open"/> is meant.</summary>
    const float UsualScreenHeight = 1080;

    /// <summary>Share of the screen's height that is free for a window with its title and the desktop's bars.</summary>
    const float FreeShare = 0.9f;

    /// <summary>How much of what is left of the screen's height lies above the window. On Windows the bar below is half again as high as the window's title.</summary>
    static readonly float shareAbove = OperatingSystem.IsWindows() ? 0.4f : 0.5f;

    /// <summary>Seconds after which an unchanged picture is shown once more, because the desktop may have lost parts of it under other windows.</summary>
    const double LongestUnseen = 0.25;

    readonly WindowPicture picture;
    readonly KeptPicture kept = new();
    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly double shortestFrame;

    /// <summary>The window as it was before it filled the screen; none for one whose place isn't remembered.</summary>
    WindowPlace? place;

    double frameStart, lastShown;
    bool closing, hasChanged;

    /// <summary>Size of the drawing area in pixels.</summary>
    public SKSizeI PixelSize => picture.Size;

    /// <summary>Seconds from the start of the last frame to the start of this one.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds from the start of the last frame until it was on the screen.</summary>
    public double Busy { get; private set; }

    /// <summary>How many frames differed from the one before, so that they had to be shown.</summary>
    public int FramesShown { get; private set; }

    public bool IsMinimised { get; private set; }

    /// <summary>The player put the window away (true) or took it up again (false).</summary>
    public event Action<bool>? MinimisedChanged;

    GameWindow(WindowPicture picture, int refreshRate)
    {
        this.picture = picture;
        // A little less than the screen's own time, so that this never fights with the vertical sync.
        shortestFrame = 0.95 / (refreshRate > 0 ? refreshRate : 60);
        // Pictures that are loaded before the first frame are decoded for this size.
        FitSurface();
    }

    /// <summary>Opens the window in the given shape, as large on this screen as the given size is on one 1080 pixels high.</summary>
    /// <remarks>Without a screen, OpenGL or a system library, the program ends here with exit code 1 and tells the player what to install.</remarks>
    /// <param name="remembersPlace">Opens where the player last had the window.</param>
    /// <param name="onCard">Draws through OpenGL, or not; otherwise as the machine does it faster.</param>
    public static GameWindow Open(string title, int width, int height, bool remembersPlace = false, bool? onCard = null)
    {
        Machine.Check();
        RaylibLog.Connect();
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.HighDpiWindow | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow);
        RaylibLog.IsOpeningWindow = true;
        Raylib.InitWindow(width, height, title);
        RaylibLog.IsOpeningWindow = false;
        // On a desktop that enlarges programs raylib would shrink the pointer's way by as much, though its window counts in pixels.
        Raylib.SetMouseScale(1, 1);

        var picture = WindowPicture.Create(onCard ?? !OpenGl.IsProgram);

        Raylib.SetExitKey(KeyboardKey.Null);
        PlaceOnScreen(width, height);
        if (remembersPlace) WindowPlace.Load()?.Apply();
        return new GameWindow(picture, Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor())) { place = remembersPlace ? WindowPlace.OfWindow() : null };
    }

    /// <summary>Begins a frame and reports to <see cref="Input"/> what the player did; false once the player or <see cref="Close"/> has ended the game.</summary>
    public bool NextFrame()
    {
        if (closing || Raylib.WindowShouldClose()) return false;
        double now = clock.Elapsed.TotalSeconds;
        Delta = (float)(now - frameStart);
        frameStart = now;

        if (IsMinimised != Raylib.IsWindowMinimized())
        {
            IsMinimised = !IsMinimised;
            MinimisedChanged?.Invoke(IsMinimised);
        }
        FitSurface();
        Devices.Report(Input.Feed, PixelScale());
        if (Devices.WantsOtherSize) Raylib.ToggleBorderlessWindowed();
        else if (place != null && !IsMinimised && !FillsScreen) place = WindowPlace.OfWindow();
        return true;
    }

    static bool FillsScreen => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) || Raylib.IsWindowMaximized();

    /// <summary>Draws the stage as it is now.</summary>
    public void Draw() => hasChanged |= picture.Update(kept);

    /// <summary>Shows the frame if it differs from the last one, waits until the next is due and takes in what the player did meanwhile.</summary>
    public void Present()
    {
        picture.Prepare();
        bool isShown = !IsMinimised && (hasChanged || frameStart - lastShown > LongestUnseen);
        if (isShown) Show();
        Busy = clock.Elapsed.TotalSeconds - frameStart;
        // The window appears with its first picture, not empty.
        if (Raylib.IsWindowHidden()) Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        // Without vertical sync (minimised, software drawing) frames would follow each other as fast as they can.
        double left = frameStart + shortestFrame - clock.Elapsed.TotalSeconds;
        if (left > 0) Thread.Sleep((int)Math.Round(left * 1000));
        Raylib.PollInputEvents();
    }

    void Show()
    {
        picture.Show();
        Raylib.SwapScreenBuffer();
        hasChanged = false;
        FramesShown++;
        lastShown = frameStart;
    }

    /// <summary>What the window shows.</summary>
    public SKImage TakePicture()
    {
        var shown = picture.Surface.Snapshot();
        if (!shown.IsTextureBacked) return shown;
        using (shown) return shown.ToRasterImage(true);
    }

    /// <summary>Ends the game: the next <see cref="NextFrame"/> answers false.</summary>
    public void Close() => closing = true;

    /// <summary>Makes a sprite the picture that stands for the game in the desktop's bars; any thread may do this.</summary>
    public static SKBitmap DrawIcon(Sprite sprite)
    {
        var bitmap = new SKBitmap(new SKImageInfo(128, 128, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var canvas = new SKCanvas(bitmap);
        canvas.DrawImage(sprite.Pixels.Read(), sprite.Source, bitmap.Info.Rect, new SKSamplingOptions(SKCubicResampler.Mitchell));
        return bitmap;
    }

    /// <summary>Shows what <see cref="DrawIcon"/> has drawn.</summary>
    public unsafe void SetIcon(SKBitmap icon)
    {
        Raylib.SetWindowIcon(new Image
        {
            Data = (void*)icon.GetPixels(),
            Width = icon.Width,
            Height = icon.Height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        });
        icon.Dispose();
    }

    public void Dispose()
    {
        place?.Save();
        picture.Dispose();
        Raylib.CloseWindow();
    }

    static void PlaceOnScreen(int width, int height)
    {
        int monitor = Raylib.GetCurrentMonitor();
        int screenWidth = Raylib.GetMonitorWidth(monitor), screenHeight = Raylib.GetMonitorHeight(monitor);
        if (screenWidth <= 0 || screenHeight <= 0) return;
        float scale = Math.Min(screenHeight / UsualScreenHeight, FreeShare * Math.Min((float)screenWidth / width, (float)screenHeight / height));
        int fittedWidth = (int)(width * scale), fittedHeight = (int)(height * scale);
        var corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowSize(fittedWidth, fittedHeight);
        Raylib.SetWindowMinSize(width / 2, height / 2);
        Raylib.SetWindowPosition((int)corner.X + (screenWidth - fittedWidth) / 2, (int)(corner.Y + (screenHeight - fittedHeight) * shareAbove));
    }

    /// <summary>Pixels for each of the units in which the desktop reports the pointer; both are 0 while the window is put away.</summary>
    static Vector2 PixelScale() => Raylib.GetScreenWidth() > 0 && Raylib.GetScreenHeight() > 0
        ? new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) / new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight())
        : Vector2.One;

    void FitSurface()
    {
        var size = new SKSizeI(Math.Max(1, Raylib.GetRenderWidth()), Math.Max(1, Raylib.GetRenderHeight()));
        // A window that was put away has no size on some systems; the frame goes on in the old one.
        if (size != PixelSize && !(IsMinimised && PixelSize != default)) picture.Resize(size);
    }
}
