/*
 * Writes a yaku's name and points into one row of the result, with the number of cards added where
 * the rules count them.
 */
namespace Zuvanta.Results;

/// <summary>A yaku of a round's winner and its points.</summary>
public sealed class ResultYakuTableObj : Component
{
    public const string YAKU_POINT_TEXT_BASE = "{0}<size=42>文</size>";
    public const string YAKU_NAME_COUNT_BASE = "{0}×{1}";

    const string IconName = "icon";

    public required Label yakuNameText, yakuPointText;

    public void SetValue(Yakus yaku, int points)
    {
        string name = Rule.YAKU_NAMES[(int)yaku];
        // CountCards works the number back from the points under the match's rules; for 3 cards
        // the name is followed by ×3.
        if (RuleSettingKoikoi.IsCounting(yaku))
            name = string.Format(YAKU_NAME_COUNT_BASE, name, GlobalStates.gameStates.GetRuleSettingKoikoi().CountCards(yaku, points));
        yakuNameText.Text = name;
        yakuPointText.Text = string.Format(YAKU_POINT_TEXT_BASE, points);
    }

    /// <summary>Marks points that only this match's rules give.</summary>
    public void SetIconActive(bool sw)
    {
        if (Object.Find(IconName) is { } icon) icon.ActiveSelf = sw;
    }
}
