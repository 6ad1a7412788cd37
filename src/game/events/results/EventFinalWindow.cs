using static Zuvanta.Events.EventFinalWindow.AttackValueType;

namespace Zuvanta.Events;

/// <summary>Tells how a festival has counted the points of a match: what has multiplied them, and what came of it. No present festival counts so.</summary>
public abstract class EventFinalWindow(string address) : SmallWindow(address)
{
    const string GivenUp = "<size=80%>（降参/接続切れ）</size>";

    RaidEventGameAttackValueObj[] attackValueObjs = [];

    public NetworkGame.ResutData Result { get; set; } = null!;

    /// <summary>The own player has won.</summary>
    public bool isWin { get; set; }

    public bool isGiveUp { get; set; }

    protected override SEType CloseSound => SEType.s_cancel;

    /// <summary>Whether the factors for the outfit and for supporters both count, and not only the larger of them.</summary>
    protected virtual bool HasBoth => EventBattleButtonObj.GetCurrentEvent()?.event_mode_1_data is { support_dup: true };

    protected override Steps Prepare()
    {
        if (!CanTell) stop();
        yield break;
    }

    /// <summary>The festival must still be on.</summary>
    protected virtual bool CanTell => EventBattleButtonObj.GetCurrentEvent()?.event_mode_1_data != null;

    protected override Button Build(SceneObject window)
    {
        attackValueObjs = [.. window.GetAllInChildren<RaidEventGameAttackValueObj>()];
        var factors = Result.bonus_score_info!;
        float score = Result.last_mon;
        Row(Point).SetText(Write(Result.last_mon));
        if (isGiveUp && Result.last_mon != GameKoikoi2.GetScore(true)) Row(Point).SetCaption(Row(Point).captionText.Text + GivenUp);
        bool hasCalled = GlobalStates.gameStates.koikoiTotalCount[GlobalStates.GetPlayerTeban()] > 0;
        bool isSupport = factors.support_value > factors.variation_value;
        score *= SetBonusValue(VictoryBonus, factors.win_value, isWin);
        score *= SetBonusValue(KoikoiBonus, factors.koikoi_value, hasCalled);
        score *= SetBonusValue(VariationBonus, factors.variation_value, HasBoth || !isSupport);
        score *= SetBonusValue(OuendanBonus, factors.support_value, HasBoth || isSupport);
        Row(TableSum).SetText(Write((int)MathF.Ceiling(score)));
        return window.Find<Button>("button_close")!;
    }

    /// <summary>Shows a factor and gives it back; 1 if it doesn't hold.</summary>
    protected virtual float SetBonusValue(AttackValueType row, float value, bool isAllowed)
    {
        bool holds = isAllowed && value > 1;
        Row(row).ShowFactor(value, holds);
        return holds ? value : 1;
    }

    protected RaidEventGameAttackValueObj Row(AttackValueType type) => attackValueObjs[(int)type];

    static string Write(int number) => number.ToString("N0");

    public enum AttackValueType { Point, VictoryBonus, KoikoiBonus, VariationBonus, OuendanBonus, TableSum }
}
