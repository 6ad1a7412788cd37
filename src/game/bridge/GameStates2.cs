namespace Zuvanta.Bridge;

/// <summary>The present match as the rest of the game sees it: its kind, rules, opponents and counters.</summary>
public sealed class GameStates2
{
    public const string SAVE_FILENAME = "autosave";
    public const string HEAD_STRING = "TORVESK_STATE";
    public const int VERSION = 2;
    public const int PLAYER_MAX_KOIKOI = 2;
    public const int PLAYER_MAX_HANAAWASE = 3;
    public const int ACTIONHISTORY_MAX = 2500;
    public const int CARD_POINT_GROUP_LEN = 4;

    /// <summary>No seed has been chosen.</summary>
    public const uint NoSeed = uint.MaxValue;

    public bool IsInited { get; private set; }
    public bool IsLoaded { get; private set; }
    public Think.RuleType RuleType { get; private set; }

    /// <summary>This match's own copy of the rule settings.</summary>
    public RuleSetting? ruleSetting;

    /// <summary>The computer player in each seat; the own seat's entry has no meaning.</summary>
    public int[] playerCharactorIDs = [];

    public int trainingModeSelectLevel;

    /// <summary>Calls of koi-koi in this round, by turn index.</summary>
    public int[] koikoiCount = [];

    public int[] koikoiTotalCount = [];
    public int[] hanaawaseWinsWinCount = [];
    public int winsGame;
    public bool winsGameEnd;

    /// <summary>Turns that ran out of time, by turn index.</summary>
    public int[] gameTimeoutCount = [];

    public string raid_event_id = "";
    public string raid_request_id = "";
    public int raid_max_damage;
    public int offline_rounds;
    public int story_battle_no;
    public string story_id = "";
    public bool story_disp_chara_name;
    public GameMode gameMode;
    public uint seed;
    public int gameLen;
    public ulong[]? actionHistory;
    public List<int>[]? handCardLists;
    public List<int>? tableCardList;
    public List<int>[,]? captureCardLists;

    /// <summary>−1 inside a round, else how the round ended at which the match stopped.</summary>
    public int roundEndType;

    public GameStates2() => Clear();

    public GameStates2(Think.RuleType ruleType, bool isWins) => Init(ruleType, isWins);

    public void Clear()
    {
        ClearLoadData();
        IsInited = false;
        ruleSetting = null;
        playerCharactorIDs = [];
        trainingModeSelectLevel = 0;
        koikoiCount = [];
        koikoiTotalCount = [];
        hanaawaseWinsWinCount = [];
        gameTimeoutCount = [];
        winsGame = 0;
        raid_event_id = "7";
        raid_request_id = "1";
        raid_max_damage = 0;
        offline_rounds = 3;
        story_battle_no = 1;
        story_id = "";
        story_disp_chara_name = false;
        gameMode = GameMode.Normal;
    }

    /// <summary>Begins a new match with the settings of its kind and the easiest computer players.</summary>
    public void Init(Think.RuleType ruleType, bool isWins)
    {
        Clear();
        RuleType = ruleType;
        if (ruleType == Think.RuleType.HanaAawase)
        {
            ruleSetting = new RuleSettingHanaawase(isWins ? GlobalStates.ruleSettingHanaawaseWins : GlobalStates.ruleSettingHanaawase);
            playerCharactorIDs = new int[PLAYER_MAX_HANAAWASE];
            hanaawaseWinsWinCount = new int[PLAYER_MAX_HANAAWASE];
        }
        else
        {
            ruleSetting = new RuleSettingKoikoi(isWins ? GlobalStates.ruleSettingKoikoiWins : GlobalStates.ruleSettingKoikoi);
            playerCharactorIDs = new int[PLAYER_MAX_KOIKOI];
            koikoiCount = new int[PLAYER_MAX_KOIKOI];
            koikoiTotalCount = new int[PLAYER_MAX_KOIKOI];
        }
        gameTimeoutCount = new int[PLAYER_MAX_KOIKOI];
        IsInited = true;
        for (int seat = 1; seat < playerCharactorIDs.Length; seat++)
            playerCharactorIDs[seat] = Think.GetCharactorIDWithLevel(seat - 1);
    }

    /// <summary>Forgets how far the match had come, for a further game with the same players and rules.</summary>
    public void ClearLoadData()
    {
        Array.Clear(koikoiCount);
        Array.Clear(koikoiTotalCount);
        Array.Clear(hanaawaseWinsWinCount);
        Array.Clear(gameTimeoutCount);
        winsGameEnd = false;
        IsLoaded = false;
        seed = NoSeed;
        gameLen = 0;
        actionHistory = null;
        handCardLists = null;
        tableCardList = null;
        captureCardLists = null;
        roundEndType = -1;
    }

    public void RetryGame()
    {
        ClearLoadData();
        winsGame = 0;
    }

    /// <summary>Seats the next opponents of a run of wins: ever stronger ones, then from the start again.</summary>
    public void SetWinsPlayer()
    {
        int levels = Think.charactorLevelIDs.Length;
        if (RuleType == Think.RuleType.Koikoi)
        {
            playerCharactorIDs[1] = Think.GetCharactorIDWithLevel(winsGame % levels);
            return;
        }
        var pairs = (from i in Enumerable.Range(0, levels) from j in Enumerable.Range(i + 1, levels - i - 1) select (i, j)).ToArray();
        var (first, second) = pairs[winsGame % pairs.Length];
        if (Random.Shared.Next(2) == 1) (first, second) = (second, first);
        playerCharactorIDs[1] = Think.GetCharactorIDWithLevel(first);
        playerCharactorIDs[2] = Think.GetCharactorIDWithLevel(second);
    }

    public RuleSettingKoikoi GetRuleSettingKoikoi() => (RuleSettingKoikoi)ruleSetting!;

    public RuleSettingHanaawase GetRuleSettingHanaawase() => (RuleSettingHanaawase)ruleSetting!;

    public bool IsNetworkGame() => gameMode is GameMode.NetworkRating or GameMode.NetworkFriends;

    /// <summary>Against the computer with settings from the server; <see cref="GameMode.Normal"/> needs none.</summary>
    public bool IsOfflineGame() => gameMode is GameMode.Training or GameMode.RaidBattle or GameMode.StoryBattle;

    public bool IsTrainingGame() => gameMode == GameMode.Training;

    public bool IsRaidBattleGame() => gameMode == GameMode.RaidBattle;

    public bool IsStoryBattleGame() => gameMode == GameMode.StoryBattle;

    /// <summary>Whether the opponent's cards lie face up; they never do.</summary>
    public bool IsOpen() => false;

    public bool IsAutoPlay() => false;

    public Think think() => GlobalStates.think;

    /// <summary>Matches are never stored, so this ends at once.</summary>
    public Steps SaveCoroutine(Action<BinaryWriter> write)
    {
        yield break;
    }

    /// <inheritdoc cref="SaveCoroutine"/>
    public Steps LoadCoroutine()
    {
        yield break;
    }

    public bool ExistAutoseveFile() => SaveLoad2.GetInstance().ExistFile(SAVE_FILENAME);

    public void DeleteAutosaveFile() => SaveLoad2.GetInstance().DeleteFile(SAVE_FILENAME);

    public enum GameMode { Normal, Training, NetworkRating, NetworkFriends, RaidBattle, StoryBattle }

    /// <summary>How a story battle chooses its deal.</summary>
    public enum StorySeedMode { None = -1, Normal, Friend, Rank1Com }
}
