using System.Text.Json.Nodes;
using Put = Zuvanta.Match.GameKoikoi2.NETWORK_PUT_TYPE;

namespace Zuvanta.Online;

/// <summary>
/// The exchange of a match with the battle server. Each own action is sent, and made when the server relays it; so is each of the
/// other player. What it leads to are the modes of <see cref="GameKoikoi2"/>, which needs no more of it than these calls.
/// A seat that a computer plays, or that somebody has left, is played from here too.
/// </summary>
public sealed partial class MatchExchange : Component
{
    /// <summary>Seconds that the server may take to relay an action.</summary>
    public const float NETWORK_TIMEOUT_SEC = 10;

    /// <summary>Seconds that are told to the server for each turn.</summary>
    const int TurnSeconds = 120;

    NetworkRecieveEvents pump = null!;
    NetworkRecieveOtherEvents stampPump = null!;

    /// <summary>What the next relayed action means here; the message itself doesn't tell.</summary>
    Put networkPutType = Put.None;

    GameKoikoi2.RouneEndType networkRoundEndType;

    /// <summary>What is left of the server's time; 0 while nothing is expected of it.</summary>
    float patience;

    /// <summary>The deals of this match have been drawn here.</summary>
    public bool IsRollSeed { get; private set; }

    GameKoikoi2 Match => Get<GameKoikoi2>()!;

    static Think Think => GlobalStates.think;

    static NetworkDataRoomObj Room => GlobalStates.networkDataRoomObj;

    static int Own => GlobalStates.GetPlayerTeban();

    /// <summary>Shows the stamps of both players from now on.</summary>
    public void Open()
    {
        NetworkGame.GetInstance()?.resOtherQueue.Clear();
        stampPump.IsActive = true;
    }

    /// <summary>Begins the match: the seed is drawn and sent, or awaited.</summary>
    public Steps StartCoroutine()
    {
        if (Own != 0 && !Room.bot && !Room.IsBotWithTeban(0))
        {
            Await(Put.Seed);
            yield break;
        }
        IsRollSeed = true;
        Think.Init(Think.RuleType.Koikoi, Match.GetSeedFromServerInfo());
        Match.SetDebugOutText();
        var bw = Think.m_bw;
        Send(new(Put.Seed, bw.GetSeed(), bw.GetPlayerToMove(), false, -1, TableSnapshot.GetExtraDataJsonFromBW(Put.Seed)));
    }

    /// <summary>Sends an own action.</summary>
    public void Send(Put type, ulong action)
    {
        Match.SetMode(GameKoikoi2.Mode.NetworkRecieveWait);
        Send(Prepare(type, action));
    }

    /// <summary>Waits for the other player's card from the hand or from the pile, or plays it if a computer sits there.</summary>
    public void AwaitOther(Put type)
    {
        bool isHand = type == Put.RecieveActionHandMove;
        if (IsComputer(Think.m_playerToMove))
        {
            Match.SetMode(GameKoikoi2.Mode.NetworkRecieveWait);
            Run(PlayForOther(isHand ? Put.ActionHandMove : Put.ActionPileMove));
            return;
        }
        Match.SetMode(isHand ? GameKoikoi2.Mode.NetworkRecieveWaitHandMove : GameKoikoi2.Mode.NetworkRecieveWaitPileMove);
        Await(type);
    }

    /// <summary>Has the player to move decide at the end of a round, or waits for the decision.</summary>
    public void Decide(GameKoikoi2.RouneEndType type)
    {
        networkRoundEndType = type;
        if (Think.m_playerToMove == Own) Run(DecideCoroutine());
        else if (IsComputer(Think.m_playerToMove)) Run(PlayForOther(Put.RoundEnd));
        else Await(Put.RecieveRoundEnd);
    }

    /// <summary>Sends the own resignation; the server's answer ends the match.</summary>
    public Steps ResignCoroutine()
    {
        if (Match.IsGameEnd) yield break;
        Connection?.SendResign();
        Await(Put.GiveUp);
        patience = NETWORK_TIMEOUT_SEC;
    }

    /// <summary>Asks the friend for another match.</summary>
    public Steps RematchCoroutine()
    {
        Connection?.Rematching();
        Await(Put.None);
        yield break;
    }

    /// <summary>Hears of the connection while the own player picks a card.</summary>
    public void Listen(bool isOn)
    {
        if (isOn) Await(Put.RecievePlayerTeban);
        else if (networkPutType == Put.RecievePlayerTeban) Settle();
    }

