/*
 * Checks where cards and yaku slips come to lie: in the hands, on the table, in the piles of
 * captured cards and in the rows of announced yaku. Most tests place cards through Add and Lay,
 * let the group arrange them, and compare the result with GetPosition or with worked coordinates.
 * On the table, even slots belong to row 0 and odd ones to row 1, so slot 5 is the third place of
 * row 1. Some groups are tested alone, on a bare scene object.
 */
using System.Numerics;

namespace Zuvanta.Tests.Match;

public sealed class CardLayoutTests : CardTable
{
    /// <summary>
    /// Index 3 of 7 is the middle card, so it stands at x 0 without a tilt. The last of 8 lies
    /// further out, lower and turned by -12.5 degrees. Seat 1's fan is turned round, so its angles
    /// lie about -180. A count of 0 gives zeros for place and angle.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 7, 0, -470, 0)]
    [InlineData(1, 3, 7, 0, 848, -180)]
    [InlineData(0, 7, 8, 394, -513, -12.5f)]
    [InlineData(1, 0, 8, 355, 866.5f, -174)]
    [InlineData(1, 4, 0, 0, 0, 0)]
    public void Hands_are_fans(int seat, int index, int count, float x, float y, float rotation)
    {
        var hand = parts.tefudaParents[seat];
        Assert.Equal((new Vector2(x, y), rotation), (hand.GetPosition(index, count), hand.GetRotZ(index, count)));
    }

    [Fact]
    public void A_hand_sorts_finds_and_raises_its_cards()
    {
        foreach (int card in (int[])[12, 3, 40]) Add(card, Hand.Object);
        Finish(Hand.SortCoroutine(0.2f));
        Assert.Equal([3, 12, 40], NumbersIn(Hand.Object));
        Assert.Equal(Hand.GetPosition(2, 3), Hand[2].Rect.Position);

        var found = new List<CardObj>();
        // Card 7 isn't in the hand and is left out of the count. The others come in the order
        // asked for, 40 before 3, not in the order of the hand.
        Assert.Equal(2, Hand.FindCardObjs([40, 7, 3], found));
        Assert.Equal([40, 3], found.Select(static card => card.CardID));

        Hand.SetSelectWithCardID(12, true);
        Assert.True(Hand[1].IsSelect);
        // Asking for a card that isn't there clears the selection: card 12 goes down again and the
        // index becomes -1.
        Hand.SetSelectWithCardID(7, true);
        Assert.Equal((-1, false), (Hand.selectIndex, Hand[1].IsSelect));
    }

    [Fact]
    public void The_card_on_top_is_touched()
    {
        for (int card = 0; card < 8; card++) Add(card, Hand.Object).SetScale(Hand.cardScale);
        Finish(Hand.OrganizeCoroutine(0));
        // Finds which card is hit at x units from the middle of the given card. ContainsCard
        // counts the height from the opposite edge of the screen, so Y is turned over first.
        int At(CardObj card, float x)
        {
            var point = Stage.WorldToScreen(card.Rect.PointToWorld(new(x, 0)));
            return Hand.ContainsCard(point with { Y = Stage.ScreenSize.Y - point.Y });
        }
        // Card 3 lies over the right part of card 2, so a point 120 to the right hits card 3 while
        // one 30 to the left hits card 2. Once card 3 is disabled, the first point falls through
        // to card 2.
        Assert.Equal(3, At(Hand[2], 120));
        Assert.Equal(2, At(Hand[2], -30));
        Hand[3].IsEnable = false;
        Assert.Equal(2, At(Hand[2], 120));
    }

    [Fact]
    public void The_table_fills_across_its_rows_and_freed_slots_first()
    {
        for (int slot = 0; slot < 6; slot++)
        {
            Assert.Equal(slot, Table.GetEmptyIndex(-1));
            Lay(slot, slot);
        }
        Table.FindCardWithIndex(3)!.Object.Destroy();
        Table.FindCardWithIndex(2)!.Object.Destroy();
        // The lowest free slot comes first, whichever was freed first. Passing 2 skips that slot
        // and leads to 3.
        Assert.Equal(2, Table.GetEmptyIndex(-1));
        Assert.Equal(3, Table.GetEmptyIndex(2));

        var cards = new List<int>();
        Table.GetCardListWithGroup(1, cards);
        // Row 1 has slots 1, 3 and 5. Slot 3 was freed, so its place holds -1, and the list is
        // filled up with -1 to 16 entries.
        Assert.Equal([1, -1, 5, .. Enumerable.Repeat(-1, 13)], cards);
    }

    [Fact]
    public void A_row_squeezes_for_a_fifth_card_and_opens_again()
    {
        var row = Table.bafudaGroups[0];
        for (int slot = 0; slot < 4; slot++) Lay(slot, slot * 2);
        float wide = row.GetPosition(1).X - row.GetPosition(0).X;
        // The row has to make room before the card is laid, because slot 8 is the fifth place of a
        // row that holds four.
        Table.AdjustCapacityJoinIndex(8);
        Lay(4, 8);
        Finish(row.OrganizeCoroutine(0.2f));
        // Four cards have three gaps between them and five have four in the same width, so each
        // gap shrinks to 3/4.
        Assert.Equal(wide * 3 / 4, row.GetPosition(1).X - row.GetPosition(0).X, 0.01f);
        Assert.Equal(row.GetPosition(4), Table.FindCardWithIndex(8)!.Rect.Position);

        // Slot 2 holds card 1. When it leaves, the other four close up, and the row returns to a
        // capacity of 4.
        Table.FindCardWithIndex(2)!.Object.SetParent(parts.moveParent);
        driver.Frame();
        Table.RenumberIndex();
        Assert.Equal(4, row.CardCapacity);
        Assert.Equal([0, 2, 3, 4], Enumerable.Range(0, 4).Select(slot => row.FindCardWithIndex(slot)!.CardID));

        // At the usual four places the row no longer closes up: the place of card 0 stays empty
        // and the others keep theirs.
        Table.FindCardWithIndex(0)!.Object.SetParent(parts.moveParent);
        driver.Frame();
        Table.RenumberIndex();
        Assert.Null(row.FindCardWithIndex(0));
    }

