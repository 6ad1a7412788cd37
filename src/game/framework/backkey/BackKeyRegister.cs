namespace Zuvanta.Framework;

/// <summary>Gives the button beside it to the back key.</summary>
public sealed class BackKeyRegister : Component
{
    protected override void OnWake() => BackKeyManager.Regist(Get<Button>()!, BackKeyManager.DELAY);
}
