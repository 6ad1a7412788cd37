namespace Zuvanta.Match;

/// <summary>What a card stirs up where it lands: dust from under its edges, and light if it takes another card.</summary>
public sealed class CardDust : Component
{
    public const string Clip = "rise", Light = "light";

    public static CardDust? GetInstance() => Stage.Find<CardDust>();

    public void Rise(CardObj card, bool isCapture)
    {
        Rect.WorldPosition = card.Rect.WorldPosition;
        Rect.Scale = card.Rect.Scale;
        Object.Find(Light)!.ActiveSelf = isCapture;
        Get<ClipPlayer>()!.Play(Clip);
    }
}
