/*
 * Registers the builders of the goals under their template keys; the two screens share one layout
 * and differ in controller and name.
 */
namespace Zuvanta.Rewards;

/// <summary>The goals and their rows.</summary>
static class MissionTemplates
{
    public static void Register()
    {
        // Each build makes a controller of its own.
        Template.Register("Panels/mission", static () => MissionPanel.Build(static front => new MissionController { front = front }, "mission_panel"));
        Template.Register("Panels/missionlog", static () => MissionPanel.Build(static front => new MissionLogController { front = front }, "mission_panel_log"));
        Template.Register("Main/Mission/mission_subscription_image_new", SupporterBanner.Build);
    }
}
