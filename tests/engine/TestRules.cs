using System.Runtime.InteropServices;
using static Zuvanta.Engine.Yakus;

namespace Zuvanta.Engine.Tests;

/// <summary>The rules that matches are played by.</summary>
internal static class TestRules
{
    public static CRules Match() => ReferenceRules.RulesOfKoiKoi().ActivateYaku(Sanko, 5).With((3, 3), (7, 0));

    /// <summary>The rules with single fields of the record replaced.</summary>
    public static CRules With(this CRules rules, params (int Index, int Value)[] changes)
    {
        var record = new int[158];
        var bytes = MemoryMarshal.AsBytes(record.AsSpan());
        rules.CopyTo(bytes);
        foreach (var (index, value) in changes) record[index] = value;
        return new CRules(bytes);
    }
}
