namespace Zuvanta.Table;

/// <summary>Lists the yaku with the points that they bring in this game.</summary>
public sealed class GameYakuView : TableWindow
{
    const string Title = "役一覧", EventTitle = "イベント役一覧";

    /// <summary>Its children are the rows.</summary>
    public required SceneObject itemParent;

    public required Label titleText;

    public static GameYakuView? GetInstance() => Stage.Find<GameYakuView>();

    /// <summary>Shows the yaku that count by the rules. True if some bring other points than usual.</summary>
    public static bool FillRows(SceneObject itemParent, RuleSettingKoikoi rules)
    {
        bool anyOverride = false;
        foreach (var child in itemParent.Children)
        {
            if (child.Get<GameYakuViewItemObj>() is not { } row) continue;
            int points = rules.GetYakuPoints(row.yaku, out bool isOverride);
            anyOverride |= isOverride;
            row.SetActive(points > 0);
            if (points <= 0) continue;
            row.SetPoint(points);
            row.SetIconActive(isOverride);
        }
        return anyOverride;
    }

    protected override void Fill(RuleSettingKoikoi rules) => titleText.Text = FillRows(itemParent, rules) ? EventTitle : Title;
}
