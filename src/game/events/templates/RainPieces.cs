using SkiaSharp;

namespace Zuvanta.Events;

/// <summary>The rain of a great one, and the pipe that tells how much she still weeps: at her festival, and after a match for her.</summary>
static class RainPieces
{
    /// <summary>The water ends in waves, which are out of sight when the pipe is full.</summary>
    const float PipeWidth = 1012, Waves = 30;

    public static SceneObject Rain(byte alpha) => new("rain")
    {
        Place = Place.Top(40, -260),
        Components =
        {
            new Particles("fx/rain")
            {
                IsScenery = true, Rate = RaidEventGameDamageBar.MostDrops, Life = (0.9f, 1.1f), Speed = (1900, 2300), Direction = (260, 261),
                Size = (0.5f, 1), Spin = (0, 0), Turn = (0, 0),
                Color = SKColors.White.WithAlpha(alpha),
            },
        },
    };

    /// <summary>Its <see cref="RainPipe"/> fills it.</summary>
    public static SceneObject Pipe(string name, float top)
    {
        var water = Kit.Icon("water", "ui/rain-high", Place.Box(0, 0, PipeWidth + Waves, 52).WithPivot(0, 1));
        SceneObject left = Kit.Text("now", "", Lettering.Sum with { Size = 54, Color = Palette.White, Edge = Lettering.OnPicture }, Place.Box(0, -2, 120, 80).WithPivot(0, 1)),
            full = Kit.Text("max", "", FestivalParts.Number with { Size = 36, Color = Palette.White, Align = TextAlign.Right }, Place.Box(PipeWidth - 130, 14, 100, 50));
        return new(name)
        {
            Place = Place.Box(24, top, 1032, 80),
            Components = { new Picture("ui/rain-pipe"), new RainPipe { Water = water.Get<Picture>()!, Left = left.Get<Label>()!, Full = full.Get<Label>()! } },
            Children = { new SceneObject("slider") { Place = Place.Box(10, 10, PipeWidth, 52), Components = { new Mask { Radius = 26 } }, Children = { water } }, full, left },
        };
    }
}
