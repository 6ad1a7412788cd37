using System.Numerics;
using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>
/// One game at one moment. The same rules, seed and actions lead to the same state everywhere, to the last bit;
/// a copy is a game of its own.
/// </summary>
internal struct CFullState
{
    /// <summary>Ends the round, or confirms that it has ended.</summary>
    public const ulong ACTION_SYOBU = 0;

    /// <summary>Plays on after a yaku.</summary>
    public const ulong ACTION_KOIKOI = ulong.MaxValue;

    public readonly CRules Rules;
    public Jsf32 Rng;
    public GameState State;

    /// <summary>The current round, from 1.</summary>
    public int Round;

    /// <summary>Each seat's total with this round's payments, and as it was before the round.</summary>
    public Seats<int> Totals, PreviousTotals;

    public Seats<ulong> Hands, Captured;

    /// <summary>Each seat's captured cards when its yaku were last counted, at the end of its latest turn.</summary>
    public Seats<ulong> Counted;

    public ulong Table;
    public DrawPile DrawPile;
    public int DrawSize;

    public int Oya, PlayerToMove;

    /// <summary>The seat that stopped or won the round, or -1.</summary>
    public int Winner;

    /// <summary>The seat that last formed a new or better yaku in this round, or -1.</summary>
    public int KoiPlayer;

    /// <summary>Set when a seat formed a yaku after another seat's koi-koi.</summary>
    public bool KoiDouble;

    public readonly ulong AllCaptured => Captured[0] | Captured[1] | Captured[2];

    /// <summary>Whether every card is in one place only.</summary>
    public readonly bool IsWhole
    {
        get
        {
            ulong cards = Table;
            int count = BitOperations.PopCount(Table);
            for (int seat = 0; seat < Rules.Players; seat++)
            {
                cards |= Hands[seat] | Captured[seat];
                count += BitOperations.PopCount(Hands[seat]) + BitOperations.PopCount(Captured[seat]);
            }
            return count + DrawSize == 48 && cards <= Cards.cardsAll && BitOperations.PopCount(cards) == count;
        }
    }

    /// <summary>The card that a pile move plays.</summary>
    public readonly int DrawTop => DrawPile[DrawSize - 1];

    public CFullState(CRules rules, uint seed)
    {
        Rules = rules;
        Rng = new Jsf32(seed);
        Round = 1;
        for (int seat = 0; seat < rules.Players; seat++) PreviousTotals[seat] = rules.tInitialPoints[seat];
        Oya = Rng.Next(rules.Players);
        for (int i = 0; i < 48; i++) DrawPile[i] = (byte)i;
        Deal();
    }

    /// <summary>Writes the legal actions of the seat to move, and returns their count.</summary>
    [MethodImpl(Hot.Path)]
    public readonly int GetActions(Span<ulong> actions)
    {
        switch (State)
        {
            case GameState.HandMove:
                int count = 0;
                for (ulong rest = Hands[PlayerToMove]; rest != 0; rest &= rest - 1)
                    count = AddActions(CardSets.Lowest(rest), actions, count);
                return count;

            case GameState.PileMove:
                return DrawSize == 0 ? 0 : AddActions(1UL << DrawTop, actions, 0);

            case GameState.RoundEnd when Rules.fKoiKoi && Hands[PlayerToMove] != 0:
                actions[0] = ACTION_SYOBU;
                actions[1] = ACTION_KOIKOI;
                return 2;

            case GameState.GameOver:
                return 0;

            default:
                actions[0] = ACTION_SYOBU;
                return 1;
        }
    }

    /// <summary>Applies an action. One that isn't from the current list can leave cards in two places.</summary>
    [MethodImpl(Hot.Path)]
    public void MakeAction(ulong action)
    {
        switch (State)
        {
            case GameState.HandMove:
                Hands[PlayerToMove] &= ~action;
                Play(action);
                State = GameState.PileMove;
                break;

            case GameState.PileMove:
                Play(action);
                if (DrawSize > 0) DrawSize--;
                CountYaku();
                break;

            case GameState.RoundEnd when action != ACTION_SYOBU:
                Winner = -1;
                PassTurn();
                State = GameState.HandMove;
                break;

            case GameState.RoundEnd:
                UpdateScore();
                FinishRound();
                break;

            case GameState.EarlyRoundEnd or GameState.RoundCancelled:
                FinishRound();
                break;
        }
    }

    /// <summary>What a seat gained on the others between two rows of totals, summed over the others.</summary>
    public static int GetRoundValue(Seats<int> before, Seats<int> after, int players, int seat)
    {
        int value = players * (after[seat] - before[seat]);
        for (int i = 0; i < players; i++) value -= after[i] - before[i];
        return value;
    }

    [MethodImpl(Hot.Path)]
    readonly int AddActions(ulong card, Span<ulong> actions, int count)
    {
        ulong month = CardSets.January << (BitOperations.TrailingZeroCount(card) & ~3);
        ulong matches = Table & month;
        if (matches == 0 || (matches | card) == month)
        {
            actions[count++] = matches | card;
            return count;
        }
        for (; matches != 0; matches &= matches - 1) actions[count++] = card | CardSets.Lowest(matches);
        return count;
    }

