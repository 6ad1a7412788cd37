/*
 * Ties template paths to the methods that build them; Register hands over the methods themselves
 * and not their results, so it builds no window itself.
 */
namespace Zuvanta.Events;

/// <summary>The practice hall and its windows.</summary>
static class DojoTemplates
{
    public static void Register()
    {
        Template.Register("Panels/compe", CompetitionPanel.Build);
        Template.Register("Competition/Prefab/Competition_Window_Record", CompetitionWindows.Record);
        Template.Register("Competition/Prefab/Competition_Window_HardModeStart", CompetitionWindows.HardModeStart);
        Template.Register("Competition/Prefab/Competition_Window_CostConfirm", CompetitionWindows.CostConfirm);
    }
}
