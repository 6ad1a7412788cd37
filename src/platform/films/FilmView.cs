using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Plays a film in the object's rectangle, with its sound, on the stage's clock.</summary>
public sealed class FilmView : Graphic
{
    readonly SoundSource sound = new();
    Film? film;
    Sprite? picture;
    Task<SKImage>? next;
    int shown = -1;
    float time;

    /// <summary>Called when the film has come to its end.</summary>
    public event Action? Ended;

    /// <summary>A film has begun and not ended; it may be paused.</summary>
    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Of the film's pictures, in pixels; nothing before the first film.</summary>
    public SKSizeI PictureSize => picture?.Source.Size ?? default;

    /// <summary>Starts a film from its beginning.</summary>
    public void Play(Film wanted)
    {
        Stop();
        film = wanted;
        time = 0;
        shown = -1;
        IsPlaying = true;
        Show();
        if (film.Sound == null) return;
        if (Get<SoundSource>() == null) Object.Add(sound);
        sound.Clip = film.Sound;
        sound.Play();
    }

    /// <summary>Leaves the last picture standing.</summary>
    public void Stop()
    {
        IsPlaying = IsPaused = false;
        if (film?.Sound != null) sound.Stop();
    }

    /// <summary>Holds the film with its sound where it is.</summary>
    public void Pause()
    {
        IsPaused = IsPlaying;
        sound.Pause();
    }

    public void Resume()
    {
        IsPaused = false;
        sound.Resume();
    }

    protected override void OnFrame()
    {
        if (!IsPlaying || IsPaused) return;
        time += Stage.Delta;
        Show();
        if (time < film!.Length) return;
        IsPlaying = false;
        Ended?.Invoke();
    }

    protected override void OnDisable() => Stop();

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (picture != null) painter.Draw(picture, bounds, Color, alpha);
    }

    /// <summary>Brings up the picture of this moment and lets the one after it be decoded meanwhile.</summary>
    void Show()
    {
        int wanted = film!.PictureAt(time);
        if (wanted == shown) return;
        var playing = film;
        var image = wanted == shown + 1 && next != null ? next.GetAwaiter().GetResult() : film.GetPicture(wanted);
        picture = new() { Name = "", Pixels = new(image), Source = SKRectI.Create(image.Width, image.Height), Size = new(image.Width, image.Height) };
        shown = wanted;
        next = wanted + 1 < film.PictureCount ? Task.Run(() => playing.GetPicture(wanted + 1)) : null;
    }
}
