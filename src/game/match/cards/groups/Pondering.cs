using System.Numerics;

namespace Zuvanta.Match;

/// <summary>While the opponent thinks, she draws one card after another a little out of her hand, and her head follows.</summary>
sealed class Pondering : Component
{
    const float Reach = 46, MoveSeconds = 0.15f, Tilt = 9;

    Routine? thoughts;
    CardObj? held;

    /// <summary>Shown as long as she thinks.</summary>
    public required GameThinkingLogo Sign { get; init; }

    public required TefudaGroup Hand { get; init; }

    public required SceneObject Face { get; init; }

    protected override void OnFrame()
    {
        if (Sign.IsShown == thoughts is not null) return;
        thoughts?.Stop();
        thoughts = Sign.IsShown ? Run(ThinkCoroutine()) : null;
        if (thoughts == null) Weigh(-1);
    }

    Steps ThinkCoroutine()
    {
        const float glance = 0.35f, doubt = 0.7f;
        for (int index = -1; ;)
        {
            yield return Wait.Seconds(glance + doubt * Random.Shared.NextSingle());
            if (Hand.Count == 0) continue;
            // The last card of all is put back before it is drawn out again.
            if (Hand.Count == 1 && held != null) index = -1;
            else index = index < 0 ? Random.Shared.Next(Hand.Count) : (index + 1 + Random.Shared.Next(Math.Max(1, Hand.Count - 1))) % Hand.Count;
            Weigh(index);
        }
    }

    /// <summary>Holds one card out and puts the last one back; −1 holds none.</summary>
    void Weigh(int index)
    {
        if (held is { } last && last.Object.Parent == Hand.Object) CardMotion.Slide(last, PlaceOf(last), MoveSeconds);
        held = index < 0 ? null : Hand[index];
        if (held is { } next) CardMotion.Slide(next, PlaceOf(next) - new Vector2(0, Reach), MoveSeconds);
        float from = Face.Rect.Rotation, to = index < 0 || Hand.Count < 2 ? 0 : Tilt * (2f * index / (Hand.Count - 1) - 1);
        Tween.Stop(Face, "tilt");
        Tween.Value(Face, "tilt", from, to, 2 * MoveSeconds, angle => Face.Rect.Rotation = angle, Ease.OutQuad);
    }

    /// <summary>Where a card lies in the fan while nobody holds it.</summary>
    Vector2 PlaceOf(CardObj card) => Hand.GetPosition(card.Object.SiblingIndex, Hand.Count);
}
