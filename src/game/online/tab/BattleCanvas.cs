namespace Zuvanta.Online;

/// <summary>The battle tab, on which every match begins: the own girl and rank, and the ways to the table.</summary>
public sealed partial class BattleCanvas : PanelScreen
{
    public const string koikoiSceneName = "GameKoikoi";

    const string HelpID = "100005", UsualVariation = "通常";

    /// <summary>Why no friend can come.</summary>
    const string Alone = "いまは、このパソコンの中だけで\n遊んでいます。\n友だちを呼ぶには、ふたりで\nひとつのサーバーにつなぎます。\nやり方は README に。";

    const float ResumePause = 0.5f;

    static Routine? leaving;

    Routine? eventBattleStart;

    /// <summary>Where the own girl stands.</summary>
    public required SceneObject mainCharacterIconParent;

    /// <summary>The cards that she holds.</summary>
    public required CardFan Hand;

    public required PointViewScoreBar pointViewScoreBar;
    public required BattleRankAreaController rankArea;
    public required EventBattleButtonObj eventBattleButton;
    public required BattleButtonCompetitionController competitionFlag;
    public required Label rankDisplay;

    /// <summary>By the classes of a rank.</summary>
    public required SceneObject[] rankStars;

    public required Label selectedCharTamsuText, selectedCharNameText, selectedCharLevelValText;

    /// <summary>How her name is read and what she wears, where that isn't clear without words.</summary>
    public required Label selectedCharVariation;

    /// <summary>Shown while the player supports the girl.</summary>
    public required Picture selectedCharSupport;

    /// <summary>How many matches still bring more than others.</summary>
    public required Label battleBonusCountDisplay, tamsuBonusCountDisplay;

    static OutGameAPIDataManager.UserDataJSONFormatChild Data => Client.userDataFromServer!.user_data;

    /// <summary>The change to the table has begun.</summary>
    public static bool fadingOut => leaving is { IsDone: false };

    /// <summary>Goes to the table; whatever has set up the match has done so.</summary>
    public static Routine LoadKoikoi() => fadingOut ? leaving! : leaving = SceneAssetManager.instance.Run(MatchHeadStart.Leave());

    /// <summary>Bound to the buttons of the tab.</summary>
    public void CheckTamsuBattleButton() => Begin(BattleMatchingWindow.ShowRatingMatching);

    /// <inheritdoc cref="CheckTamsuBattleButton"/>
    public void CheckFriendBattleButton()
    {
        if (ApiSettings.Current.IsAlone) WhenOpen(SEType.s_select01, static () => MsgBox3.Open("友だち対戦", Alone, [GlobalStates.GetLocalizedString("CLOSE")]));
        else Begin(static () => BattleFriendInputPasswordWindow.GetInstance().Show());
    }

    /// <inheritdoc cref="CheckTamsuBattleButton"/>
    public void OnEventBattleButtonClick()
    {
        if (m_mode == MODE_MAIN && GoEventBattleMatching()) CommonSE.PlaySE(SEType.s_select01);
    }

    /// <summary>Goes to the festival that is on, or straight to its matches if it has no screen. False if the player may not enter, or is entering already.</summary>
    public bool GoEventBattleMatching()
    {
        if (eventBattleStart is { IsDone: false }) return false;
        if (EventBattleButtonObj.GetCurrentEvent() is not { } item) MsgBox3.Note("イベント期間外です。");
        else if (EventBattleButtonObj.IsEventPanelNeed(item)) SceneMenuButtonsController.instance?.ChangePanel("event");
        else if (!EventBattleButtonObj.IsEligibility(item)) return false;
        else eventBattleStart = Run(StartEventBattle(item));
        return true;
    }

    /// <param name="strength">0, 1 or 2.</param>
    /// <inheritdoc cref="CheckTamsuBattleButton"/>
    public void CheckPracticeButton(int strength) => Begin(() =>
    {
        NetworkGameEntry.SetTrainingMode(strength);
        LoadKoikoi();
    });

    /// <inheritdoc cref="CheckTamsuBattleButton"/>
    public void OnCards(SceneObject sender) => WhenOpen(SEType.s_select01, () => Run(ChooseCards()));

    /// <inheritdoc cref="CheckTamsuBattleButton"/>
    public void OnRankings() => WhenOpen(SEType.s_select01, () => SceneMenuButtonsController.instance?.RankingSelect());

    public override void hide()
    {
        base.hide();
        if (!fadingOut) MatchHeadStart.End();
    }

