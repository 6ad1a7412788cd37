/*
 * Checks the background picture with its blur and the animation that opens and closes the table.
 * The coroutines are run to their end, and positions, alphas and the stage's clock tell what they
 * did.
 */
using Zuvanta.Tests.Match;

namespace Zuvanta.Tests;

public sealed class StageTests : CardTable
{
    [Theory]
    [InlineData("0009")]
    [InlineData("no such stage")]
    public void A_stage_starts_sharp_with_its_header_even_if_its_picture_is_missing(string id)
    {
        var stage = ScreenBG.GetInstance()!;
        Finish(stage.LoadCoroutine("0001"));
        // The stage is blurred first, so that the next load has something to clear, even when it
        // finds no picture.
        Finish(stage.SetBlurCororutine(true, 0.4f));
        Assert.Equal(1, stage.bluredImageObj!.Get<Group>()!.Alpha);
        Finish(stage.LoadCoroutine(id));
        Assert.Equal((0f, 0f), (stage.bluredImageObj!.Get<Group>()!.Alpha, stage.coverBlackObj!.Get<Group>()!.Alpha));
        Assert.NotNull(stage.headLabelImage!.Sprite);
    }

    [Fact]
    public void The_table_opens_once_and_closes()
    {
        var table = KoikoiFirstAnime.GetInstance()!;
        double start = Stage.Time;
        Finish(table.FirstInCoroutine());
        Assert.Equal(1.5, Stage.Time - start, 0.1);
        Finish(table.FirstInCoroutine2());
        Assert.Equal((-541f, 91f, 0f, -65f), (table.gameState0.Rect.Position.X, table.gameState1.Rect.Position.X, table.stockTableUp1.Rect.Position.X, table.headBG.Rect.Position.Y));
        start = Stage.Time;
        Finish(table.FirstInCoroutine());
        // The table is open already, so a second opening takes no time.
        Assert.Equal(0, Stage.Time - start, 0.1);
        // After a deal that doesn't count only the header comes anew.
        table.Run(table.FirstInCoroutine2());
        // Read before a frame has passed: the header is back at its start of 435, while the seat
        // keeps its final place.
        Assert.Equal((-541f, 435f), (table.gameState0.Rect.Position.X, table.headBG.Rect.Position.Y));
        driver.Wait(0.6f);
        Finish(table.EndOutCoroutine());
        Assert.Equal(0, table.allParent.Get<Group>()!.Alpha);
        table.StateReset();
        Assert.Equal((1f, 759f), (table.allParent.Get<Group>()!.Alpha, table.gameState0.Rect.Position.X));
    }
}
