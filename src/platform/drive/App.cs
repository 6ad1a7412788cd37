namespace Zuvanta.Platform;

/// <summary>Runs the stage in a window, in real time, until the player closes it.</summary>
public static class App
{
    /// <summary>Size of the window in pixels on an ordinary screen; it can be resized.</summary>
    const int Width = 540, Height = 960;

    static GameWindow? window;

    /// <summary>The application went into the background (true) or came back (false).</summary>
    public static event Action<bool>? Paused;

    /// <summary>Opens the window, calls <paramref name="start"/> once and shows frames until the end.</summary>
    /// <param name="remembersPlace">Opens the window where the player last had it.</param>
    /// <param name="afterFrame">Called after each frame has been drawn, with the window; may end the program.</param>
    public static void Run(string title, Action start, Action<GameWindow>? afterFrame = null, int width = Width, int height = Height,
        bool remembersPlace = false)
    {
        Catalogue.Prepare();
        using var opened = GameWindow.Open(title, width, height, remembersPlace);
        window = opened;
        opened.MinimisedChanged += minimised => Paused?.Invoke(minimised);
        Stage.SetScreen(opened.PixelSize.Width, opened.PixelSize.Height);
        // Nothing is heard in the first moments.
        var sound = Task.Run(SoundDevice.Open);
        start();
        while (opened.NextFrame())
        {
            Stage.SetScreen(opened.PixelSize.Width, opened.PixelSize.Height);
            Stage.Step(opened.Delta);
            if (!opened.IsMinimised) opened.Draw();
            afterFrame?.Invoke(opened);
            opened.Present();
        }
        sound.GetAwaiter().GetResult();
        SoundDevice.Close();
        window = null;
    }

    /// <summary>Ends the program with a message if it has no content at all; for games that would only show an empty window then.</summary>
    public static void RequireContent()
    {
        if (Catalogue.Locations.IsEmpty) Machine.GiveUpContent();
    }

    /// <summary>Sets the picture that stands for the game in the desktop's bars, as soon as it is loaded.</summary>
    public static void SetIcon(string address)
    {
        var icon = Catalogue.Load<Sprite>(address);
        icon.WhenDone(() =>
        {
            // Beside the first frames, which it would hold up.
            if (icon.Result is { } sprite)
                Task.Run(() =>
                {
                    var drawn = GameWindow.DrawIcon(sprite);
                    Dispatcher.Post(() => window?.SetIcon(drawn));
                });
            icon.Release();
        });
    }

    /// <summary>Ends the program after this frame.</summary>
    public static void Quit() => window?.Close();
}
