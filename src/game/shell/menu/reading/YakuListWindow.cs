namespace Zuvanta.Shell;

/// <summary>The yaku with their cards and points, for somebody who isn't at a table.</summary>
public sealed class YakuListWindow() : SmallWindow("Menu/yaku")
{
    protected override Button Build(SceneObject window)
    {
        GameYakuView.FillRows(window.Find("rows")!, GlobalStates.ruleSettingKoikoi);
        return window.Find<Button>("button_close")!;
    }
}
