using SkiaSharp;

namespace Zuvanta.Shop;

// From the press of a button to the show of what it has brought, and back.
public sealed partial class GachaController
{
    const string NoVideo = "広告が読み込めませんでした。\n通信環境を確認してください。", PeriodOver = "開催期間外です。";

    /// <summary>Asks whether to pay, and draws.</summary>
    Steps AskToDraw(PanelGroup.Item page, int ren, int price, int cost_type)
    {
        var window = GachaSmallWindow.start(page.item, price, cost_type);
        yield return window;
        if (window.isGoToShop) goToShop();
        else if (window.isGacha)
            yield return Wait.For(page.item.cost_type == Price.TicketOrVideo
                ? ShowVideo(page, ren)
                : page.connectGachaSimulationAsync(page.item.gacha_id, ren, null));
    }

    /// <summary>The draw begins when the player has seen the film to its end.</summary>
    Steps ShowVideo(PanelGroup.Item page, int ren)
    {
        if (RewardedAdManager.instance is not { } videos) yield break;
        // It may still tell of the last film.
        videos.RewardStatus = 0;
        videos.earned_reward_action = () => Run(page.connectGachaSimulationAsync(page.item.gacha_id, ren, null));
        if (videos.IsLoadRewardAd()) videos.ShowRewardAd();
        else
        {
            videos.CreateAndLoadRewardedAd();
            yield return Wait.For(ConnectEffect.During(new Loading(videos)));
            if (videos.RewardStatus == 1) videos.ShowRewardAd();
        }
        if (videos.RewardStatus != 2) yield break;
        yield return MsgBox3.Tell("", NoVideo);
        videos.RewardStatus = 0;
    }

    /// <summary>A film is still on its way.</summary>
    sealed class Loading(RewardedAdManager videos) : IWaitable
    {
        public bool IsDone => videos.RewardStatus != 0;
    }

    /// <summary>Shows what a draw has brought, while the offers are fetched anew behind it.</summary>
    Steps Show(GachaInfoJSONFormat offer, int ren, int cost_type, PostGachaExecuteResponse drawn, Action<bool>? completed)
    {
        float gauge = m_ogamigauge!.gauge_value;
        Client.StopMusic();
        // The show lies over the cover.
        var stage = Stage.Place(new SceneObject("draw") { Place = Place.Fill() }, getSafeArea());
        var cover = InputBlocker.start(false, stage);
        cover.setColor(SKColors.Black);
        // Whoever draws again doesn't see the box.
        if (completed == null && GachaSmallWindow.isHogyokuCostType(cost_type)) yield return Wait.For(ShrineGems.Hop(stage, gacha_ogamigauge, ren));
        cover.setTranslucent(true);
        if (AudioVoice.Instance.isPlaying) AudioVoice.Instance.fadeout();
        yield return Patience.Until(static () => !AudioVoice.Instance.isPlaying);
        yield return Wait.Until(() => cover.Object.Get<Group>() is { Alpha: >= 1 });
        completed?.Invoke(true);
        PanelGroup.Item.applyData(drawn.user_data);
        m_ogamigauge.applyData(drawn.user_data.gauge_value);
        m_ogamigauge.updateView();
        Run(Reload(offer.gacha_id, ren, cost_type));

        var show = GachaEffect.start(ren, drawn.result, this);
        yield return show;
        stage.Destroy();
        cover.stop();
        if (show.isQuietQuit) yield break;
        if (show.isGoToShop)
        {
            yield return cover;
            goToShop();
            yield break;
        }
        m_ogamigauge.rise(gauge);
        m_ogamigauge.showFulleffect(0.5f);
        Client.PlayMusic(ShrineMusic);
        Speak(Thanks);
    }

    /// <summary>Builds the pages anew, and finds the same offer among them in case the player wants to draw again.</summary>
    Steps Reload(string gacha_id, int ren, int cost_type)
    {
        (m_pai.done, m_pai.success, m_pai.item) = (false, false, null);
        // The show must not lie below the sign.
        var sign = ConnectEffect.start(ConnectEffect.Type.None);
        sign.Object.SetAsFirstSibling();
        try
        {
            yield return Wait.For(connectGachaInfoAsync(success => m_pai.success = success));
            yield return Wait.For(loadAsync());
            yield return Wait.For(createAsync());
            if (m_pai.success && m_panelGroup!.FindGachaItem(gacha_id) is { } same && same.getCostType(ren) == cost_type && cost_type != Price.TicketOrVideo) m_pai.item = same;
        }
        finally
        {
            if (sign.Exists()) sign.stop();
            m_pai.done = true;
        }
    }

    public sealed partial class PanelGroup
    {
        public sealed partial class Item
        {
            /// <summary>Draws in earnest, whatever its fixed name says. Whoever gives up after an error finds everything as it was.</summary>
            /// <param name="completed">Hears true when the results are about to be shown.</param>
            public Steps connectGachaSimulationAsync(string gacha_id, int ren, Action<bool>? completed)
            {
                yield return Wait.For(Client.AskUntilDone<PostGachaExecuteResponse>(
                    status => Client.PostGachaExecute(gacha_id, ren == 10, status),
                    static reply => reply.err == PostGachaExecuteResponse.PeriodOver || reply.mente_info != null ? 0 : reply.err, out var request));
                if (request.returnData is { err: 0 } drawn)
                {
                    yield return Wait.For(controller.Show(item, ren, getCostType(ren), drawn, completed));
                    yield break;
                }
                if (request.returnData is { err: PostGachaExecuteResponse.PeriodOver })
                {
                    yield return MsgBox3.Tell(Title, PeriodOver);
                    yield return Wait.For(controller.connectGachaInfoAsync(null));
                    yield return Wait.For(controller.loadAsync());
                    yield return Wait.For(controller.createAsync());
                }
                else if (request.returnData is { mente_info: { } closed }) yield return Wait.For(showMaintenanceMessage(Title, closed));
                completed?.Invoke(false);
            }

            /// <summary>Brings the player's data up to date.</summary>
            public static void applyData(PostGachaExecuteResponse.UserData drawn)
            {
                (user_data.variation, user_data.chara_lv) = (drawn.last_variation, drawn.last_chara_lv);
                Client.UpdateUnlockedCharacterIDs();
                CUtil.applyUserLastItem(drawn.last_item);
                user_data.profile.player_level = drawn.player_level;
                CUtil.applyUserLastEffects(drawn.last_effects);
                if (drawn.mission_item_cnt >= 0) CUtil.applyUserMissionItemCnt(drawn.mission_item_cnt);
                SceneMenuButtonsController.instance?.UpdateTamsuActionButtons();
                SceneMenuButtonsController.instance?.UpdateBottomActionButtons();
                CUtil.applyUserGem(drawn.remain_coin, drawn.remain_paid_gem, drawn.remain_free_gem);
            }
        }
    }
}
