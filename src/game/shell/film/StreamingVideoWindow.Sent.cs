using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Shell;

// A server may have a film of its own, which then takes the place of this one.
public sealed partial class StreamingVideoWindow
{
    /// <summary>Seconds for which a tap shows how to stop that film. Another tap meanwhile asks whether to.</summary>
    const float DOUBLETAP_WAITTIME = 3;

    /// <summary>Seconds in which that comes and goes.</summary>
    const float HintFade = 0.1f;

    /// <summary>The callback gets the film if it can be played.</summary>
    static Steps Fetch(string url, Action<Film> fetched)
    {
        var request = new WebRequest("GET", url);
        request.Send();
        try
        {
            yield return Wait.Until(() => request.IsDone);
        }
        finally
        {
            if (!request.IsDone) request.Abort();
        }
        var reading = Task.Run(() => Film.Read(request.Data));
        yield return Wait.Until(() => reading.IsCompleted);
        if (reading.IsCompletedSuccessfully) fetched(reading.Result);
        else DebugLogger.LogError($"The film of the rules can't be played: {(request.Error.Length > 0 ? request.Error : reading.Exception?.GetBaseException().Message)}");
    }

    /// <summary>One that is wider than high lies on its side, as large as it can be.</summary>
    static Place PlaceFor(SKSizeI picture)
    {
        bool isWide = picture.Width > picture.Height;
        var (width, height) = isWide ? (picture.Height, picture.Width) : (picture.Width, picture.Height);
        float scale = Math.Min(Stage.CanvasSize.X / width, Stage.CanvasSize.Y / height);
        return Place.Centre(picture.Width, picture.Height) with { Scale = new Vector2(scale), Rotation = isWide ? 90 : 0 };
    }

    Steps Show(Film film)
    {
        var view = new FilmView { TakesTaps = false };
        var picture = new SceneObject("picture") { Components = { view } };
        Stage.Place(new SceneObject("movie") { Place = Place.Fill(), Components = { new Fill(SKColors.Black) }, Children = { picture } }, screen);
        var hint = skipButton.Object.GetOrAdd<Group>();
        skipButton.Object.SetAsLastSibling();
        try
        {
            view.Play(film);
            picture.Rect.Place = PlaceFor(view.PictureSize);
            for (float left = 0; view.IsPlaying; left -= Stage.Delta)
            {
                if (IsTapped)
                {
                    if (left > 0) Run(AskToStop());
                    left = left > 0 ? 0 : DOUBLETAP_WAITTIME;
                }
                if (isAsking && !view.IsPaused) view.Pause();
                else if (!isAsking && view.IsPaused) view.Resume();
                hint.CatchesTaps = left > 0;
                hint.Alpha = Math.Clamp(hint.Alpha + (left > 0 ? Stage.Delta : -Stage.Delta) / HintFade, 0, 1);
                yield return Wait.Frame;
            }
            isTold = true;
        }
        finally
        {
            (hint.Alpha, hint.CatchesTaps) = (1, true);
        }
    }
}
