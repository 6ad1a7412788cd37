using System.Numerics;

namespace Zuvanta.Collection;

/// <summary>How the girl and everything round her answer to presents: hearts fly to the bar, she smiles, and what is held is counted.</summary>
public sealed class PresentReactions : Component
{
    const float PressedScale = 0.94f, HeldScale = 1.06f, PressSeconds = 0.15f;

    const float FlySeconds = 0.4f, Arc = 90, SmileSeconds = 2.6f, SideOfFace = 430;

    /// <summary>From this gift in a row on she beams.</summary>
    const int ManyGifts = 3;

    SceneObject? slip;
    SceneObject? ring;
    Routine? smile;

    /// <summary>Holds what flies and rises; over the tray and the plate.</summary>
    public required SceneObject Air { get; init; }

    /// <summary>Where the hearts end.</summary>
    public required Vector2 Goal { get; init; }

    MainTamsuCanvasController Room => Get<MainTamsuCanvasController>()!;

    /// <summary>One present was given.</summary>
    /// <param name="count">How many in a row by now.</param>
    public void Tapped(SceneObject present, int count)
    {
        Tween.Value(present, "press", PressedScale, 1, PressSeconds, scale => present.Rect.Scale = new(scale), Ease.OutQuad);
        SendHeart(Air.Rect.FromWorld(present.Rect.WorldPosition));
        React(count < ManyGifts ? "Neutral/Smile1" : "Neutral/Smile2");
    }

    /// <summary>A present is held, to give many.</summary>
    public void Held(SceneObject present)
    {
        Uncount();
        slip = Stage.Place(Kit.CountSlip("count"), present);
        Tween.Stop(present, "press");
        present.Rect.Scale = new(HeldScale);
        present.Get<Picture>()!.Address = GiftTiles.HeldGround;
    }

    /// <param name="share">Of the time in which all are given.</param>
    public void Counted(int count, float share)
    {
        if (slip is not { IsDestroyed: false } counter) return;
        counter.Find<Label>("text")!.Text = $"×{count}";
        ring = counter.Parent!.Find("selected_frame");
        if (ring?.Get<Picture>() is { } picture) picture.Fill = Math.Clamp(share, 0, 1);
    }

    /// <summary>Everything that was held has been given.</summary>
    public void LetGo()
    {
        React("Neutral/Smile3");
        foreach (float side in (float[])[-SideOfFace, SideOfFace]) Stage.Place(RisingHearts(side), Air);
    }

    /// <summary>Nothing is held any more.</summary>
    public void Uncount()
    {
        if (slip is { IsDestroyed: false } counter)
        {
            counter.Parent!.Rect.Scale = Vector2.One;
            counter.Parent.Get<Picture>()!.Address = GiftTiles.Ground;
            counter.Destroy();
        }
        if (ring is { IsDestroyed: false }) ring.Get<Picture>()!.Fill = 1;
        (slip, ring) = (null, null);
    }

    /// <summary>Shows an expression for a while.</summary>
    public void React(string expression)
    {
        smile?.Stop();
        smile = Run(Smile(expression));
    }

    void SendHeart(Vector2 from)
    {
        var heart = Stage.Place(Kit.Icon("heart", "ui/icon-heart", Place.Centre(56, 56)), Air);
        heart.Rect.Position = from;
        Tween.Value(heart, "way", 0, 1, FlySeconds,
            way => heart.Rect.Position = Vector2.Lerp(from, Goal, way) + new Vector2(0, Arc * MathF.Sin(way * MathF.PI)), Ease.InOutSine,
            completed: heart.Destroy);
    }

    Steps Smile(string expression)
    {
        Room.PlayReaction(expression);
        yield return Wait.Seconds(SmileSeconds);
        Room.PlayReaction("Neutral/Normal");
    }

    /// <summary>On one side of her face, so that nothing covers her eyes.</summary>
    static SceneObject RisingHearts(float x) => new("hearts")
    {
        Place = Place.Centre(150, 60, x, -60),
        Components =
        {
            new Particles("fx/heart")
            {
                IsEmitting = false, Burst = 3, Life = (1.2f, 1.8f), Speed = (300, 480), Direction = (84, 96), Size = (0.8f, 1.6f),
                Turn = (-20, 20), Spin = (-14, 14), Sway = 24,
            },
            new Passing(),
        },
    };

    /// <summary>Goes when its particles have.</summary>
    sealed class Passing : Component
    {
        protected override void OnFrame()
        {
            if (Get<Particles>()!.Count == 0) Object.Destroy();
        }
    }
}