    /// <summary>Ends the connection with the table.</summary>
    public void Disconnect()
    {
        Settle();
        Connection?.Disconnect();
    }

    protected override void OnWake()
    {
        pump = Object.GetOrAdd<NetworkRecieveEvents>();
        pump.OnRecieveEvent += NetworkRecieveEvent;
        stampPump = Object.GetOrAdd<NetworkRecieveOtherEvents>();
        stampPump.OnRecieveEvent += NetworkRecieveOtherEvent;
    }

    protected override void OnFrame()
    {
        if (patience <= 0) return;
        patience -= Stage.Delta;
        if (patience <= 0) Leave("処理がタイムアウトしました。\n対戦を再開します...", 3);
    }

    static NetworkGame? Connection => NetworkGame.GetInstance();

    /// <summary>Whether a seat is played from here, since nobody sits there.</summary>
    static bool IsComputer(int teban) => Room.GetUserDataWithTeban(teban) is { bot: true } || Room.IsBotWithTeban(teban);

    /// <summary>Tries an action out, and takes it back: it counts only when the server relays it.</summary>
    Action Prepare(Put type, ulong action)
    {
        var bw = Think.m_bw;
        bw.MakeAction(action);
        bool isGameOver = GameKoikoi2.IsEngineGameEnd();
        if (isGameOver) GameKoikoi2.RuleExtraCheckLast(false);
        // After the end of a round the engine has dealt already.
        bool isDealt = type == Put.RoundEnd && action == Brimwell.ACTION_SYOBU;
        var extra = isDealt ? TableSnapshot.GetExtraDataJsonFromBW(type) : TableSnapshot.GetExtraDataJson(Match, type, action);
        int lead = Math.Sign(GameKoikoi2.GetScore(false, 0) - GameKoikoi2.GetScore(false, 1));
        var prepared = new Action(type, action, bw.GetPlayerToMove(), isGameOver, lead switch { 1 => 0, -1 => 1, _ => -1 }, extra);
        bw.Undo();
        return prepared;
    }

    void Send(Action action)
    {
        if (Match.IsGameEnd || Match.IsGiveUp) return;
        int mover = Room.GetTebanWithUID(Room.client_param.now_teban);
        Connection?.SendPut(action.Word, Math.Max(0, mover), action.Next, TurnSeconds, action.IsGameOver, NetworkGame.GameEndStatus.None, action.Winner, action.Extra);
        networkPutType = action.Type;
        patience = NETWORK_TIMEOUT_SEC;
        pump.IsActive = true;
    }

    void Await(Put type)
    {
        networkPutType = type;
        if (IsAwaitingOther) Match.logoThinking.Show();
        pump.IsActive = true;
    }

    bool IsAwaitingOther => networkPutType is Put.RecieveActionHandMove or Put.RecieveActionPileMove or Put.RecieveRoundEnd;

    /// <summary>What was awaited has come.</summary>
    void Settle()
    {
        pump.IsActive = false;
        patience = 0;
        if (Match.logoThinking.targetObj.ActiveSelf) Match.logoThinking.Hide();
    }

    Steps PlayForOther(Put type)
    {
        var action = Prepare(type, Match.SelectAction());
        if (Think.m_actionCount > 1 && !Room.bot_change)
        {
            Match.logoThinking.Show();
            yield return Wait.Seconds(GameKoikoi2.GetBotWait());
        }
        Send(action);
    }

    Steps DecideCoroutine()
    {
        ulong action = Brimwell.ACTION_SYOBU;
        if (Think.m_actionCount < 2) action = Match.SelectAction();
        else yield return Wait.For(Match.ChooseCoroutine(isKoikoi => action = isKoikoi ? Brimwell.ACTION_KOIKOI : Brimwell.ACTION_SYOBU));
        if (action == Brimwell.ACTION_KOIKOI) yield return Wait.For(Match.SendKoikoiMissionCoroutine());
        Send(Prepare(Put.RoundEnd, action));
    }

    /// <summary>An action on its way to the server.</summary>
    /// <param name="Next">Who moves after it.</param>
    /// <param name="Winner">Who is ahead; −1 for nobody.</param>
    sealed record Action(Put Type, ulong Word, int Next, bool IsGameOver, int Winner, JsonObject Extra);
}
