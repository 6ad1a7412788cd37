using System.Collections.Concurrent;
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Plays the animations of a jointed figure and paints it; needs no window.</summary>
public sealed class FigurePlayer : IDisposable
{
    const int TrackCount = 4;
    const int MostSteps = 30;
    const float LongestStep = 1 / 60f;
    const float Far = 1e5f;

    /// <summary>Seconds in which a figure drops a habit or takes it up again.</summary>
    const float MoodChange = 0.3f;

    static readonly ConcurrentDictionary<string, bool> missing = [];

    readonly FigurePart[] parts;
    readonly FigureLayer?[] layers = new FigureLayer?[TrackCount];
    readonly FigureSwing[] swings;
    readonly Matrix3x2[] places;
    readonly FigurePicture?[] pictures;
    readonly FigureMovement? idle;
    readonly FigureTrack?[] idleMoves;
    readonly FigureMovement? habit;
    readonly FigureTrack?[] habitMoves;

    /// <summary>White like that of other pictures: though the colour of a paint can't be seen in a picture, the graphics card needs a program of its own for each kind.</summary>
    readonly SKPaint paint = new() { Color = SKColors.White };

    readonly SKPaint layerPaint = new();

    SKColor color = SKColors.White;
    string expression;
    float idleTime;

    /// <summary>How far the figure is in the mood for its habits: not at all while its expression rests.</summary>
    float ease = 1;
    bool isQuiet;

    public FigureData Data { get; }

    /// <summary>How fast time passes for this figure; 0 freezes it.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>The part of the figure's space that fills the painted rectangle; what reaches below it is cut off.</summary>
    public SKRect Crop { get; set; }

    /// <summary>Shows only the outline, filled with the colour, which has to be set after this.</summary>
    public bool IsShadow { get; set; }

    /// <summary>Tint and opacity of the whole figure; white shows it as it is.</summary>
    public SKColor Color
    {
        get => color;
        set
        {
            if (value == color) return;
            var tint = value.WithAlpha(255);
            if (tint != color.WithAlpha(255))
            {
                paint.ColorFilter?.Dispose();
                paint.ColorFilter = tint == SKColors.White ? null : SKColorFilter.CreateBlendMode(tint, IsShadow ? SKBlendMode.SrcIn : SKBlendMode.Modulate);
            }
            layerPaint.Color = SKColors.White.WithAlpha(value.Alpha);
            color = value;
        }
    }

    public FigurePlayer(FigureData data, string? initialAnimation = null, bool loop = true)
    {
        Data = data;
        Crop = SKRect.Create(data.Size);
        expression = data.Movements.Calm;
        parts = data.Parts;
        swings = new FigureSwing[parts.Length];
        places = new Matrix3x2[parts.Length];
        pictures = new FigurePicture?[parts.Length];
        idle = data.Movements.Idle;
        idleMoves = idle == null ? [] : data.Assign(idle);
        habit = data.Movements.Habit;
        habitMoves = habit == null ? [] : data.Assign(habit);
        if (initialAnimation != null) SetAnimation(0, initialAnimation, loop);
        else Arrange(0, settle: true);
    }

    /// <summary>What plays on a track, or none.</summary>
    public FigureEntry? Current(int track) => layers[track]?.Entry;

    /// <summary>
    /// Starts an animation and ends the one before on that track. Track 0 gives expression and pose, higher ones only add their movement.
    /// An unknown name is complete at once and leaves the figure as it stands.
    /// </summary>
    public FigureEntry SetAnimation(int track, string name, bool loop)
    {
        bool isFirst = layers[track] == null;
        var layer = layers[track] ??= new FigureLayer(parts.Length);
        if (!Data.Movements.TryFind(name, out var found))
        {
            if (missing.TryAdd(name, true)) Log.Error($"No figure can play \"{name}\".");
            layer.Play(null);
            return FigureEntry.Nothing(name, loop);
        }
        bool jump = track == 0 && (found.Movement.Blend == 0 || isFirst);
        if (track == 0) (expression, isQuiet) = (found.Expression, found.Pose.Rests);
        if (jump) (idleTime, ease) = (found.Movement.Breath, isQuiet ? 0 : 1);
        var entry = new FigureEntry(name, loop, found.Movement);
        layer.Play(entry, jump ? 0 : found.Movement.Blend, track == 0 ? Data.Assign(found.Pose) : null, Data.Assign(found.Movement));
        if (Current(track) == entry) Arrange(0, settle: jump);
        return entry;
    }

