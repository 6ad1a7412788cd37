namespace Zuvanta.Match;

/// <summary>The sound with which a card's flight ends.</summary>
public enum CardPutSEType
{
    Normal,
    CardGet,

    /// <summary>None here: the slam that follows has its own.</summary>
    CardGetSpecial,
}
