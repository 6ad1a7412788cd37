namespace Zuvanta.Framework;

/// <summary>Plays a sound when its button is pressed.</summary>
public sealed class ButtonDownSE : Component, IPressable
{
    public SEType seType = SEType.s_cancel;

    public void OnPointerDown() => CommonSE.PlaySE(seType, 1);

    public void OnPress(PointerEvent pointer) => OnPointerDown();

    public void OnRelease(PointerEvent pointer) { }
}