    protected override Steps Open()
    {
        Fill();
        yield return Wait.For(ConnectEffect.During(Client.Ask<OutGameAPIDataManager.GetBattleInfoResponse>(Client.GetBattleInfo)));
        rankArea.Show();
        yield return Wait.For(eventBattleButton.RenewButtonStateCoroutine());
        competitionFlag.Show();
        Client.OpenAutoHelp(HelpID);
        Run(ResumeCoroutine());
    }

    /// <summary>Does something that starts a match, if the server says that matches can be played now.</summary>
    void Begin(Action start) => WhenOpen(SEType.s_ok01, () => Run(BeginCoroutine(start)));

    Steps BeginCoroutine(Action start)
    {
        setMode(MODE_IN);
        var check = Client.Ask<OutGameAPIDataManager.UserSystemResult>(static status => Client.CheckAPIVersion(null, status));
        yield return Wait.For(ConnectEffect.During(check));
        setMode(MODE_MAIN);
        if (check is { finished: true, returnData: { version_up: false, maintenance_info: null } }) start();
    }

    /// <summary>Whoever comes for the first time reads first what is played there.</summary>
    static Steps StartEventBattle(OutGameAPIDataManager.GetBattleInfoResponse.EventItem item)
    {
        if (Client.OpenAutoHelp(item.help_id)) yield return Wait.Until(static () => !Client.helpPanelOpen);
        BattleMatchingWindow.ShowContest(item.text, item.room_type, item.event_id, NetworkGame.BattleMode.Normal, item.event_mode_1_data?.disp_main_character);
    }

    Steps ChooseCards()
    {
        yield return Wait.For(Client.ConnectFudaeDataAsync());
        yield return Wait.Until(static () => !Client.IsAlbumOpen);
        ShowCards();
    }

    void ShowCards() =>
        Hand.Open(CardPictures.Find(Data.fuda_deck.select_id?.ElementAtOrDefault(CardManager.CARD_BACK_NO)?.fuda_id ?? 0), PanelMoves.Seconds);

    void Fill()
    {
        var profile = Data.profile;
        UpdateDisplay();
        UpdateCharacterPortrait();
        ShowCards();
        pointViewScoreBar.SetRank(profile.battle_rank, profile.battle_score);
        rankDisplay.Text = $"ランク{profile.battle_rank}";
        for (int i = 0; i < rankStars.Length; i++) rankStars[i].ActiveSelf = i < profile.battle_class;
        ShowBonus(battleBonusCountDisplay, 0);
        ShowBonus(tamsuBonusCountDisplay, 1);
    }

    /// <summary>Tells who the own girl is and how close.</summary>
    void UpdateDisplay()
    {
        string id = Client.GetMainCharacterID();
        var girl = CharacterTable.Shared.FindCharacter(id);
        selectedCharTamsuText.Text = girl?.Sign ?? "";
        selectedCharNameText.Text = girl?.Name ?? "";
        string? reading = Client.GetCurrentCharacterProfileData()?.name_kana,
            variation = Data.variation.FirstOrDefault(static owned => owned.variation_id == Data.profile.main_character)?.variation_name;
        selectedCharVariation.Text = $"{(reading == girl?.Name ? "" : reading)}　{(variation == UsualVariation ? "" : variation)}".Trim();
        selectedCharLevelValText.Text = $"{Data.effects.char_level ?? 0}";
        bool isSupporter = Data.support.GetValueOrDefault(id) is { flag: true };
        selectedCharSupport.Object.ActiveSelf = isSupporter;
        if (isSupporter) selectedCharSupport.Address = Character.BadgeOf(id, Data.support[id].grade);
    }

    void UpdateCharacterPortrait()
    {
        string outfit = Data.profile.main_character;
        if (mainCharacterIconParent.Children.Count > 0 && mainCharacterIconParent.Children[0].Name == outfit) return;
        mainCharacterIconParent.DestroyChildren();
        Run(loadAssetAsync<Template>($"Chara_{outfit}/Character_view_{outfit}", template =>
        {
            if (template?.Place(mainCharacterIconParent) is not { } figure) return;
            figure.Name = outfit;
            figure.Get<FigureView>()?.Player?.SetAnimation(0, "Idle/Smile1", loop: true);
        }));
    }

    static void ShowBonus(Label display, int kind)
    {
        int[] left = Data.online_bonus;
        display.Object.Parent!.ActiveSelf = kind < left.Length && left[kind] > 0;
        if (kind < left.Length) display.Text = $"あと{left[kind]}回";
    }

    /// <summary>Takes up what was left unfinished.</summary>
    Steps ResumeCoroutine()
    {
        yield return Wait.Seconds(ResumePause);
        MatchHeadStart.Begin();
        yield return Wait.Until(static () => Client.RequestIDsEmpty());
        BattleNetworkManagger.GetInstance().CheckContinue();
    }
}
