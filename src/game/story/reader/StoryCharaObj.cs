using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Story;

/// <summary>
/// A girl on the stage of a story. What the script has told about her place, size and colour stays when she changes her face,
/// for which another figure may have to be loaded.
/// </summary>
public sealed class StoryCharaObj : Component
{
    public const float HEIGHT_OFFSET_BASE = 100;

    /// <summary>How large a figure of scale 1 is on the stage, and how high it stands, so that the message covers no face.</summary>
    const float FullSize = 0.62f, Floor = -10;

    const string PositionTween = "PositionUpdate", ScaleTween = "ScaleUpdate", ColourTween = "ColorUpdate", ActiveColourTween = "ActiveColorUpdate";

    /// <summary>How much lower the smaller girls stand.</summary>
    static readonly CharaHeightOffsetData[] charaHeightOffsets =
    [
        Low("001", 2), Low("002", 0), Low("003", 1), Low("004", 2), Low("005", 0), Low("006", 0), Low("007", 0),
        Low("008", 0), Low("009", 0), Low("010", 1), Low("011", 1), Low("012", 1), Low("013", 1), Low("014", 1),
        Low("015", 0), Low("016", 1), Low("017", 0), Low("018", 1), Low("019", 0), Low("020", 0), Low("021", 1),
    ];

    /// <summary>Which figure of a girl can show a face.</summary>
    static readonly AnimeData[] animeData =
    [
        new("Neutral/Normal", 1), new("Neutral/Smile1", 1), new("Neutral/Smile2", 1), new("Neutral/Smile3", 2), new("Neutral/Sad", 1),
        new("Neutral/Sleep", 1), new("Neutral/EarUp", 1),
    ];

    readonly AssetHandles handleList = new();
    int currentCharaType = -1;
    Vector2 offset;

    /// <summary>The name by which the script calls her.</summary>
    public string ObjName = "";

    public string VariationID = "";

    public float scale { get; private set; } = 1;

    /// <summary>The colour that the script has given her.</summary>
    public SKColor BaseColor { get; private set; } = SKColors.White;

    /// <summary>White for who speaks, darker for the others.</summary>
    public SKColor ActiveColor { get; private set; } = SKColors.White;

    /// <summary>How much lower a girl stands unless the script says otherwise.</summary>
    public static float GetHeightOffset(string variationID)
    {
        string id = variationID.Length < 4 ? "" : variationID.Substring(1, 3);
        return charaHeightOffsets.FirstOrDefault(row => row.charaID == id).offset_y;
    }

    /// <summary>Shows a face; an unknown one leaves nobody there.</summary>
    public Steps SetAnimationAsync(string animeName, float offset_x, float offset_y)
    {
        int type = animeData.FirstOrDefault(row => row.animeName == animeName)?.charaType ?? -1;
        if (type != currentCharaType)
        {
            SceneObject? figure = null;
            if (type > 0)
            {
                string address = string.Format("Chara_{0}/Skill_{0}_0{1}", VariationID, type);
                var load = LoadAssetAsync<Template>(address);
                yield return Wait.For(load);
                if (load.Result == null)
                {
                    DebugLogger.LogError("Asset Load Error: " + address);
                    yield break;
                }
                figure = load.Result.Build();
                currentCharaType = type;
            }
            Object.DestroyChildren();
            if (figure != null) Stage.Place(figure, Object);
            CalcColor();
        }
        if (type > 0) Play(animeName);
        offset = new(offset_x, offset_y);
        Arrange();
    }

    public void SetPosition(Vector2 position) => Rect.Position = position;

    public Steps SetPositionAsync(Vector2 position, float duration, string easing, float delay) =>
        Change(PositionTween, duration, delay, () => Tween.Value(Object, PositionTween, Rect.Position, position, duration, SetPosition, Ease.Named(easing)));

    public void SetScale(float newScale)
    {
        scale = newScale;
        Arrange();
    }

    public Steps SetScaleAsync(float newScale, float duration, string easing, float delay) =>
        Change(ScaleTween, duration, delay, () => Tween.Value(Object, ScaleTween, scale, newScale, duration, SetScale, Ease.Named(easing)));

    public void SetBaseColor(SKColor colour)
    {
        BaseColor = colour;
        CalcColor();
    }

    public Steps SetColorAsync(SKColor colour, float duration, string easing, float delay) =>
        Change(ColourTween, duration, delay, () => Tween.Value(Object, ColourTween, BaseColor, colour, duration, SetBaseColor, Ease.Named(easing)));

    public void SetActiveColor(SKColor colour)
    {
        ActiveColor = colour;
        CalcColor();
    }

    public Steps SetActiveColorAsync(SKColor colour, float duration, string easing) =>
        Change(ActiveColourTween, duration, 0, () => Tween.Value(Object, ActiveColourTween, ActiveColor, colour, duration, SetActiveColor, Ease.Named(easing)));

    public void CalcColor()
    {
        var light = StoryShade.Of(ActiveColor);
        var colour = new SKColor(Times(BaseColor.Red, light.Red), Times(BaseColor.Green, light.Green), Times(BaseColor.Blue, light.Blue), Times(BaseColor.Alpha, light.Alpha));
        foreach (var child in Object.Children)
            if (child.Get<FigureView>() is { } view) view.Color = colour;
    }

    /// <summary>"back" puts her behind all others, anything else in front of them.</summary>
    public void SetOrder(string order)
    {
        if (order.Equals("back", StringComparison.OrdinalIgnoreCase)) Object.SetAsFirstSibling();
        else Object.SetAsLastSibling();
    }

    public AssetHandle<T> LoadAssetAsync<T>(string address) where T : class => handleList.Load<T>(address);

    protected override void OnDestroy() => handleList.Release();

    /// <summary>A later change of the same kind takes over once its delay is over.</summary>
    Steps Change(string name, float duration, float delay, Action begin)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        Tween.Stop(Object, name);
        begin();
        if (duration <= 0) yield break;
        yield return Wait.Seconds(duration);
        yield return Wait.Frame;
    }

    void Play(string animeName)
    {
        foreach (var child in Object.Children) child.Get<FigureView>()?.Player?.SetAnimation(0, animeName, false);
    }

    void Arrange()
    {
        foreach (var child in Object.Children)
        {
            child.Rect.Scale = new(scale * FullSize);
            child.Rect.Position = offset + new Vector2(0, Floor);
        }
    }

    static byte Times(byte one, byte other) => (byte)((one * other + 127) / 255);

    static CharaHeightOffsetData Low(string charaID, int steps) => new(charaID, -HEIGHT_OFFSET_BASE * steps);

    readonly record struct CharaHeightOffsetData(string charaID, float offset_y);

    sealed record AnimeData(string animeName, int charaType);
}