    [MethodImpl(Hot.Core)]
    void Play(ulong action)
    {
        if ((action & Table) == 0)
        {
            Table |= action;
            return;
        }
        Table &= ~action;
        Captured[PlayerToMove] |= action;
    }

    [MethodImpl(Hot.Path)]
    void CountYaku()
    {
        int mover = PlayerToMove;
        bool better = Rules.yc.AnyBetter(Counted[mover], Captured[mover]);
        Counted[mover] = Captured[mover];
        if (better && Rules.fKoiKoi)
        {
            if (KoiPlayer != -1 && KoiPlayer != mover) KoiDouble = true;
            Winner = KoiPlayer = mover;
            State = GameState.RoundEnd;
            return;
        }
        PassTurn();
    }

    /// <summary>The next seat plays a card; when it has none left, the round awaits scoring.</summary>
    [MethodImpl(Hot.Core)]
    void PassTurn()
    {
        PlayerToMove = (PlayerToMove + 1) % Rules.Players;
        State = Hands[PlayerToMove] != 0 ? GameState.HandMove : GameState.RoundEnd;
    }

    /// <summary>Pays the round as it stands.</summary>
    void UpdateScore()
    {
        var details = Scoring.ComputeScore(in this);
        Winner = details.Winner;
        for (int seat = 0; seat < Rules.Players; seat++) Totals[seat] += details.tPoints[seat];
    }

    [MethodImpl(Hot.Path)]
    void FinishRound()
    {
        bool bankrupt = Rules.PaysBetweenSeats && HasNegativePoints();
        if (State != GameState.RoundCancelled)
        {
            Round++;
            PreviousTotals = Totals;
            Totals = default;
        }
        if (bankrupt || Rules.Rounds != 0 && Round > Rules.Rounds)
        {
            State = GameState.GameOver;
            return;
        }
        Oya = Rules.Oya switch
        {
            CRules.EOya.OyaRotates => (Oya + 1) % Rules.Players,
            CRules.EOya.OyaIsRoundWinner => Winner,
            _ => Oya,
        };
        Deal();
    }

    readonly bool HasNegativePoints()
    {
        for (int seat = 0; seat < Rules.Players; seat++)
            if (Totals[seat] <= 0) return true;
        return false;
    }

    [MethodImpl(Hot.Path)]
    void Deal()
    {
        DrawSize = 48;
        ShuffleDrawPile();
        for (int seat = Rules.Players - 1; seat >= 0; seat--) Hands[seat] = Draw(Rules.PlayerCards);
        Table = Draw(Rules.TableCards);
        Captured = Counted = default;
        Totals = PreviousTotals;

        State = GameState.HandMove;
        PlayerToMove = Oya;
        Winner = KoiPlayer = -1;
        KoiDouble = false;

        if (Rules.fTeshiOnTable && CardSets.HasFullMonth(Table) || Rules.fKuttsukiOnTable && CardSets.HasOnlyPairs(Table))
        {
            Winner = Oya;
            State = GameState.RoundCancelled;
            return;
        }
        PayDealtYaku();
    }

    /// <summary>Shuffles the cards to be drawn, starting from their present order.</summary>
    [MethodImpl(Hot.Path)]
    public void ShuffleDrawPile()
    {
        // Local, the generator stays in the processor's registers.
        var rng = Rng;
        Span<byte> cards = DrawPile;
        for (int n = DrawSize; n >= 2; n--)
        {
            int j = rng.Next(n);
            (cards[n - 1], cards[j]) = (cards[j], cards[n - 1]);
        }
        Rng = rng;
    }

    /// <summary>Takes cards from the top of the draw pile, as far as there are any.</summary>
    [MethodImpl(Hot.Path)]
    public ulong Draw(int count)
    {
        ulong cards = 0;
        for (; count > 0 && DrawSize > 0; count--) cards |= 1UL << DrawPile[--DrawSize];
        return cards;
    }

    /// <summary>A hand with a dealt yaku ends the round at once; two such hands void the deal.</summary>
    [MethodImpl(Hot.Path)]
    void PayDealtYaku()
    {
        int holder = -1, points = 0;
        for (int seat = 0; seat < Rules.Players; seat++)
        {
            int sum = 0;
            foreach (var yaku in Rules.yc.Dealt)
            {
                if (yaku.Match(Hands[seat]) == 0) continue;
                Winner = seat;
                State = GameState.EarlyRoundEnd;
                sum += Rules.tDealtYakuPoints[(int)yaku.Id];
            }
            if (sum == 0) continue;
            if (holder != -1)
            {
                Winner = Oya;
                State = GameState.RoundCancelled;
                return;
            }
            holder = seat;
            points = sum;
        }
        if (holder != -1) Scoring.Pay(ref Totals, holder, points, Rules);
    }
}
