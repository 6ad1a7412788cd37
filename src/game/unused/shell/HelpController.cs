namespace Zuvanta.Shell;

/// <summary>Lets a page put itself away.</summary>
public sealed class HelpController : Component
{
    public void Deactivate() => Object.ActiveSelf = false;
}
