/*
 * Registers what stories show under the addresses by which other code asks for it. An {id} in an
 * address reaches the builder through values, so "main_stage_icon_12" calls BuildIcon with "12".
 * The two selection windows share a builder and differ in their title.
 */
namespace Zuvanta.Story;

/// <summary>All that stories show, by its addresses.</summary>
static class StoryTemplates
{
    public static void Register()
    {
        Template.Register("Scenes/GameStory", StoryScene.Build);
        Catalogue.Register("GameStory/Story_ScreenBg_{id}", static values => StoryGrounds.Find(values["id"]));
        Template.Register("Panels/story", StoryMenuPanel.Build);
        Template.Register("Storymenu/Prefab/Storymenu_Window_ChareSelect", static () => StoryGroupWindow.Build("だれの物語？"));
        Template.Register("Storymenu/Prefab/Storymenu_Window_EventSelect", static () => StoryGroupWindow.Build("どの祭り？"));
        Template.Register("Story/Prefab/StageIcon/main_stage_icon_{id}", static values => StoryGrounds.BuildIcon(values["id"]));
    }
}
