namespace Zuvanta.Framework;

/// <summary>A button that also has colours and pictures for each of its checked states.</summary>
public sealed class CheckedButton : CustomButton
{
    protected override void OnStart()
    {
        checkedStateEnable = true;
        base.OnStart();
    }
}
