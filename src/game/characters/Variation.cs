namespace Zuvanta.Characters;

/// <summary>A girl in one of her outfits.</summary>
/// <param name="Id">"1", the character's id and four digits.</param>
/// <param name="Figure">Name of the jointed figure that wears the outfit.</param>
public sealed record Variation(string Id, Character Character, string Name, string Figure)
{
    /// <summary>How many stars the variation has.</summary>
    public int Stars => Id[^1] - '0';

    /// <summary>What the outfit is called in a sentence.</summary>
    public string OutfitName => Stars == 1 ? $"{Name}の衣装" : Name;

    /// <summary>Address of the round picture of her head.</summary>
    public string IconAddress => "figures/icon/" + Figure;

    /// <summary>Address of her face for a small tile.</summary>
    public string FaceAddress => "figures/face/" + Figure;

    /// <summary>Address of a picture of what she wears.</summary>
    public string OutfitAddress => "figures/outfit/" + Figure;
}
