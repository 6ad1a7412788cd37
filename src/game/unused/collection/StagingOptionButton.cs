/*
 * Passes its own scene object and optionName to the parent panel when chosen, which gives the
 * panel's border an object to follow.
 */
namespace Zuvanta.Collection;

/// <summary>An option of the earlier list.</summary>
public sealed class StagingOptionButton : Component
{
    public required StagingSubPanelController subPanelParent { get; init; }

    public required Label Text { get; init; }

    public string optionName = "";

    public void SelectOption() => subPanelParent.SelectOption(Object, optionName);

    public void SetDisplayTextName(string text) => Text.Text = text;
}
