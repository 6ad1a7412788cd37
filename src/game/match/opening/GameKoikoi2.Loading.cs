namespace Zuvanta.Match;

// From the first frame of the scene to the first round.
public sealed partial class GameKoikoi2
{
    public const string BGM_FILENAME_BASE = "BGM/{0}";
    public const float BGM_PITCH = 1;

    /// <summary>The music quickens once somebody has called koi-koi.</summary>
    public const float BGM_PITCH_KOIKOI = 1.15f;

    /// <summary>The second at which all pieces of a match become strong, with their 13th bar. After a call they start there.</summary>
    public const float KoikoiMusicStart = 34.21f;

    /// <summary>The dealer's seal and the other side's: plain, and while the seat is to move.</summary>
    AssetHandle<Sprite>[] oyaImageSprites = [], coImageSprites = [];

    bool hasLoadFailed;

    public PlayingBGMType playingBGMType { get; private set; }

    /// <summary>Loads what the match shows; the next mode tells the player if that has failed.</summary>
    Steps LoadAssetCoroutine()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
        yield return Wait.For(LoadServerSettingsCoroutine());
        if (!hasLoadFailed) yield return Wait.For(LoadTableCoroutine());
        IsInit = !hasLoadFailed;
        SetMode(Mode.In);
    }

    Steps LoadTableCoroutine()
    {
        yield return Wait.For(CardManager.InitCourutine(this));
        if (CardManager.GetInstance() is not { } cards)
        {
            hasLoadFailed = true;
            yield break;
        }
        yakuImages = new(name => LoadAssetAsync<Sprite>("yaku", name));
        oyaImageSprites = [LoadAssetAsync<Sprite>("ui", "seal-oya"), LoadAssetAsync<Sprite>("ui", "seal-oya-active")];
        coImageSprites = [LoadAssetAsync<Sprite>("ui", "seal-ko"), LoadAssetAsync<Sprite>("ui", "seal-ko-active")];

        var states = GetGameStates();
        if (!states.IsInited) states.Init(Think.RuleType.Koikoi, false);
        if (states.winsGameEnd) states.ClearLoadData();
        if (GetRuleSetting().isWins) states.SetWinsPlayer();

        Think.Rehearse(Think.RuleType.Koikoi);

        SetMonthImage(1);
        SetStampMute(!GlobalStates.gameConfig2.dispStamp);
        if (!ShowNames())
        {
            hasLoadFailed = true;
            yield break;
        }
        // What can be seen at once comes first. Sounds have time until the players greet each other, and cards until they have done so.
        var parts = LoadVisibleParts().Select(Run).ToArray();
        if (GameJingle.GetInstance() is { } jingles) Run(jingles.LoadCoroutine());
        for (int teban = 0; teban < PLAYER_MAX; teban++) Run(gameVoices[GetSeat(teban)].LoadCoroutine(teban));
        Run(cards.LoadCardImageCoroutine());
        foreach (var part in parts) yield return part;
    }

    IEnumerable<Steps> LoadVisibleParts()
    {
        bool isResumed = GetGameStates().IsNetworkGame() && HasRecord;
        if (!isResumed && GameVS.GetInstance() is { } versus) yield return versus.InitCoroutine();
        if (ScreenBG.GetInstance() is { } ground) yield return ground.LoadCoroutine(GetStageID());
        for (int teban = 0; teban < PLAYER_MAX; teban++) yield return gameStateAreas[GetSeat(teban)].iconObj.LoadCoroutine(GetVariationID(teban));
        if (GameStampSelect.GetInstance() is { } stamps) yield return stamps.InitCoroutine();
    }

    /// <summary>False, with the reason in the log, if somebody at the table isn't known.</summary>
    bool ShowNames()
    {
        bool isCompetition = GetGameStates().IsNetworkGame() && GlobalStates.networkDataRoomObj.IsCompetition();
        try
        {
            if (GlobalStates.GetPlayerTeban() < 0) throw new InvalidOperationException("The player has no seat in this room.");
            for (int teban = 0; teban < PLAYER_MAX; teban++)
            {
                var area = gameStateAreas[GetSeat(teban)];
                area.ShowName(GetName(teban));
                area.competitionNameBack.ActiveSelf = isCompetition;
                area.SetActive(false, false);
            }
            return true;
        }
        catch (InvalidOperationException error)
        {
            Log.Error(error.Message);
            return false;
        }
    }

    Steps ModeInCoroutine()
    {
        MatchHeadStart.End();
        SceneAssetManager.UnloadOtherSceneBundle(Name);
        if (IsInit)
        {
            SetCardLayer(false);
            timerObj.Hide(false);
            if (GetGameStates().IsNetworkGame()) EnterRoom();
            else StartEngine();
            if (YakuAnime2.GetInstance() is { } yaku) Run(yaku.LoadCoroutine());
        }
        Fade3.instance?.StartFadeIn(true);
        yield return Wait.Until(static () => Fade3.instance is not { IsBusy: true });
        gameInput.isEnabled = true;
        if (IsInit)
        {
            SetMode(Mode.Start);
            yield break;
        }
        bool isPeriodOver = Settings.IsRead && Settings.err == NetworkDataSetting.PeriodOver;
        NetworkErrorMsgBox(isPeriodOver ? PeriodOverMessage : "データの初期化に失敗しました", 0);
        SetMode(Mode.None);
    }

    /// <summary>A new game against the computer.</summary>
    void StartEngine()
    {
        var states = GetGameStates();
        // What the server has set up has its own rules; other matches follow the player's.
        if (states.IsOfflineGame())
        {
            var rules = GetRuleSetting();
            rules.Clear();
            rules.roundMode = RuleSettingKoikoi.GetRoundMode(states.offline_rounds);
            bool isTimed = states.IsRaidBattleGame() || states.IsStoryBattleGame();
            rules.timerMode = isTimed ? RuleSettingKoikoi.TimerMode.Timer30 : RuleSettingKoikoi.TimerMode.None;
        }
        think().Init(Think.RuleType.Koikoi, states.seed != GameStates2.NoSeed ? states.seed : GetSeedFromServerInfo());
        SetDebugOutText();
        foreach (var area in gameStateAreas) area.pointNumObj.SetValue(0);
    }

    Steps ModeStartCoroutine()
    {
        if (GetGameStates().IsNetworkGame()) yield return Wait.For(Network_ModeStartCoroutine());
        else SetMode(Mode.OyaSelect);
    }

    Steps ModeOyaSelectCoroutine()
    {
        if (GameVS.GetInstance() is { IsInit: true } versus)
        {
            // The music begins only after it.
            Run(BGM.AudioPlayCoroutine(this, BGM.Room, 0, 1, 1));
            yield return Wait.For(versus.ShowCoroutine(static () => { }));
            // A match is opened once; its large pictures needn't stay.
            versus.Object.Destroy();
        }
        yield return Wait.Until(static () => CardManager.GetInstance()!.IsLoaded);
        Run(PlayBGMCoroutine(PlayingBGMType.Normal));
        if (OyaSelect2.GetInstance() is { } choice) yield return Wait.For(choice.ShowCoroutine(static () => { }));
        SetMode(Mode.RoundStart);
    }

    public Steps PlayBGMCoroutine(PlayingBGMType type)
    {
        if (type == PlayingBGMType.None)
        {
            if (playingBGMType != type) BGM.Stop();
            playingBGMType = type;
            yield break;
        }
        playingBGMType = type;
        string music = GetBattleBGMID(), address = string.Format(BGM_FILENAME_BASE, music);
        bool isKoikoi = type == PlayingBGMType.Koikoi, isUsual = music == bgmFileName;
        // Every round starts its music anew, so the next two have others.
        if (isUsual && (think().m_bw.GetCurrentRound() - 1) % 3 is > 0 and int further) address += $"-{further + 1}";
        float from = isKoikoi && isUsual ? KoikoiMusicStart : 0;
        yield return Wait.For(BGM.AudioPlayCoroutine(this, address, 0, isKoikoi ? BGM_PITCH_KOIKOI : BGM_PITCH, 1, from));
    }
}