    [Fact]
    public void The_cards_of_all_rows_stand_in_columns()
    {
        for (int card = 0; card < 4; card++) Lay(card, card * 2 + 1);
        for (int card = 4; card < 10; card++) Lay(card, (card - 4) * 2);
        // One row has four cards and the other six. The capacity has to be worked out for both
        // together, or their columns would stand at different distances.
        Table.CalcCardCapacity();
        for (int column = 0; column < 4; column++) Assert.Equal(Table.GetPosition(column * 2, null).X, Table.GetPosition(column * 2 + 1, null).X, 0.01f);
    }

    [Fact]
    public void A_taken_slot_keeps_its_card()
    {
        var first = Lay(1, 0);
        var second = Lay(2, 0);
        Assert.Equal(first, Table.FindCardWithIndex(0));
        Assert.Equal(parts.moveParent, second.Object.Parent);
    }

    /// <summary>
    /// The same card shifts as its pile grows: index 2 is at -104 in a pile of three but at -52 in
    /// one of four. A single card stays at 0.
    /// </summary>
    [Theory]
    [InlineData(2, 3, -104)]
    [InlineData(2, 4, -52)]
    [InlineData(1, 14, 34.615f)]
    [InlineData(0, 1, 0)]
    public void Piles_close_up_as_they_grow(int index, int length, float x)
    {
        var pile = new AifudaGroup();
        _ = new SceneObject { Components = { pile } };
        Assert.Equal(x, pile.GetPosition(index, length).X, 0.01f);
    }

    [Fact]
    public void No_pile_covers_the_name_of_its_kind()
    {
        const float right = 46, name = 50;
        (int Most, float Width)[] kinds = [(24, 300), (10, 300), (9, 352), (5, 248)];
        foreach (var piles in parts.aifudaGroups)
        {
            foreach (var (pile, (most, width)) in piles.aifudaGroups.Zip(kinds))
            {
                float half = CardObj.CARD_SIZE_BASE_W * pile.cardScale / 2, last = 0;
                for (int length = 2; length <= most; length++)
                {
                    float x = pile.GetPosition(length - 1, length).X;
                    // x is the middle of the newest card. Its left edge, x - half, must not pass
                    // 96 - width, which is -204 for the first kind. The upper bound keeps the
                    // newest card from lying further right than in a shorter pile.
                    Assert.InRange(x, half + right + name - width - 0.01f, last + 0.01f);
                    last = x;
                }
            }
        }
    }

    /// <summary>
    /// Cards 100 wide in a row of 600: four fit with gaps of 6, so their middles are 106 apart,
    /// from -159 to 159. Eight don't fit, so they spread from -250 to 250, with the outer edges
    /// exactly at the ends of the row.
    /// </summary>
    [Theory]
    [InlineData(4, 0, -159), InlineData(4, 3, 159), InlineData(8, 0, -250), InlineData(8, 7, 250), InlineData(1, 0, 0)]
    public void Announced_cards_overlap_only_when_they_must(int count, int index, float x)
    {
        var row = new YakuCardGroup();
        _ = new SceneObject { Place = Place.Centre(600, 100), Components = { row } };
        Assert.Equal(x, row.GetPosition(index, count, new(100, 150)).X, 0.01f);
    }

    [Theory]
    [InlineData(Yakus.Kasu, 3), InlineData(Yakus.Tane, 1), InlineData(Yakus.Akaaotan, 2), InlineData(Yakus.Gotori, 0), InlineData(Yakus.Teshi, 0)]
    public void Slips_lie_in_the_row_of_their_cards(Yakus yaku, int row)
    {
        var slips = parts.yakuParents[0];
        Assert.Equal(slips.Object.Children[row], slips.GetPanelParent((int)yaku));
    }

    [Theory]
    [InlineData(0, 1), InlineData(0, 4), InlineData(0, 13), InlineData(1, 8), InlineData(1, 13)]
    public void All_slips_stand_beside_one_another_in_their_place(int seat, int count)
    {
        var slips = parts.yakuParents[seat];
        SceneObject[] all = [.. YakuGroupManager.GROUP_YAKUS.SelectMany(static row => row).Take(count).Select(yaku => CardTemplates.YakuPanel.Place(slips.GetPanelParent((int)yaku)))];
        slips.Organize();
        // Each is stamped on first.
        driver.Wait(0.4f);
        Vector2 least = slips.Rect.PointToWorld(slips.Rect.Min) - Vector2.One, most = slips.Rect.PointToWorld(slips.Rect.Max) + Vector2.One;
        foreach (var slip in all)
        {
            Vector2 low = slip.Rect.PointToWorld(slip.Rect.Min), high = slip.Rect.PointToWorld(slip.Rect.Max);
            // A corner that equals itself after being limited to the area lies inside it. The area
            // is widened by one unit on each side for rounding.
            Assert.Equal((low, high), (Vector2.Max(low, least), Vector2.Min(high, most)));
        }
        // Two slips in the same place would count once and make the number too small.
        var places = all.Select(static slip => slip.Rect.WorldPosition).Distinct();
        Assert.Equal(count, places.Count());
    }
}
