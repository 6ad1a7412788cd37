namespace Zuvanta.Events;

/// <summary>
/// Offers something for a price after a match. Its request is repeated until the server has answered, which sells nothing twice.
/// Whoever has opened the window waits for its end and then looks at <see cref="Reply"/>.
/// </summary>
public abstract class OfferWindow<TReply>(string address) : SmallWindow(address) where TReply : class
{
    const int MODE_SEND = 10, Attempts = 3;

    /// <summary>What the server has given; none if the player didn't want it.</summary>
    public TReply? Reply { get; private set; }

    protected override SEType CloseSound => SEType.s_cancel;

    /// <summary>What it costs; none while it is free.</summary>
    protected abstract Price? Price { get; }

    protected abstract Steps Ask(string room, string user, Action failed, Action<TReply> answered);

    /// <summary>The "err" of a reply.</summary>
    protected abstract int ErrorOf(TReply reply);

    /// <summary>Fills what the offer has of its own.</summary>
    protected abstract void Fill(SceneObject paper);

    protected override Button Build(SceneObject window)
    {
        var paper = window.Find("paper") ?? window;
        Fill(paper);
        foreach (string area in (string[])["requireditems", "consumptionitems"])
            if (paper.Find(area) is { } found) found.ActiveSelf = Price != null;
        if (Price != null && !PriceArea.Show(paper, Price)) paper.Find<Label>("consumptionitems/number_group/text_after_number")!.Text = "-";
        Let(paper.Find<Button>("button_ok")!, null, () => Run(BuyCoroutine()));
        return paper.Find<Button>("button_cancel")!;
    }

    Steps BuyCoroutine()
    {
        CommonSE.PlaySE(SEType.s_ok01);
        if (Price is { } price && !price.PayFrom(Wallet.Open(price.Ticket)).IsCovered)
        {
            MsgBox3.Note("宝玉が足りません");
            yield break;
        }
        setMode(MODE_SEND);
        for (int choice = 0; choice == 0;)
        {
            TReply? reply = null;
            yield return Wait.For(ConnectEffect.During(Run(SendCoroutine(answer => reply = answer))));
            switch (reply == null ? -1 : ErrorOf(reply))
            {
                case 0:
                    Reply = reply;
                    stop();
                    yield break;
                case NetworkDataSetting.PeriodOver:
                    GameKoikoi2.GetInstance()?.NetworkErrorMsgBox("イベント開催期間は終了しました。", 0);
                    stop();
                    yield break;
            }
            // With a way out, or a server that keeps refusing would keep the player here.
            yield return Wait.For(GameKoikoi2.NetworkErrorMsgBoxRetryCacelCoroutine("サーバーに接続できませんでした", button => choice = button));
        }
        setMode(MODE_MAIN);
    }

    Steps SendCoroutine(Action<TReply> answered)
    {
        bool isAnswered = false;
        for (int attempt = 0; attempt < Attempts && !isAnswered; attempt++)
        {
            yield return Wait.For(Ask(GlobalStates.networkDataRoomObj.room_id, GlobalStates.networkDataUserInfo.user_id, static () => { }, reply =>
            {
                isAnswered = true;
                answered(reply);
            }));
            if (!isAnswered) yield return Wait.Seconds(1);
        }
    }
}
