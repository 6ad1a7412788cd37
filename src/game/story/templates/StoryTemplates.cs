namespace Zuvanta.Story;

/// <summary>All that stories show, by its addresses.</summary>
static class StoryTemplates
{
    public static void Register()
    {
        Template.Register("Scenes/GameStory", StoryScene.Build);
        Template.Register("GameStory/Story_ScreenBg_{id}", static values => StoryGrounds.Build(values["id"]));
    }
}
