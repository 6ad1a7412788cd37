/*
 * Treats the direct children as the group's members and a child's index as its identity.
 * SetChecked stores the index and passes it on to the buttons, so checking one unchecks the rest.
 */
namespace Zuvanta.Framework;

/// <summary>Keeps one of the buttons below its object checked.</summary>
public sealed class CustomToggleGroup : Component
{
    /// <summary>
    /// At -1 no index matches, so OnStart unchecks all buttons.
    /// </summary>
    public int CheckIndex { get; private set; } = -1;

    public bool Disabled { get; private set; }

    public void SetChecked(int index)
    {
        CheckIndex = index;
        // A child without a button is skipped but still takes up an index.
        for (int i = 0; i < GetChildCount(); i++) GetObject(i).Get<CustomButtonBase>()?.SetChecked(i == index);
    }

    public void SetChecked(SceneObject obj) => SetChecked(GetIndex(obj));

    public int GetIndex(SceneObject obj) => Tools.GetChildIndex(Object, obj);

    public int GetChildCount() => Object.Children.Count;

    public SceneObject GetObject(int index) => Object.Children[index];

    public int GetPrevIndex() => Tools.RepeatInt(CheckIndex - 1, GetChildCount());

    public int GetNextIndex() => Tools.RepeatInt(CheckIndex + 1, GetChildCount());

    public void SetDisabled(bool sw)
    {
        Disabled = sw;
        foreach (var child in Object.Children) child.Get<CustomButtonBase>()?.SetDisabled(sw);
    }

    protected override void OnStart() => SetChecked(CheckIndex);
}
