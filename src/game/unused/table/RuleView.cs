/*
 * Shows the settings of the rule set named by ruleType as pictures in a window. Show claims the
 * window, fills the places in valueImages one after another from the global rule settings, and
 * then opens it; Hide closes it, gives up the claim and calls the listener. The two enums number
 * the places, so their order must agree with the order in which the window's rows were built.
 * Loaded pictures stay in handleList until the view is destroyed.
 */
namespace Zuvanta.Table;

/// <summary>The rules of this game in pictures, for Koi-Koi and Hana-awase. Nothing on the present table opens it.</summary>
public sealed class RuleView : PopWindow
{
    /// <summary>
    /// Koi-Koi looks its round mode up here less one, Hana-awase without that shift, so a change of
    /// order affects both differently.
    /// </summary>
    public static readonly List<string> monthImageFileName =
        ["img_setting_ruleStr_3month", "img_setting_ruleStr_6month", "img_setting_ruleStr_12month", "img_setting_ruleStr_competition"];

    public static readonly List<string> timerImageFileName =
        ["img_setting_ruleStr_none", "img_setting_ruleStr_5seconds", "img_setting_ruleStr_10seconds", "img_setting_ruleStr_20seconds"];

    /// <summary>
    /// The position is the number of rules.ameshima, so the names must keep the order of that
    /// setting's values.
    /// </summary>
    public static readonly List<string> ameshimaImageFileName =
        ["img_setting_ruleStr_yakuNagashi", "img_setting_ruleStr_20mon", "img_setting_ruleStr_none"];

    public static readonly List<string> oyaModeImageFileName =
        ["img_setting_ruleStr_normal", "img_setting_ruleStr_turn", "img_setting_ruleStr_fix"];

    /// <summary>
    /// Collects the handles of the loaded pictures, which stay held after closing because the
    /// window may be shown again.
    /// </summary>
    readonly AssetHandles handleList = new();

    /// <summary>
    /// Must be set before Show. With a value other than Koikoi or HanaAawase the window opens with
    /// its places unfilled.
    /// </summary>
    public Think.RuleType ruleType;

    /// <summary>By <see cref="KoikoiValueType"/> or <see cref="HanaawaseValueType"/>.</summary>
    public required Picture[] valueImages;

    /// <summary>The marks of a rule that is on, and of one that is off.</summary>
    public required Sprite?[] onoffSprites;

    public required CustomButtonBase okButton;

    public Action? OnClose { get; private set; }

    public static RuleView? GetInstance() => Stage.Find<RuleView>();

    public void Show(Action listener) => Run(ShowCoroutine(listener));

    public void Hide() => Run(HideCoroutine());

    /// <summary>Bound to the button.</summary>
    public void OnButtonClick(SceneObject obj)
    {
        CommonSE.PlaySE(SEType.s_cancel);
        Hide();
    }

    public AssetHandle<T> LoadAssetAsync<T>(string assetBundleName, string assetName) => handleList.Load<T>(assetBundleName + "/" + assetName);

    protected override void OnFrame()
    {
        if (activeMode == Mode.Wait && (IsDown(GameInput.BUTTON_ENTER) || IsDown(GameInput.BUTTON_CANCEL))) Press(okButton);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        handleList.Release();
    }

    Steps ShowCoroutine(Action listener)
    {
        OnClose = listener;
        Claim(true);
        // The settings are read at each Show, so a change made since the last one appears.
        var states = GlobalStates.gameStates;
        if (ruleType == Think.RuleType.Koikoi) yield return Wait.For(ShowKoikoiCoroutine(states.GetRuleSettingKoikoi()));
        else if (ruleType == Think.RuleType.HanaAawase) yield return Wait.For(ShowHanaawaseCoroutine(states.GetRuleSettingHanaawase()));
        // Opening waits until the places are filled, so the window doesn't appear with half its
        // pictures loaded.
        yield return Wait.For(OpenCoroutine());
    }

    Steps HideCoroutine()
    {
        yield return Wait.For(CloseCoroutine());
        Claim(false);
        // Called last, when the window has closed and its claim is given up.
        OnClose?.Invoke();
    }

    Steps ShowKoikoiCoroutine(RuleSettingKoikoi rules)
    {
        // The pictures begin with three months; a match of one month has none.
        yield return Wait.For(ShowValueCoroutine((int)KoikoiValueType.RoundMode, monthImageFileName, (int)rules.roundMode - 1));
        // The number is used as it is: 0 shows the picture for none, 2 the one for ten seconds.
        yield return Wait.For(ShowValueCoroutine((int)KoikoiValueType.TimerMode, timerImageFileName, (int)rules.timerMode));
        ShowSwitch((int)KoikoiValueType.Ippai, rules.ippai);
        ShowSwitch((int)KoikoiValueType.After, rules.after);
        ShowSwitch((int)KoikoiValueType.Over7, rules.over7);
        ShowSwitch((int)KoikoiValueType.Teyaku, rules.teyaku);
    }

    Steps ShowHanaawaseCoroutine(RuleSettingHanaawase rules)
    {
        // No shift here: 0 already gives the picture of three months, for which Koi-Koi needs 1.
        yield return Wait.For(ShowValueCoroutine((int)HanaawaseValueType.RoundMode, monthImageFileName, (int)rules.roundMode));
        yield return Wait.For(ShowValueCoroutine((int)HanaawaseValueType.TimerMode, timerImageFileName, (int)rules.timerMode));
        ShowSwitch((int)HanaawaseValueType.Fuke, rules.fuke);
        ShowSwitch((int)HanaawaseValueType.Oyanaka, rules.ON8B10);
        yield return Wait.For(ShowValueCoroutine((int)HanaawaseValueType.Ameshima, ameshimaImageFileName, (int)rules.ameshima));
        ShowSwitch((int)HanaawaseValueType.Amenagare, rules.amenagare);
        yield return Wait.For(ShowValueCoroutine((int)HanaawaseValueType.OyaMode, oyaModeImageFileName, (int)rules.oyaMode));
    }

    /// <summary>A value without a picture leaves its place empty; one whose picture is missing keeps what was there.</summary>
    Steps ShowValueCoroutine(int slot, List<string> names, int value)
    {
        // With four names, 0 to 3 load a picture, while -1 and 4 clear the place.
        if (value < 0 || value >= names.Count)
        {
            valueImages[slot].Sprite = null;
            yield break;
        }
        var load = LoadAssetAsync<Sprite>("etc_common", names[value]);
        yield return Wait.For(load);
        if (load.Result is { } sprite) valueImages[slot].Sprite = sprite;
    }

    void ShowSwitch(int slot, bool on) => valueImages[slot].Sprite = onoffSprites[on ? 0 : 1];

    /// <summary>
    /// Each number is an index into valueImages and a row of KoikoiRules: Teyaku is 5, the sixth
    /// row.
    /// </summary>
    public enum KoikoiValueType { RoundMode, TimerMode, Ippai, After, Over7, Teyaku }

    /// <summary>
    /// Matches the rows of HanaawaseRules in the same way, up to OyaMode, which is 6 in the seventh
    /// row.
    /// </summary>
    public enum HanaawaseValueType { RoundMode, TimerMode, Fuke, Oyanaka, Ameshima, Amenagare, OyaMode }
}
