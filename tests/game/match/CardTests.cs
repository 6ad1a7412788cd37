/*
 * Checks how a single card turns, flies, rises and darkens, and how ShakeObj moves objects. A
 * routine is started with Run, time is moved on to a chosen point, and the state is read while it
 * is under way and again at its end. Several tests start a second request during the first,
 * because what matters is which of them wins.
 */
using System.Numerics;

namespace Zuvanta.Tests.Match;

public sealed class CardTests : CardTable
{
    /// <summary>
    /// Both sides of each step are covered. The rarity goes up by one every 25 levels and stops at
    /// 4, so 74 gives 2 and 250 still gives 4.
    /// </summary>
    [Theory]
    [InlineData(24, 0), InlineData(25, 1), InlineData(49, 1), InlineData(50, 2), InlineData(74, 2), InlineData(75, 3), InlineData(99, 3), InlineData(100, 4), InlineData(250, 4)]
    public void Art_shines_by_its_level(int level, int rarity) => Assert.Equal(rarity, CardObj.GetCardRarity(level));

    [Fact]
    public void A_turn_hides_its_change_of_sides_and_ignores_a_second_one()
    {
        var card = Add(5, isOpen: false);
        var turning = card.Run(card.FlipCoroutine(true, 0.2f, false));
        // IsOpen already has the new value before any frame has run, while the picture is still
        // turning.
        Assert.True(card.IsOpen && card.IsFlipPlaying);
        driver.Wait(0.1f);
        // Halfway through, the face is nearly edge-on, which hides the change of picture.
        Assert.InRange(card.GetFaceImageObj().Rect.Scale.X, 0.05f, 0.2f);
        // The opposite turn ends at once and changes nothing, so callers can't count on a turn
        // asked for during another one.
        Assert.True(card.Run(card.FlipCoroutine(false, 0.2f, false)).IsDone);
        Assert.True(driver.WaitUntil(() => turning.IsDone, 0.2f));
        Assert.True(card.IsOpen && !card.IsFlipPlaying);
        Assert.Equal(Vector2.One, card.GetFaceImageObj().Rect.Scale);
    }

    [Fact]
    public void A_flight_ends_exactly_on_its_place_whatever_was_under_way()
    {
        var card = Add(5, isOpen: false);
        // This flight takes 1 second and is still going when the next one starts. The last wait
        // runs past its end, so the final check shows that it no longer moves the card.
        card.Run(card.MovePositionCoroutine(1, new(-300, -300), 90, 1, "easeInCubic", false, CardPutSEType.Normal));
        driver.Wait(0.4f);
        Finish(card.MovePositionCoroutine(0.3f, new(200, 100), true, 180, 0.25f, false, CardPutSEType.Normal));
        Assert.Equal((new Vector2(200, 100), 180, new Vector2(0.25f)), (card.Rect.Position, card.Rect.Rotation, card.Rect.Scale));
        Assert.True(card.IsOpen);
        driver.Wait(1);
        Assert.Equal(new Vector2(200, 100), card.Rect.Position);
    }

    [Fact]
    public void A_card_settles_on_the_last_wish_to_be_raised()
    {
        var card = Add(5);
        var events = new List<bool>();
        card.OnSelect += (_, isSelect, _) => events.Add(isSelect);
        card.SetSelect(true, true);
        // Asking for the same state twice raises the event only once.
        card.SetSelect(true, true);
        driver.Wait(0.1f);
        card.SetSelect(false, true);
        driver.Wait(0.2f);
        // The card was told to go down at 0.1 seconds but is still up at 0.3: the rise is
        // completed first, and the last wish is carried out after it.
        Assert.InRange(card.GetFaceImageObj().Rect.Position.Y, 30, 36);
        driver.Wait(0.4f);
        Assert.Equal(0, card.GetFaceImageObj().Rect.Position.Y);
        Assert.Equal([true, false], events);
    }

    [Fact]
    public void Without_the_guide_marks_are_kept_but_not_shown()
    {
        var card = Add(5);
        GlobalStates.gameConfig2.guide = false;
        try
        {
            card.SetFaceBlack(true);
            Assert.Equal((FaceAnimeState.Black, CardObj.DEFAULT_STATE), (card.faceAnimeState, card.GetGuide().Current));
        }
        finally
        {
            GlobalStates.gameConfig2.guide = true;
        }
        // The mark kept while the guide was off appears only when the states are renewed, which
        // has to come after the guide is on again.
        CardObj.RenewFaceAnimeStateAll();
        Assert.Equal(CardObj.BLACK_STATE, card.GetGuide().Current);
    }

    [Fact]
    public void Captured_cards_are_darkened_with_the_one_they_lie_on()
    {
        CardObj below = Add(5), above = Add(6, below.Object);
        below.SetFaceBlack(true);
        Assert.Equal(FaceAnimeState.Black, above.faceAnimeState);
        // Darkening passes on to the card lying on top, but this reset leaves that card dark.
        below.SetFaceDefault(false);
        Assert.Equal(FaceAnimeState.Black, above.faceAnimeState);
    }

    [Fact]
    public void A_shake_keeps_within_its_radius_and_ends_where_it_began()
    {
        var other = new SceneObject("other") { Place = Place.Centre(10, 10, 40, 0) };
        // The list holds a null on purpose: empty entries must be skipped.
        var shaken = new SceneObject("shaken") { Place = Place.Centre(10, 10, 0, 70), Components = { new ShakeObj { otherShakeObjects = [null, other] } } };
        Stage.Place(other);
        Stage.Place(shaken);
        var routine = Run(shaken.Get<ShakeObj>()!.ShakeCoroutine(0.2f));
        float widest = 0;
        while (!routine.IsDone)
        {
            var offset = shaken.Rect.Position - new Vector2(0, 70);
            // Both objects start in different places, so their offsets from there are compared,
            // not their positions.
            Assert.True(Vector2.Distance(offset, other.Rect.Position - new Vector2(40, 0)) < 0.01f);
            widest = Math.Max(widest, offset.Length());
            driver.Frame();
        }
        // The lower bound proves that something moved at all.
        Assert.InRange(widest, 1, ShakeObj.SHAKE_RADIUS + 0.01f);
        Assert.Equal((new Vector2(0, 70), new Vector2(40, 0)), (shaken.Rect.Position, other.Rect.Position));
    }
}
