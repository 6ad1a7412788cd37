/*
 * Gives each value of InformationWindow.Type a button that opens it, found by the value's own
 * name, so a new value needs an object so named in the scene.
 */
namespace Zuvanta.Shell;

/// <summary>Leads to the documents of the game.</summary>
public sealed class InformationPanelController() : SmallWindow("Menu/information")
{
    protected override Button Build(SceneObject window)
    {
        foreach (var type in Enum.GetValues<InformationWindow.Type>())
            Let(window.FindDeep(type.ToString())!.Get<Button>()!, SEType.s_select01, () => InformationWindow.start(type));
        return window.Find<Button>("button_close")!;
    }
}
