namespace Zuvanta.Rewards;

/// <summary>The same screen for what has been done only.</summary>
public sealed class MissionLogController : MissionController
{
    protected override bool isLog => true;
}
