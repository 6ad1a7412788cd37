/*
 * Runs the screen of the practice hall, from the server's answer to the search for an opponent.
 * Open fetches the state, keeps the competition in the static item and lets Fill write it into the
 * pieces, which are found by their names. The start buttons run goToBattleAsync, which goes
 * through period, eligibility, hard mode and price before it opens the matching window. Since item
 * is set in Open and cleared in OnDisable, code that waits has to keep its own reference.
 */
using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Events;

/// <summary>The practice hall: how far the player's run has come, who leads, and the way to the next match.</summary>
public sealed class BattleCompeController : PanelScreen
{
    const string Title = "争奪道場";

    /// <summary>A moment in which the screen settles, before it answers.</summary>
    const float Settling = 1 / 3f;

    /// <summary>The competition that is shown; none while the screen is closed.</summary>
    static DojoBattle? item;

    protected override SceneObject Content => Object.Find("content")!;

    protected override string PanelBefore => "battle";

    static UserDataJSONFormatChild User => Client.userDataFromServer!.user_data;

    /// <summary>Who plays: the girl of the run if it has one, else the player's main girl.</summary>
    static string Outfit => item?.musha_training_character ?? User.profile.main_character;

    /// <summary>What the start button does.</summary>
    public static ButtonType GetButtonType(DojoBattle item) =>
        item is { musha_training: true, musha_training_character: null } ? ButtonType.hardFirst : item.try_now ? ButtonType.restart : ButtonType.start;

    public override void hide()
    {
        base.hide();
        // While BattleCanvas fades out, the head start that Open began is left running; any other
        // hiding of the screen ends it.
        if (!BattleCanvas.fadingOut) MatchHeadStart.End();
    }

    protected override void OnWake()
    {
        // Reaches the buttons at every depth, so a new one needs only a case for its name in
        // OnButtonClick. button_return has no case there, because Open gives it to LetClose.
        foreach (var button in Object.GetAllInChildren<Button>()) button.Bound = OnButtonClick;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        item = null;
    }

    protected override Steps Open()
    {
        yield return Wait.For(Fetch<GetBattleInfoResponse>(Client.GetBattleInfo, static reply => reply.err, static _ => item = BattleButtonCompetitionController.GetCurrentItem()));
        // Without a competition control goes to GiveUp; the lines after this one take item as set.
        if (item == null) yield return Wait.For(GiveUp());
        // Filled while the content is still to be switched on, so that the player doesn't see
        // empty labels.
        Fill(item!);
        Content.ActiveSelf = true;
        LetClose(Piece("button_return").Get<Button>()!);
        Client.OpenAutoHelp(item!.help_id);
        MatchHeadStart.Begin();
        BattleNetworkManagger.GetInstance().CheckContinue();
        yield return Wait.Seconds(Settling);
    }

    public void Fill(DojoBattle dojo)
    {
        // A missing leader and one with an empty character both become null. The figure is then
        // the player's main girl, and the leader's slip is hidden.
        var leader = dojo.leading is { character.Length: > 0 } best ? best : null;
        ShowFigure(leader?.character ?? User.profile.main_character);
        var end = DateTimeOffset.FromUnixTimeMilliseconds(dojo.end).ToLocalTime();
        Write("limitTMP", $"{end.Month}月{end.Day}日\n{end.Hour:D2}:{end.Minute:D2}まで");
        Write("seasonTMP", $"{dojo.season_text}");
        Write("ruleTMP", $"{dojo.rule_text}");
        Piece("topRanker_info").ActiveSelf = leader != null;
        if (leader != null) Write("leaderTMP", $"首位　{CharacterTable.Shared.FindCharacter(GameKoikoi2.GetCharaID(leader.character))?.Name}　{leader.dan}段");

        Piece("main_playersSorrin").Get<PlayingGirl>()!.Show(Outfit);
        // Once the run has its girl she can't be exchanged, so the button for it goes away.
        Piece("change").ActiveSelf = dojo.musha_training_character == null;
        Write("rankTMP", $"{dojo.dan}<size=45%>段</size>");
        Write("rankUpTMP", $"{dojo.condition.rank_up}勝<size=62%> で昇段</size>");
        Write("failedTMP", $"{dojo.condition.rank_reset}敗<size=62%> でやり直し</size>");
        Piece("wins").Get<RunMarks>()!.Show(dojo.record.win_count, dojo.condition.rank_up);
        Piece("losses").Get<RunMarks>()!.Show(dojo.record.lose_count, dojo.condition.rank_reset);
        Write("value", $"{Wallet.Open(dojo.cost_ticket).Tickets:N0}");

        // One of three buttons is left active. With musha_training but no girl yet it is
        // hardFirst, even if try_now is set. With a girl, try_now false and a cost of 1 it is
        // start, which then wears both the hard mode slip and the price slip; restart never shows
        // a price.
        var type = GetButtonType(dojo);
        foreach (var kind in (ButtonType[])[ButtonType.start, ButtonType.restart, ButtonType.hardFirst])
        {
            var button = Piece("button_" + kind);
            button.ActiveSelf = kind == type;
            button.Find("hardHead")!.ActiveSelf = dojo.musha_training && kind != ButtonType.hardFirst;
            button.Find("battlesLeftBase")!.ActiveSelf = dojo.cost_value > 0 && kind == ButtonType.start;
            showTemplate(button.Find("battlesLeftBase/icon_ticket")!, dojo.cost_value > 0 ? PriceArea.IconOf(Price.Item, dojo.cost_ticket) : "");
            button.Find<Label>("battlesLeftBase/costTMP")!.Text = $"{dojo.use_ticket_num:N0}枚";
        }
    }

