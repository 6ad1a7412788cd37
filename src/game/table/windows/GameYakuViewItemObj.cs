namespace Zuvanta.Table;

/// <summary>A yaku's row in the list.</summary>
public sealed class GameYakuViewItemObj : Component
{
    public const string POINT_STRING_BASE_1 = "{0}<size=70%>文</size>";
    public const string POINT_STRING_BASE_2 = "{0}<size=70%>文</size>～";

    public Yakus yaku;
    public PointType pointType;

    /// <summary>Covers the row of a yaku that doesn't count.</summary>
    public void SetActive(bool sw)
    {
        if (Object.Find("cover") is { } cover) cover.ActiveSelf = !sw;
    }

    public void SetPoint(int value)
    {
        if (Object.Find<Label>("titleArea/pointTMP") is not { } text) return;
        text.Text = string.Format(pointType == PointType.Type1 ? POINT_STRING_BASE_1 : POINT_STRING_BASE_2, value);
    }

    /// <summary>Marks points that only this game's rules give.</summary>
    public void SetIconActive(bool sw)
    {
        if (Object.Find("titleArea/icon") is { } icon) icon.ActiveSelf = sw;
    }

    /// <summary>Type2: the points grow with further cards.</summary>
    public enum PointType { Type1, Type2 }
}
