namespace Zuvanta.Online;

/// <summary>Cards in a girl's hands, seen from our side. The object's place is where their middle is.</summary>
public sealed class CardFan : Component
{
    /// <summary>The turn of the last card against the first, in degrees.</summary>
    const float Width = 40;

    const float Radius = 420, OpenSeconds = 0.3f;

    public required Picture[] Cards { get; init; }

    /// <summary>Shows the cards from behind, and opens them like a fan.</summary>
    /// <param name="back">Address of a card's back.</param>
    public void Open(string back, float delay)
    {
        foreach (var card in Cards) card.Address = back;
        Spread(0);
        Tween.Value(Object, "open", 0, 1, OpenSeconds, Spread, Ease.OutCubic, delay);
    }

    void Spread(float part)
    {
        for (int i = 0; i < Cards.Length; i++)
        {
            float turn = part * Width * (i / (Cards.Length - 1f) - 0.5f);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            var place = Cards[i].Rect;
            (place.Position, place.Rotation) = (new(Radius * sin, Radius * (cos - 1)), -turn);
        }
    }
}
