using BonusItem = Zuvanta.Online.NetworkGame.ResutData.BonusItem;

namespace Zuvanta.Results;

// What the match has earned, by the server's reply.
public sealed partial class PointView2
{
    public const string GATYAICON_FILENAME_BASE = "GatyaIcon/GatyaIcon_{0}";

    const float CoinsPause = 0.3f;

    /// <summary>Where the balances stand before they make room for items, and where they stay just above the buttons.</summary>
    internal const float CoinsOverItems = -690, CoinsAlone = -645;

    /// <summary>Taken over when the view opens.</summary>
    public MatchEarnings? earnings { get; set; }

    /// <summary>The server's reply itself, with what it offers besides; none after other matches.</summary>
    public NetworkGame.ResutData? Result { get; set; }

    /// <summary>The balances while they are counted up.</summary>
    PointCoinValues? activePointCoinValues;

    /// <summary>How much the match has changed the rank score.</summary>
    public int plusScore { get; private set; }

    /// <summary>Plays how the match has changed the rank score; nothing if it hasn't.</summary>
    public Steps AddScoreCoroutine()
    {
        if (earnings is not { Score: { } score } || OutGameAPIDataManager.instance?.userDataFromServer is not { user_data.profile: var before }) yield break;
        plusScore = score - before.battle_score;
        if (plusScore != 0) yield return Wait.For(pointViewScoreBar.PlayCoroutine(before.battle_rank, before.battle_score, score, IsSkip));
    }

    /// <summary>Counts what was earned onto the player's balances; nothing without a valid reply.</summary>
    public Steps AddCoinsCoroutine()
    {
        if (earnings is not { HasCoins: true }) yield break;
        var area = earnings.IsEvent ? coinsAreaEvent : coinsArea;
        area.ActiveSelf = true;
        area.Rect.Position = area.Rect.Position with { Y = earnings.Items.Count > 0 ? CoinsOverItems : CoinsAlone };
        var values = area.Get<PointCoinValues>()!;
        var saved = OutGameAPIDataManager.instance?.userDataFromServer?.user_data.savedata;
        (ValueText? Value, Label? Plus, int Balance, int Gain)[] counters =
        [
            (values.zeniValue, values.zeniPlusText, saved?.coin ?? 0, earnings.Coins),
            (values.fudaValue, values.fudaPlusText, saved == null ? 0 : saved.paid_gem + saved.free_gem, earnings.Gems),
            (values.eventValue, values.eventPlusText, saved?.event_coin ?? 0, earnings.Points),
        ];
        foreach (var (value, plus, balance, gain) in counters)
        {
            value?.SetValue(balance);
            if (plus != null) plus.Text = gain == 0 ? "" : string.Format("+{0:N0}", gain);
        }
        if (!IsSkip) yield return Wait.Seconds(CoinsPause);

        activePointCoinValues = values;
        Routine[] counts = [.. counters.Where(static counter => counter.Value != null)
            .Select(counter => counter.Value!.Run(counter.Value.AddValueCoroutine(counter.Gain, COINS_DURATION, IsSkip)))];
        using (!IsSkip && counts.Length > 0 ? CommonSE.CountAloud() : null)
            foreach (var count in counts) yield return count;
        activePointCoinValues = null;
        if (!IsSkip) yield return Wait.Seconds(WAIT_LONG_DURATION);
    }

    /// <summary>Shows the items, all at once when they have been loaded.</summary>
    public Steps ItemCoroutine()
    {
        if (earnings is not { Items: { Count: > 0 } items }) yield break;
        for (int i = 0; i < items.Count && i < itemParents.Length; i++) yield return Wait.For(AddItemCoroutine(i, items[i]));
        if (IsSkip)
        {
            moveParent.Rect.Position = moveParentPosition[1];
            itemTable.ActiveSelf = true;
            yield break;
        }
        Slide(moveParent, moveParentPosition[0], moveParentPosition[1]);
        yield return Wait.Seconds(ANIME_DURATION);
        CommonSE.PlaySE(SEType.s_end);
        itemTable.ActiveSelf = true;
        yield return Wait.Seconds(WAIT_LONG_DURATION);
    }

    public Steps AddItemCoroutine(int index, BonusItem item)
    {
        var load = LoadAssetAsync<Template>(string.Format(GATYAICON_FILENAME_BASE, item.item_id));
        yield return Wait.For(load);
        if (load.Result is not { } template) yield break;
        itemParents[index].ActiveSelf = true;
        var icon = template.Place(itemParents[index]);
        if (icon.FindDeep("numTMP") is { } number)
        {
            number.ActiveSelf = item.quantity >= 2;
            if (number.Get<Label>() is { } label) label.Text = string.Format("+{0:N0}", item.quantity);
        }
        if (icon.FindDeep("main_iconDecoration_new") is { } isNew) isNew.ActiveSelf = item.is_new;
        if (icon.FindDeep("result_bonus_icon") is { } isBonus) isBonus.ActiveSelf = item.is_bonus;
        var slot = itemParents[index].Get<PointViewItemSlot>()!;
        slot.bonusItem = item;
        slot.gatyaIcon = template;
    }

    /// <summary>A new rank or some wins in a row may bring a congratulation, which opens over the view.</summary>
    void Congratulate(bool isWin)
    {
        if (GameKoikoi2.GetInstance()?.networkResultData is not { err: 0 } result || OutGameAPIDataManager.instance is not { } client) return;
        if (pointViewScoreBar.IsRankUp) client.RankUpSaleCheck(result.battle_rank, new());
        if (isWin) client.WinStreakSaleCheck(result.renzoku_win_cnt, new());
    }

    void SkipCoins()
    {
        activePointCoinValues?.zeniValue?.SetSkip();
        activePointCoinValues?.fudaValue?.SetSkip();
        activePointCoinValues?.eventValue?.SetSkip();
    }
}