    /// <summary>Plays a movement on top of whatever the figure plays, for which it keeps its face and pose.</summary>
    public FigureEntry Add(string movement, bool loop) => SetAnimation(1, $"{expression}/{movement}", loop);

    /// <summary>Ends what plays on all tracks; the figure keeps its pose.</summary>
    public void ClearTracks()
    {
        foreach (var layer in layers) layer?.Play(null);
    }

    public void Advance(float seconds)
    {
        seconds *= TimeScale;
        if (seconds <= 0) return;
        int steps = Math.Min(MostSteps, (int)MathF.Ceiling(seconds / LongestStep));
        float step = seconds / steps;
        for (int i = 0; i < steps; i++)
        {
            idleTime += step;
            ease = Math.Clamp(ease + (isQuiet ? -step : step) / MoodChange, 0, 1);
            foreach (var layer in layers) layer?.Entry?.Advance(step);
            foreach (var layer in layers) layer?.Arrange();
            Arrange(MathF.Min(step, LongestStep), settle: false);
        }
    }

    /// <summary>Paints the figure into a rectangle, y pointing down, as large as fits and standing on its lower edge.</summary>
    public void Paint(SKCanvas canvas, SKRect rect) => Drawing.DrawOn(canvas, drawing => Paint(drawing, rect));

    /// <inheritdoc cref="Paint(SKCanvas, SKRect)"/>
    public void Paint(Drawing drawing, SKRect rect)
    {
        if (color.Alpha == 0) return;
        float scale = MathF.Min(rect.Width / Crop.Width, rect.Height / Crop.Height);
        var view = Matrix3x2.CreateTranslation(-Crop.MidX, -Crop.Bottom)
            * Matrix3x2.CreateScale(scale)
            * Matrix3x2.CreateTranslation(rect.MidX, rect.Bottom);

        int state = drawing.Save();
        if (Crop.Bottom < Data.Size.Height) drawing.ClipRect(new SKRect(-Far, -Far, Far, rect.Bottom));
        if (color.Alpha < 255) drawing.SaveLayer(layerPaint);
        var around = view * drawing.Matrix;
        for (int i = 0; i < parts.Length; i++)
        {
            if (pictures[i] is not { } picture) continue;
            drawing.Matrix = places[i] * around;
            drawing.DrawSprite(picture.Sprite, picture.Area, paint);
        }
        drawing.RestoreToCount(state);
    }

    public void Dispose()
    {
        paint.ColorFilter?.Dispose();
        paint.Dispose();
        layerPaint.Dispose();
    }

    /// <summary>Puts every part where the tracks want it now; the loose ones swing after it or settle at once.</summary>
    void Arrange(float seconds, bool settle)
    {
        float breath = 0, blink = 0, whim = 0;
        if (idle is { Length: > 0 }) (breath, blink) = (idleTime % idle.Length, (idleTime + (habit?.Breath ?? 0)) % idle.Length);
        if (habit is { Length: > 0 }) whim = idleTime % habit.Length;
        foreach (int i in Data.CarriersFirst)
        {
            var part = parts[i];
            var carrier = part.Parent < 0 ? Matrix3x2.Identity : places[part.Parent];
            var joint = idle == null ? default : idleMoves[i]?.At(breath) ?? default;
            string? picture = idle == null ? null : idleMoves[i]?.PictureAt(blink);
            if (habit != null && ease > 0 && habitMoves[i] is { } moves)
            {
                joint += FigureJoint.Lerp(default, moves.At(whim), ease);
                if (ease == 1) picture = moves.PictureAt(whim) ?? picture;
            }
            foreach (var layer in layers)
            {
                if (layer == null) continue;
                joint += layer.Joints[i];
                picture = layer.PictureOf(i) ?? picture;
            }
            pictures[i] = part.Picture(picture ?? expression);

            var place = joint.ToMatrix(part.Pivot) * carrier;
            if (part.Sway is { } sway)
            {
                if (settle) swings[i].Rest(sway, place);
                joint.Turn += swings[i].Follow(sway, part.Pivot, place, seconds);
                place = joint.ToMatrix(part.Pivot) * carrier;
            }
            places[i] = place;
        }
    }
}
