using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Runs the stage without a window, on its own clock, and acts like a player: taps what can be seen, types, waits.
/// </summary>
public sealed class Driver
{
    const float FrameTime = 1 / 60f;

    /// <summary>Called before each frame.</summary>
    public Action? BeforeFrame { get; set; }

    public Driver(int width = 540, int height = 960)
    {
        Stage.Reset();
        Stage.SetScreen(width, height);
    }

    /// <summary>Lets stage time pass.</summary>
    public void Wait(float seconds)
    {
        for (double end = Stage.Time + seconds - 1e-6; Stage.Time < end;) Frame();
    }

    /// <summary>Lets time pass until something holds; false if it doesn't within the limit.</summary>
    /// <param name="limit">Seconds of stage time, more than twice as many as it usually takes: in the second half each frame is slow.</param>
    public bool WaitUntil(Func<bool> condition, float limit = 30)
    {
        for (double end = Stage.Time + limit; !condition(); Frame())
        {
            if (Stage.Time >= end) return false;
            if (Stage.Time > end - limit / 2) GiveWay();
        }
        return true;
    }

    /// <summary>
    /// Stage time flies here, while servers and whoever thinks work by the clock. On a busy machine they may need what this gives them, for each frame
    /// of a wait that has taken long.
    /// </summary>
    public static void GiveWay() => Thread.Sleep(4);

    public void Frame()
    {
        BeforeFrame?.Invoke();
        Catalogue.FinishLoads();
        Stage.Step(FrameTime);
    }

    /// <summary>Taps the middle of an object found by its name or path. Throws if it isn't there or something lies over it.</summary>
    public void Tap(string name) => Tap(Find(name) ?? throw new InvalidOperationException($"There is no active object \"{name}\"."));

    public void Tap(SceneObject subject)
    {
        var middle = subject.Rect.WorldMiddle;
        if (!IsReachable(subject))
            throw new InvalidOperationException($"\"{subject.PathText}\" can't be tapped: \"{Stage.ObjectAt(middle)?.PathText}\" lies there.");
        Input.Feed.Tap(Stage.WorldToScreen(middle));
        Frame();
        Frame();
    }

    /// <summary>Whether a tap on the middle of an object would reach it or something on it.</summary>
    public static bool IsReachable(SceneObject subject)
    {
        for (var hit = Stage.ObjectAt(subject.Rect.WorldMiddle); hit != null; hit = hit.Parent)
            if (hit == subject) return true;
        return false;
    }

    public void Press(Key key)
    {
        Input.Feed.Press(key);
        Frame();
        Input.Feed.Release(key);
        Frame();
    }

    /// <summary>The first active object of a name, or at the end of a path, in the scene or among the persistent objects.</summary>
    public static SceneObject? Find(string path)
    {
        var names = path.Split('/');
        return Search(Stage.Persistent, names) ?? Search(Stage.Scene, names);
    }

    /// <summary>Saves what a player would see now.</summary>
    public static void SavePicture(string file)
    {
        using var picture = Stage.TakePicture();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    static SceneObject? Search(SceneObject parent, string[] names)
    {
        foreach (var child in parent.Children)
        {
            if (!child.IsActive) continue;
            if (child.Name == names[0] && (names.Length == 1 ? child : child.Find(string.Join('/', names[1..]))) is { IsActive: true } found) return found;
            if (Search(child, names) is { } deeper) return deeper;
        }
        return null;
    }
}