    void ShowFigure(string outfit)
    {
        var place = Piece("character");
        // The old figure goes before the new one is loaded, or a second Fill would put two girls
        // in the same place. If the load gives null, the place stays empty.
        place.DestroyChildren();
        Run(loadAssetAsync<Template>($"Chara_{outfit}/Character_view_{outfit}",
            template => template?.Place(place).Get<FigureView>()?.Player?.SetAnimation(0, "Idle/Smile1", loop: true)));
    }

    /// <summary>All buttons of the screen lead here, and are told apart by their names.</summary>
    void OnButtonClick(SceneObject sender)
    {
        if (m_mode != MODE_MAIN || item == null) return;
        if (sender.Name is not ("main_button_setStamp" or "main_button_help")) CommonSE.PlaySE(SEType.s_select01);
        switch (sender.Name)
        {
            case "main_button_help":
                Client.OpenHelp(item.help_id);
                break;
            case "button_record":
                Run(ContestPieces.MakeWay(Piece("contentTop"), CompetitionWindowRecord.start(item)));
                break;
            case "button_reward":
                CommonPanelRewardList.start(CommonPanelRewardList.Type.dojo, item.dan);
                break;
            case "button_ranking":
                SceneMenuButtonsController.instance?.ChangePanelToRankingCompeWithType("0");
                break;
            case "button_shop":
                ShopController.OpenFrom("compe", "card");
                break;
            case "main_button_setCard":
                Run(Client.ConnectFudaeDataAsync());
                break;
            case "main_button_setStamp":
                Client.OpenStamps(GameKoikoi2.GetCharaID(Outfit));
                break;
            case "main_button_changeSetting":
                ChangePanel("sorrin");
                break;
            case "button_start" or "button_restart" or "button_hardFirst":
                // The type is worked out from item again and not read from the sender's name, so
                // it follows the same rule as Fill.
                Run(goToBattleAsync(GetButtonType(item)));
                break;
        }
    }

    SceneObject Piece(string name) => Object.FindDeep(name)!;

    void Write(string name, string text) => Piece(name).Get<Label>()!.Text = text;

    static void ChangePanel(string key) => SceneMenuButtonsController.instance?.ChangePanel(key);

    /// <summary>Asks what has to be asked before a match, and then looks for one.</summary>
    Steps goToBattleAsync(ButtonType type)
    {
        // A local reference, because the windows below are waited for, and item becomes null if
        // the screen is disabled meanwhile.
        if (item is not { } dojo) yield break;
        // An end of 0 counts as no end, and without disp_period the end isn't checked here at all.
        // Otherwise the match is refused only after the end, not at that very moment.
        if (dojo is { disp_period: true, end: > 0 } && UnixNow > dojo.end)
        {
            MsgBox3.Open(Title, "開催期間外です。", ["OK"]);
            yield break;
        }
        if (!BattleButtonCompetitionController.IsEligibility(dojo))
        {
            MsgBox3.Open(Title, $"参加条件を満たしていません。\n({dojo.entry_text})", ["OK"]);
            yield break;
        }
        if (type == ButtonType.hardFirst)
        {
            var window = CompetitionWindowHardModeStart.start(dojo);
            yield return Wait.For(ContestPieces.MakeWay(Piece("contentTop"), window));
            // Choosing another girl leaves isStart false, so the next line ends the routine after
            // the panel has changed; so does just closing the window.
            if (window.isChangeSetting) ChangePanel("sorrin");
            if (!window.isStart) yield break;
        }
        // A run that is taken up again isn't paid for a second time. A first hard run is asked for
        // its price here too, after its own window.
        if (type != ButtonType.restart && dojo.cost_value > 0)
        {
            var window = CompetitionWindowCostConfirm.start(dojo);
            yield return window;
            if (window.isGoToShop) ShopController.OpenFrom("compe", ShopController.StallFor(dojo.cost_type));
            if (!window.isStart) yield break;
        }
        BattleMatchingWindow.ShowContest(dojo.text, dojo.room_type, dojo.dojo_id, NetworkGame.BattleMode.DoJo, dojo.musha_training_character);
    }

    /// <summary>
    /// Fill builds the names of the pieces from these, as in "button_" + start, so renaming a
    /// member means renaming the button in CompetitionPanel and the case in OnButtonClick.
    /// </summary>
    public enum ButtonType { none, start, restart, hardFirst }
}
