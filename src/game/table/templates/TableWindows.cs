namespace Zuvanta.Table;

/// <summary>The windows that open over the running game.</summary>
static class TableWindows
{
    const string CloseName = "main_button_none";

    static readonly TextStyle RuleText = Lettering.Message with { Size = 38, Align = TextAlign.Left, LineStep = 1.9f };

    /// <summary>The yaku in the order in which players know them, from the brightest to the plainest.</summary>
    static readonly Yakus[] Listed =
    [
        Yakus.Goko, Yakus.Shiko, Yakus.AmeShiko, Yakus.Sanko, Yakus.HanamideIppai, Yakus.TsukimideIppai, Yakus.Nomi, Yakus.Inoshikacho,
        Yakus.Akatan, Yakus.Aotan, Yakus.Akaaotan, Yakus.Tane, Yakus.Tan, Yakus.Kasu, Yakus.Teshi, Yakus.Kuttsuki,
    ];

    public static SceneObject BuildYakuList(TimerObj2 turnTimer)
    {
        var (rows, place) = BuildYakuRows();
        var window = Kit.Window("役一覧", place, rows);
        return Build(new GameYakuView { itemParent = rows, titleText = window.Find<Label>("text_title")! }, window, turnTimer);
    }

    /// <summary>The rows of that list, and the place of a window that has room for them.</summary>
    public static (SceneObject Rows, Place Place) BuildYakuRows() =>
    (
        new("rows")
        {
            Place = Place.Fill(50, 148, 50, 44),
            Components = { new Column { Alignment = new(0.5f, 1), StretchesAcross = true } },
            Children = { Listed.Select(YakuRow.Build) },
        },
        Place.Centre(1000, 192 + Listed.Length * YakuRow.Height)
    );

    public static SceneObject BuildRules(TimerObj2 turnTimer)
    {
        var text = Kit.Text("text", "", RuleText, Place.Fill(64, 140, 64, 230));
        // The choice between going on and stopping has a limit of its own in every match.
        var choice = Kit.Text("choice", $"※こいこいの選択は{KoikoiSelect.WAIT_TIME}秒以内", Lettering.Caption with { Size = 32 }, Place.Anchored(0.5f, 0, 872, 44, 0, 200));
        var view = new RuleView2 { text = text.Get<Label>()! };
        var pictures = Kit.IndigoButton("picturesButton", "絵でわかるルール", Place.Anchored(0.5f, 0, 560, Kit.ButtonHeight, 0, 100), view.OnPictures);
        return Build(view, Kit.Window("ルール", Place.Centre(1000, 960), text, choice, pictures), turnTimer);
    }

    /// <summary>Puts a window over a cover, with its close button and a copy of the turn's countdown.</summary>
    public static SceneObject Build(TableWindow view, SceneObject window, TimerObj2 turnTimer)
    {
        SceneObject cover = Kit.Cover(), frame = Kit.Frame(window), close = Kit.CloseButton(CloseName, view.OnButtonClick);
        var timer = Countdown.Build(Place.Anchored(1, 0, 132, 132, -30, -14));
        window.Children.Add([close, timer]);
        view.windowCanvasGroup = new Group();
        view.animator = frame.Get<Animator>()!;
        view.coverAnimator = cover.Get<Animator>()!;
        view.cancelButton = close.Get<Button>()!;
        view.timerObj = timer.Get<TimerObj2>()!;
        view.originalTimerObj = turnTimer;
        // The turn's own countdown ticks on below the window.
        view.timerObj.playSECount = 0;
        return new(view.GetType().Name)
        {
            Place = Place.Fill(),
            Components = { view.windowCanvasGroup, new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU }, view },
            Children = { cover, frame },
        };
    }
}
