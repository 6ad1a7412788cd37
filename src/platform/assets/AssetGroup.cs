/*
 * Counts its members down as they end and ends itself with the last, carrying the first error in
 * member order. Its last release gives back one hold on each member.
 */
namespace Zuvanta.Platform;

/// <summary>Several loads that are waited for and released as one.</summary>
public sealed class AssetGroup : AssetHandle
{
    readonly AssetHandle[] members;
    int left;

    internal override bool IsLate => members.Any(static member => member.IsLate);

    internal AssetGroup(string name, AssetHandle[] members) : base(name)
    {
        this.members = members;
        left = members.Length;
        MeasureProgress = () => members.Average(member => member.Progress);
        Hold();
        // Without members nothing would ever count down; once ended, Progress answers 1 and
        // doesn't average an empty array, which would throw.
        if (left == 0) End(null);
        foreach (var member in members) member.WhenDone(CountDown);
    }

    public override void Wait()
    {
        foreach (var member in members) member.Wait();
    }

    protected override void Free()
    {
        foreach (var member in members) member.Release();
    }

    void CountDown()
    {
        if (--left == 0) End(members.FirstOrDefault(member => member.Error != null)?.Error);
    }
}
