/*
 * Writes the round's rules into one label when the window opens and can open a picture page over
 * it. TableWindow drives it: ShowCoroutine calls Fill before the opening animation, so the text is
 * complete when the window appears, and HideCoroutine calls OnHide, which closes the page. Between
 * the two, OnPictures works only once the base class has reached Mode.Wait.
 */
namespace Zuvanta.Table;

/// <summary>Tells the rules of this game in six lines.</summary>
public sealed class RuleView2 : TableWindow
{
    public const string TEXT_BASE = "<b><color=#365FB3FF>対戦方式: </color></b>{0}戦行い合計文数が多い方が勝利" + TextOptions;
    public const string TEXT_BASE_COMPETITION = "<b><color=#365FB3FF>対戦方式: </color></b>相手の文数を0にした方の勝利。{0}戦目到達時は持ち点の多い方が勝利。" + TextOptions;

    /// <summary>
    /// Placeholders 1 to 5 go on from the {0} in both headings, so their order must match the
    /// arguments of string.Format in Fill.
    /// </summary>
    const string TextOptions = "\n<b><color=#365FB3FF>時間制限: </color></b>{1}"
        + "\n<b><color=#365FB3FF>月見・花見で一杯: </color></b>{2}"
        + "\n<b><color=#365FB3FF>相手のこいこいは2倍: </color></b>{3}"
        + "\n<b><color=#365FB3FF>7文以上は2倍: </color></b>{4}"
        + "\n<b><color=#365FB3FF>手四・くっつき: </color></b>{5}";

    const string SecondsText = "{0}秒", YesText = "あり", NoText = "なし";

    PageWindow? page;

    public required Label text;

    public static RuleView2? GetInstance() => Stage.Find<RuleView2>();

    protected override void Fill(RuleSettingKoikoi rules)
    {
        bool isOnline = GlobalStates.gameStates.IsNetworkGame();
        int seconds = isOnline ? GlobalStates.networkDataUserInfo.moti_sec : (int)rules.GetTimer();
        string wording = isOnline && GlobalStates.networkDataRoomObj.IsCompetition() ? TEXT_BASE_COMPETITION : TEXT_BASE;
        // A time of 0 reads "なし", while 30 reads "30秒".
        text.Text = string.Format(wording, rules.GetRounds(true),
            seconds != 0 ? string.Format(SecondsText, seconds) : NoText,
            YesOrNo(rules.ippai), YesOrNo(rules.after), YesOrNo(rules.over7), YesOrNo(rules.teyaku));
    }

    /// <summary>Bound to the button for those who don't know the game yet. The page goes with this window at the latest.</summary>
    public void OnPictures(SceneObject sender)
    {
        // Nothing opens during the opening or closing animation, nor while a page is still there.
        if (activeMode != Mode.Wait || page.Exists()) return;
        OutGameAPIDataManager.PlayMoveSE();
        page = PageWindow.start("遊び方", "pages/rule");
    }

    protected override void OnHide() => ControllerBase.stopController(ref page);

    static string YesOrNo(bool value) => value ? YesText : NoText;
}
