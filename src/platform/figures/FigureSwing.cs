using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>The heavy end of a loose part on its way after the place where the part carries it.</summary>
struct FigureSwing
{
    Vector2 tip;
    Vector2 speed;

    /// <summary>Moves on by some seconds and gives the turn in degrees by which the part lags behind.</summary>
    public float Follow(FigureSway sway, Vector2 pivot, in Matrix3x2 place, float seconds)
    {
        var target = Vector2.Transform(sway.Tip, place);
        float pull = 2 * MathF.PI * sway.Beat;
        speed += ((target - tip) * pull - 2 * sway.Damping * speed) * pull * seconds;
        tip += speed * seconds;

        var joint = Vector2.Transform(pivot, place);
        Vector2 rigid = target - joint, loose = tip - joint;
        float turn = MathF.Atan2(rigid.X * loose.Y - rigid.Y * loose.X, Vector2.Dot(rigid, loose)) * (180 / MathF.PI);
        return sway.Limit * MathF.Tanh(turn / sway.Limit);
    }

    /// <summary>Brings the end to rest where the part carries it.</summary>
    public void Rest(FigureSway sway, in Matrix3x2 place)
    {
        tip = Vector2.Transform(sway.Tip, place);
        speed = Vector2.Zero;
    }
}
