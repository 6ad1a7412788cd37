namespace Zuvanta.Engine;

/// <summary>The card sets by kind: bit n stands for card n, four cards a month, the month's best card highest.</summary>
public static class Cards
{
    public const ulong cardsOnePoint = 0x713333333333;
    public const ulong cardsFivePoints = 0x24404444444;
    public const ulong cardsTenPoints = 0x48848888080;
    public const ulong cardsTwentyPoints = 0x880080000808;
    public const ulong cardsAll = 0xFFFFFFFFFFFF;
}
