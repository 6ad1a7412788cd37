/*
 * Builds one row of a list of levels, which grows with the number of its rewards. The texts
 * "headTMP" and "rewardTMP" start empty and the seal "gotCover" is added whatever isGot says, so
 * the caller reaches them by these names, which must stay as they are.
 */
namespace Zuvanta.Collection;

/// <summary>What one level brings, at its stop on the way.</summary>
static class RewardRow
{
    /// <summary>
    /// Line matches the reward text's size times its LineStep, 36 × 1.3 = 46.8; change them
    /// together.
    /// </summary>
    const float Height = 138, Line = 47;

    /// <param name="lines">How many things; a single one stands in the middle.</param>
    public static SceneObject Build(bool isGot, bool isNext, int lines)
    {
        // Two lines fit the basic height. Four give more = 94 and middle = 47, so the row is 232
        // high and the stop moves down by half the growth.
        float more = Math.Max(0, lines - 2) * Line, middle = more / 2;
        return new("item")
        {
            Place = Place.Centre(940, Height + more),
            Children =
            {
                new SceneObject("way") { Place = Place.Box(71, 0, 14, Height + more), Components = { new Fill(isGot ? Palette.Gold : new(0xCF, 0xC1, 0xA5)) } },
                Kit.Piece("stop", isGot ? "ui/stop-reached" : "ui/stop", Place.Box(26, 14 + middle, 104, 110)),
                Kit.Text("headTMP", "", Lettering.List with { Size = 46, Color = isGot ? Palette.Ink : Palette.PaleGold, MinSize = 30 }, Place.Box(38, 26 + middle, 80, 80)),
                Kit.Piece("paper", isGot ? "ui/reward-row-got" : isNext ? "ui/reward-row-next" : "ui/reward-row", Place.Box(160, 8, 760, 120 + more)),
                Kit.Text("rewardTMP", "", Lettering.Name with { Size = 36, Align = TextAlign.Left, Anchor = TextAnchor.Top, LineStep = 1.3f },
                    Place.Box(200, lines > 1 ? 33 : 44, 560, 150 + more)),
                Kit.Seal("gotCover", "済", Place.Box(812, 24 + middle, 84, 88) with { Rotation = 12 }),
            },
        };
    }
}
