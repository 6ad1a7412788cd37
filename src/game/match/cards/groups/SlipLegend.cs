namespace Zuvanta.Match;

/// <summary>Explains the dark slips as long as there are any beside the own player.</summary>
sealed class SlipLegend(YakuGroupManager slips, Label text) : Component
{
    protected override void OnFrame() => text.Alpha = HasBareSlip() ? 1 : 0;

    bool HasBareSlip()
    {
        foreach (var row in slips.Object.Children)
            foreach (var slip in row.Children)
                if (slip.Get<YakuObj>() is { IsMatch: false }) return true;
        return false;
    }
}
