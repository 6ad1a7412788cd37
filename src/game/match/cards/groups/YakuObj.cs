namespace Zuvanta.Match;

/// <summary>The slip of one yaku: bare while a card is missing, gilded when it is complete.</summary>
public sealed class YakuObj : Component
{
    public const string OVERIMAGE_NAME = "OverImage";

    /// <summary>The clip that puts the slip onto the table, and once more when it is gilded.</summary>
    public const string Stamp = "stamp";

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
        if (sw && !IsMatch) Get<ClipPlayer>()?.Play(Stamp);
        IsMatch = sw;
        Object.Find<Group>(OVERIMAGE_NAME)!.Alpha = sw ? 1 : 0;
    }

    protected override void OnStart() => SetMatch(IsMatch);
}
