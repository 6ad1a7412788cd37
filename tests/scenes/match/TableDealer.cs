/*
 * Loads what the table of a match needs and then runs the routine given as Play, which calls Deal
 * and perhaps one of Throw, Slam and Capture. Deal sets up the shared engine in GlobalStates.think
 * and makes card objects from its hands and table. Throw and Slam move those objects, so they need
 * Deal first, while Capture creates its own cards. The component has to sit on the object that
 * carries GameKoikoi2, as it searches from there.
 */
using System.Numerics;

namespace Zuvanta.Scenes.MatchScenes;

/// <summary>Lays out positions of the engine on the table of a match, without its controller.</summary>
public sealed class TableDealer : Component
{
    public required Func<TableDealer, IEnumerator<Wait>> Play { get; init; }

    protected override void OnStart() => Run(Load());

    /// <summary>
    /// Each wait ends before the next begins, and Play comes last, so card images are loaded before
    /// any card is made.
    /// </summary>
    IEnumerator<Wait> Load()
    {
        yield return Wait.For(CardManager.InitCourutine());
        yield return Wait.For(CardManager.GetInstance()!.LoadCardImageCoroutine());
        yield return Wait.For(ScreenBG.GetInstance()!.LoadCoroutine(GameKoikoi2.stageID));
        yield return Wait.For(KoikoiFirstAnime.GetInstance()!.FirstInCoroutine());
        yield return Wait.For(KoikoiFirstAnime.GetInstance()!.FirstInCoroutine2());
        yield return Wait.For(Play(this));
    }

    /// <summary>Deals a seed and lays all cards where they belong.</summary>
    public void Deal(uint seed)
    {
        var think = GlobalStates.think;
        think.Init(Think.RuleType.Koikoi, seed);
        think.GetStatus();
        // 24 cards remain of 48 after eight for each hand and eight for the table. They lie
        // closed, so all can be card 0.
        for (int i = 0; i < 24; i++) Create(0, false, Object.FindDeep("yama")!, new(0, i), 0.515625f);
        foreach (var hand in Stage.FindAll<TefudaGroup>())
        {
            foreach (int card in Rule.CardsToCardList(think.m_hand[hand.seatNo])) Create(card, hand.seatNo == 0, hand.Object, default, hand.cardScale);
            Run(hand.OrganizeCoroutine(0));
        }
        var table = Stage.Find<BafudaGroupManager>()!;
        // Cards are attached one by one, so that GetEmptyIndex sees the places already taken;
        // capacity and order are worked out once all lie there.
        foreach (int card in Rule.CardsToCardList(think.m_tableCards))
            table.AttachGroup(Create(card, true, Object, default, table.bafudaGroups[0].cardScale), table.GetEmptyIndex(-1));
        table.CalcCardCapacity();
        Run(table.OrganizeCoroutine(0));
    }

    /// <summary>Sends all table and hand cards from the pile to their places.</summary>
    public IEnumerator<Wait> Throw()
    {
        var move = Object.FindDeep("move")!;
        var places = new List<(CardObj Card, Vector2 Position, float Rotation, float Scale)>();
        foreach (var card in Object.FindDeep("cards")!.GetAllInChildren<CardObj>())
        {
            if (card.Object.Parent!.Name == "yama") continue;
            var rect = card.Rect;
            // Measured before the card changes its parent and jumps to the pile, since it is the
            // goal of the flight, in the coordinates of "move".
            var position = move.Rect.FromWorld(rect.WorldPosition);
            places.Add((card, position, rect.Rotation, rect.Scale.X));
            card.Object.SetParent(move, keepWorld: true);
            rect.WorldPosition = Object.FindDeep("yama")!.Rect.WorldPosition;
            rect.Rotation = 0;
            card.SetScale(0.515625f);
        }
        // Starts only when all cards are back on the pile. A flight lasts 0.5 seconds and the next
        // starts after 0.1, so about five are in the air at once, and the last still flies when
        // this routine ends.
        foreach (var (card, position, rotation, scale) in places)
        {
            card.Run(card.MovePositionCoroutine(0.5f, position, rotation, scale, "easeOutCubic", true, CardPutSEType.Normal));
            yield return Wait.Seconds(0.1f);
        }
    }

    /// <summary>Lets a hand card take the first table card and slams it down.</summary>
    public IEnumerator<Wait> Slam()
    {
        var move = Object.FindDeep("move")!;
        var table = Stage.Find<BafudaGroupManager>()!;
        var taken = table.FindCardWithIndex(2)!;
        // The fourth card of the own hand, chosen by its place and not by the rules, so the seed
        // decides which cards meet.
        var card = Stage.FindAll<TefudaGroup>().First(static hand => hand.seatNo == 0)[3];
        table.SetAifudaCardObj(taken, true);
        card.Object.SetParent(move, keepWorld: true);
        var target = move.Rect.FromWorld(taken.Rect.WorldPosition) + new Vector2(15, -15);
        // Runs beside the animation below, which is the one waited for.
        card.Run(card.MovePositionCoroutine(0.3f, target, 0, 0.515625f, "easeInCubic", true, CardPutSEType.CardGetSpecial));
        yield return Wait.For(card.YakuMatchAnimeCoroutine(0.3f, 0.3f));
        // Only after the animation does the card become a child of the taken one; keepWorld leaves
        // it where it landed.
        card.Object.SetParent(taken.Object, keepWorld: true);
    }

    /// <summary>Shares all cards out as captured ones, and shows more yaku than a round can have.</summary>
    public IEnumerator<Wait> Capture()
    {
        var game = Object.Get<GameKoikoi2>()!;
        int[][] yaku = [[0, 1, 3, 6, 7, 8, 29, 11, 12, 30, 31], [1, 2, 3, 6, 7, 8, 9, 29, 11, 12, 15, 30, 31]];
        for (int seat = 0; seat < 2; seat++)
        {
            // Seat 0 steps by two and gets the 24 even cards from 0 to 46; seat 1 steps by one and
            // gets 1 to 47.
            for (int card = seat; card < 48; card += 2 - seat)
            {
                // The card's type serves as the index, so the piles must be in the order of that
                // enum.
                var pile = game.aifudaGroups[seat].aifudaGroups[(int)Rule.GetCardType(card)];
                Create(card, true, pile.Object, default, pile.cardScale);
            }
            foreach (var pile in game.aifudaGroups[seat].aifudaGroups) Run(pile.OrganizeCoroutine(0));
            foreach (int number in yaku[seat])
            {
                var slip = CardTemplates.YakuPanel.Place(game.yakuParents[seat].GetPanelParent(number)).Get<YakuObj>()!;
                slip.SetImages(number, Catalogue.LoadNow<Sprite>($"yaku/a_{number}").Result!, Catalogue.LoadNow<Sprite>($"yaku/b_{number}").Result!);
                // Marks numbers divisible by three, so both looks of a slip appear: for seat 0
                // these are 0, 3, 6, 12 and 30.
                slip.SetMatch(number % 3 == 0);
            }
            game.yakuParents[seat].Organize();
        }
        // Nothing is waited for, but this makes the method an iterator, as the scenes expect.
        yield break;
    }

    static CardObj Create(int card, bool isOpen, SceneObject parent, Vector2 position, float scale) =>
        CardObj.CreateCard(CardTemplates.Card, card, isOpen, false, 0, parent, position, scale);
}
