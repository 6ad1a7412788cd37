namespace Zuvanta.Story;

/// <summary>Lets Enter go on in a story, as a tap on the screen does, while no window wants the keys.</summary>
public sealed class StoryKeys : InputTargetBase
{
    public override bool ReadsKeys => StorySelect.GetInstance() is not { IsShow: true } && StoryMenuSelect.GetInstance() is not { IsShow: true };

    protected override void OnFrame()
    {
        if (ReadsKeys && GameInput.GetInstance()?.GetButtonDown(GameInput.BUTTON_ENTER, null, 0) == true) StoryScriptManager.GetInstance()?.OnScreenClicked();
    }
}
