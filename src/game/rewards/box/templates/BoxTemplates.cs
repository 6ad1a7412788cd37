/*
 * Registers the box and its log as templates; both come from PresentPanel.Build and differ only in
 * controller, panel name and title.
 */
namespace Zuvanta.Rewards;

/// <summary>The present box and its rows.</summary>
static class BoxTemplates
{
    public static void Register()
    {
        Template.Register("Panels/presentbox", static () => PresentPanel.Build(static front => new PresentBoxController { front = front }, "presentbox_panel", ""));
        Template.Register("Panels/presentlog", static () => PresentPanel.Build(static front => new PresentBoxLogController { front = front }, "presentbox_panel_log", "履歴"));
    }
}
