/*
 * Builds the question and rules windows of the earlier table and holds what the reading windows
 * share with them. A builder makes the contents, then passes the window and its view to Over,
 * which adds the dimmed background, the input target and the click handlers. The views find their
 * parts by array position and button name, so both must agree with what YesNoSelect and RuleView
 * expect.
 */
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>The windows of the earlier table. The present one has no use for them.</summary>
public static class EarlierWindows
{
    static readonly TextStyle RuleName = Lettering.Name with { Align = TextAlign.Left };

    /// <summary>
    /// One row for each KoikoiValueType, in the same order, because BuildRules makes the picture
    /// places from these rows.
    /// </summary>
    static readonly string[] KoikoiRules = ["試合数", "制限時間", "月見・花見で一杯", "相手のこいこいは2倍", "7文以上は2倍", "手四・くっつき"];

    /// <summary>
    /// The same holds here for HanaawaseValueType.
    /// </summary>
    static readonly string[] HanaawaseRules = ["試合数", "制限時間", "フケ", "親中八丁・ビキ十丁", "雨島", "雨流れ", "親の決め方"];

    public static SceneObject BuildQuestion()
    {
        // YesNoSelect takes the name YesButton as yes and any other as no. At 380 wide and 420
        // apart, the buttons leave a gap of 40.
        SceneObject yes = Button("YesButton", "はい", Below(210)), no = Button("NoButton", "いいえ", Below(-210));
        var text = Kit.Text("text", "", Lettering.Message, Place.Fill(56, 70, 56, 220));
        var cursor = new SceneObject("cursor") { Components = { new Picture("ui/cursor-frame") { TakesTaps = false }, new RectCursor() } };
        var window = Kit.PlainWindow(Place.Centre(900, 560), text, yes, no, cursor);
        return Over(window, new YesNoSelect
        {
            allParent = new("all"),
            textObj = text.Get<Label>()!,
            buttons = [yes.Get<CustomButton>()!, no.Get<CustomButton>()!],
            cursor = cursor.Get<RectCursor>()!,
        });
    }

    public static SceneObject BuildRules(Think.RuleType ruleType)
    {
        const float step = 100;
        // Any rule type other than Koikoi gets the rows of Hana-awase.
        string[] names = ruleType == Think.RuleType.Koikoi ? KoikoiRules : HanaawaseRules;
        // ToArray keeps the pictures in the window the same objects as those given to RuleView,
        // which would otherwise fill places nobody sees.
        var values = names.Select(static (_, i) => Kit.Icon("value", null, Place.Box(610, 175 + i * step, 260, 60), keepsAspect: true)).ToArray();
        var ok = Button("OkButton", "OK", Below(0));
        // The height follows the rows: six make 1000, seven make 1100.
        var window = Kit.Window("ルール", Place.Centre(940, 400 + names.Length * step),
            [.. names.Select(static (name, i) => Kit.Text("name", name, RuleName, Place.Box(70, 170 + i * step, 520, 70))), .. values, ok]);
        // The mark for on comes first, since ShowSwitch takes index 0 for on and 1 for off.
        return Over(window, new RuleView
        {
            allParent = new("all"),
            ruleType = ruleType,
            valueImages = [.. values.Select(static value => value.Get<Picture>()!)],
            onoffSprites = [Catalogue.LoadNow<Sprite>("ui/toggle-on").Result, Catalogue.LoadNow<Sprite>("ui/toggle-off").Result],
            okButton = ok.Get<CustomButton>()!,
        });
    }

    /// <summary>A button for pointer and keys.</summary>
    public static SceneObject Button(string name, string label, Place place) => new(name)
    {
        Place = place,
        Components = { new Picture("ui/button-secondary"), new CustomButton { inputOrder = GameInput.INPUTTARGET_ORDER_MODAL, faces = { highlightedColor = SKColors.White } } },
        Children = { Kit.Text("text", label, Lettering.Button, Place.Fill(28, 0, 28, 9)) },
    };

    /// <summary>Puts a window over a dimmed table and binds its buttons.</summary>
    internal static SceneObject Over(SceneObject window, PopWindow view)
    {
        // The view must come with an allParent; the callers give an empty one, which is filled
        // here.
        var all = view.allParent;
        all.Place = Place.Fill();
        all.Add(new Group());
        all.Add(new Fill(Palette.Cover));
        all.Children.Add(window);
        view.windowObj = window;
        var subject = new SceneObject(view.GetType().Name)
        {
            Place = Place.Fill(),
            Components = { new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MODAL }, view },
            Children = { all },
        };
        // Reaches the buttons that are in the window by now; one added later would stay unbound.
        foreach (var button in window.GetAllInChildren<CustomButton>())
        {
            button.inputTarget = subject;
            // The order of the cases counts. The help's back and close buttons must be caught
            // before the last HelpView case, which treats its remaining buttons as ways to another
            // page.
            button.OnClick = view switch
            {
                YesNoSelect question => question.OnButtonClick,
                RuleView rules => rules.OnButtonClick,
                HelpView help when button == help.backButton => help.OnBackButtonClick,
                ReadingView reading when button.Object.Name == EarlierReading.CloseName => reading.OnCloseButtonClick,
                HelpView help => help.OnNextPageButtonClick,
                _ => null,
            };
        }
        return subject;
    }

    static Place Below(float x) => Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, x, 120);
}
