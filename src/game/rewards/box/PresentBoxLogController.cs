namespace Zuvanta.Rewards;

/// <summary>The same screen for the presents that have been taken.</summary>
public sealed class PresentBoxLogController : PresentBoxController
{
    protected override bool isLog => true;
}
