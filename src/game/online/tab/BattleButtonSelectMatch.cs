using RoundMode = Zuvanta.Bridge.RuleSettingKoikoi.RoundMode;

namespace Zuvanta.Online;

/// <summary>Chooses between ranked matches of three rounds and of six; the choice is kept.</summary>
public sealed class BattleButtonSelectMatch : Component
{
    const float TurnSeconds = 0.2f;

    public required Label Number { get; init; }

    public void OnButtonClick()
    {
        CommonSE.PlaySE(SEType.s_select01);
        var config = GlobalStates.gameConfig2;
        config.roundMode = config.roundMode == RoundMode.Month3 ? RoundMode.Month6 : RoundMode.Month3;
        config.Save();
        // It turns over like a card, and shows the other side from the middle of the way.
        Tween.Value(Object, "turn", 0, 180, TurnSeconds, angle =>
        {
            Rect.Turn = angle < 90 ? angle : angle - 180;
            if (angle >= 90) SetValue(config.roundMode);
        });
    }

    public void SetValue(RoundMode mode) => Number.Text = RuleSettingKoikoi.GetRounds(mode == RoundMode.Month6 ? mode : RoundMode.Month3).ToString();

    protected override void OnStart() => SetValue(GlobalStates.gameConfig2.roundMode);
}
