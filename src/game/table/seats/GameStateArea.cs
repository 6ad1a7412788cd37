namespace Zuvanta.Table;

/// <summary>A seat's plate on the table: who sits there, the points, who deals, whose turn it is, and the buttons for stamps.</summary>
public sealed class GameStateArea : Component
{
    public const float FADE_DURATION = 0.2f;

    /// <summary>0 for the own seat, 1 for the opponent's.</summary>
    public int seat;

    /// <summary>The plate's look while the seat is to move.</summary>
    public required SceneObject overImage;

    /// <summary>The dealer's or the other side's badge: plain, and while the seat is to move.</summary>
    public required SceneObject oyaImage0, oyaImage1;

    /// <summary>Says whose turn it is.</summary>
    public required SceneObject tebanImage;

    public required CharacterIconObj iconObj;
    public required Label nameText;
    public required ValueText pointNumObj;

    /// <summary>Chooses a stamp, or silences those of the opponent.</summary>
    public required Button stampButton;

    public SceneObject? stampMuteOFF, stampMuteON;

    /// <summary>Lies behind the name in competitions.</summary>
    public required SceneObject competitionNameBack;

    public void SetOyaSprites(Sprite sprite0, Sprite sprite1)
    {
        oyaImage0.GetOrAdd<Picture>().Sprite = sprite0;
        oyaImage1.GetOrAdd<Picture>().Sprite = sprite1;
    }

    /// <summary>Writes who sits here.</summary>
    public void ShowName(string name) => (nameText.Text, nameText.Style) = (name, SeatPlate.StyleOf(name));

    /// <summary>Shows whether the seat is to move.</summary>
    public void SetActive(bool sw, bool isAnime)
    {
        stampButton.Object.ActiveSelf = seat == 0 || GlobalStates.gameStates.IsNetworkGame();
        SetShown(overImage, sw, isAnime);
        SetShown(oyaImage0, !sw, isAnime);
        SetShown(oyaImage1, sw, isAnime);
        SetShown(tebanImage, sw, isAnime);
    }

    public void SetStampMute(bool sw)
    {
        if (stampMuteON != null) stampMuteON.ActiveSelf = sw;
        if (stampMuteOFF != null) stampMuteOFF.ActiveSelf = !sw;
    }

    static void SetShown(SceneObject piece, bool sw, bool isAnime)
    {
        var group = piece.GetOrAdd<Group>();
        group.FadeTo("alpha", group.Alpha, sw ? 1 : 0, isAnime ? FADE_DURATION : 0);
    }
}
