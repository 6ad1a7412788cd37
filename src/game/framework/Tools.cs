using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Small helpers that every part of the game reaches for.</summary>
public static partial class Tools
{
    public const float SCREEN_BASE_WIDTH = 1920;
    public const float SCREEN_BASE_HEIGHT = 1080;

    public static readonly IReadOnlyDictionary<string, string> shortLangString = new Dictionary<string, string> { ["English"] = "en", ["Japanese"] = "ja" };

    public static void SetArray(int[] array, int v) => Array.Fill(array, v);

    public static void SetArray(float[] array, float v) => Array.Fill(array, v);

    public static void SetArray(bool[] array, bool v) => Array.Fill(array, v);

    /// <summary>1, −1 or 0 as a is greater than, smaller than or as good as b.</summary>
    public static int floatCompare(float a, float b) => a > b + float.Epsilon ? 1 : a < b - float.Epsilon ? -1 : 0;

    public static int ClampInt(int value, int min, int max) => value < min ? min : Math.Min(value, max);

    /// <summary>Wraps a number into 0 to length − 1.</summary>
    public static int RepeatInt(int value, int length) => length <= 0 ? 0 : (value % length + length) % length;

    public static bool ContainsInt(int value, int start, int len) => start <= value && value < start + len;

    /// <summary>The game speaks Japanese only.</summary>
    public static bool IsLangJa() => true;

    /// <summary>The system's language, as far as its settings tell.</summary>
    public static string GetLanguage() =>
        shortLangString.FirstOrDefault(static known => Environment.GetEnvironmentVariable("LANG")?.StartsWith(known.Value, StringComparison.Ordinal) == true).Key ?? "Unknown";

    public static string GetShortLangString(string language, string defaultLanguage) =>
        shortLangString.TryGetValue(language, out string? code) ? code : shortLangString[defaultLanguage];

    public static string GetShortLangString() => GetShortLangString(GetLanguage(), "Japanese");

    public static float ScreenRate() => Stage.ScreenSize.Y / SCREEN_BASE_HEIGHT;

    /// <summary>A point of the window, counted from its lower left corner, in the world.</summary>
    public static Vector2 ScreenToWorld(Vector2 screenPoint) => Stage.ScreenToWorld(new(screenPoint.X, Stage.ScreenSize.Y - screenPoint.Y));

    /// <summary>The same point in the space of a canvas.</summary>
    public static Vector2 ScreenPointToCanvasPoint(Canvas canvas, Vector2 point) => canvas.Rect.FromWorld(ScreenToWorld(point));

    /// <summary>Place of a direct child; −1 for anything else.</summary>
    public static int GetChildIndex(SceneObject parent, SceneObject child) => child.Parent == parent ? child.SiblingIndex : -1;

    public static Vector2 GetPointRotate(Vector2 point, Vector2 axis, float degree) =>
        Vector2.Transform(point, Matrix3x2.CreateRotation(degree * MathF.PI / 180, axis));

    /// <summary>On which side of a line a point lies: 1, −1, or 0 on it.</summary>
    public static int Side(Vector2 p, Vector2 from, Vector2 to) =>
        floatCompare(p.X * (from.Y - to.Y) + from.X * (to.Y - p.Y) + to.X * (p.Y - from.Y), 0);

    public static bool Straddle(Vector2 from, Vector2 to, Vector2 a, Vector2 b) => Side(a, from, to) * Side(b, from, to) <= 0;

    /// <summary>Whether two segments meet; touching counts.</summary>
    public static bool Intersect(Vector2 from0, Vector2 to0, Vector2 from1, Vector2 to1)
    {
        Vector2 min0 = Vector2.Min(from0, to0), max0 = Vector2.Max(from0, to0), min1 = Vector2.Min(from1, to1), max1 = Vector2.Max(from1, to1);
        if (min0.X > max1.X || min1.X > max0.X || min0.Y > max1.Y || min1.Y > max0.Y) return false;
        return Straddle(from0, to0, from1, to1) && Straddle(from1, to1, from0, to0);
    }

    /// <summary>Plays a clip from its start and waits until it is over.</summary>
    public static Steps PlayClipAnimation(ClipPlayer player, string name)
    {
        player.Play(name);
        yield return Wait.Seconds(player.LengthOf(name));
    }

    public static Steps DelayMethodCoroutine(float waitTime, Action action)
    {
        yield return Wait.Seconds(waitTime);
        action();
    }

    public static void PrefsSetBool(string key, bool value) => Preferences.Set(key, value ? 1 : 0);

    public static bool PrefsGetBool(string key, bool defaultValue) => (Preferences.GetInt(key) ?? (defaultValue ? 1 : 0)) != 0;

    public readonly record struct IntPoint(int x, int y);
}
