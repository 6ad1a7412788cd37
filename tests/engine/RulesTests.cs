/*
 * Pins the layout of the rules record, 158 integers that TestRules.With addresses by number: 22
 * general fields, then four blocks with one entry for each of the 34 yaku. The first block, from
 * 22, holds points and the second, from 56, the switches. One test checks the order on real rules,
 * the other which fields are flags.
 */
using System.Runtime.InteropServices;

namespace Zuvanta.Engine.Tests;

public sealed class RulesTests
{
    [Fact]
    public void Record_holds_the_rules_in_their_fixed_order()
    {
        int[] expected =
        [
            2, 8, 8, 12, 1, 1, 7, 5, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0,
            10, 8, 7, 6, 0, 0, 5, 5, 10, 6, 0, 6, 6, 0, 0, 12, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 0, 0,
            1, 1, 1, 1, 0, 0, 1, 1, 1, 1, 0, 1, 1, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 0, 0,
            0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 6, 6,
            0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1,
        ];
        var record = new int[158];
        ReferenceRules.RulesOfKoiKoi().CopyTo(MemoryMarshal.AsBytes(record.AsSpan()));
        Assert.Equal(expected, record);
    }

    [Fact]
    public void Only_flags_become_zero_or_one()
    {
        // Starting from -1 tells the two kinds apart: a field that is read as a flag comes back as
        // 1, a number stays -1.
        var record = Enumerable.Repeat(-1, 158).ToArray();
        var rules = new CRules(MemoryMarshal.AsBytes(record.AsSpan()));
        rules.CopyTo(MemoryMarshal.AsBytes(record.AsSpan()));

        int[] numbers = [0, 1, 2, 3, 6, 7, 8, 9, 10, 11, 16, .. Enumerable.Range(22, 34), .. Enumerable.Range(90, 34)];
        for (int i = 0; i < record.Length; i++) Assert.Equal(numbers.Contains(i) ? -1 : 1, record[i]);
    }
}
