namespace Zuvanta.Match;

/// <summary>The slip of one yaku: bare while a card is missing, gilded when it is complete.</summary>
public sealed class YakuObj : Component
{
    public const string OVERIMAGE_NAME = "OverImage";

    public int YakuID { get; private set; }

    public bool IsMatch { get; private set; } = true;

    /// <summary>Shows a yaku by its bare and its gilded slip.</summary>
    public void SetImages(int yakuID, Sprite imageA, Sprite imageB)
    {
        YakuID = yakuID;
        Get<Picture>()!.Sprite = imageA;
        Object.Find<Picture>(OVERIMAGE_NAME)!.Sprite = imageB;
    }

    public void SetMatch(bool sw)
    {
        IsMatch = sw;
        Object.Find<Group>(OVERIMAGE_NAME)!.Alpha = sw ? 1 : 0;
    }

    protected override void OnStart() => SetMatch(IsMatch);
}
