/*
 * Shows message boxes, waiting signs, item windows and the pieces of the kit, and holds helpers
 * that neighbouring scene classes use too. Ground turns names, labels and actions into two columns
 * of buttons and adds Services. Timed begins something at once and lets those Services end it
 * later, so it works only on a stage that has them. Show and Connect build on Timed to close what
 * has no button of its own.
 */
namespace Zuvanta.Scenes.FrameworkScenes;

public static class WindowScenes
{
    /// <summary>
    /// The number of captions matches the buttons of the type. The types without buttons pass none,
    /// which tells Show to close the box by itself.
    /// </summary>
    [TestScene("boxes", "all message boxes; the back key presses the left button")]
    public static SceneObject Boxes() => Ground(
        ("plain0", "0 ボタン", () => Show(MsgBoxType.NonTitle_0Button, "送信エラー\n再接続します...")),
        ("plain1", "1 ボタン", () => Show(MsgBoxType.NonTitle_1Button, "宝玉が足りません", "閉じる")),
        ("plain2", "2 ボタン", () => Show(MsgBoxType.NonTitle_2Buttons, "Zuvantaっ！を終了しますか？", "ゲームに戻る", "終了")),
        ("title0", "題と 0", () => Show(MsgBoxType.Title_0Button, "しばらくお待ちください。")),
        ("title1", "題と 1", () => Show(MsgBoxType.Title_1Button, "セーブデータの一部が\n破損しているため修復します。\n修復後、ゲーム内の通知が\n再度表示される可能性がございます。", "閉じる")),
        ("title2", "題と 2", () => Show(MsgBoxType.Title_2Buttons, "通信状況を確認してから\n再度お試しください。", "キャンセル", "再接続")),
        ("long", "長い文", () => Show(MsgBoxType.NonTitle_1Button, string.Concat(Enumerable.Repeat("お知らせの本文がここに入ります。", 60)), "閉じる")));

    /// <summary>
    /// The fades and signs are ended after 1.5 or 2 seconds, so the buttons can be used again; only
    /// the queue waits for the player. Both halves of a fade pass the same flag.
    /// </summary>
    [TestScene("waits", "the fade, the busy sign, the connecting signs and the sequencer")]
    public static SceneObject Waits() => Ground(
        ("fade", "暗転", () => Timed(1.5f, () => Fade3.GetInstance()!.StartFadeOut(false), () => Fade3.GetInstance()!.StartFadeIn(false))),
        ("illust", "絵で暗転", () => Timed(2, () => Fade3.GetInstance()!.StartFadeOut(true), () => Fade3.GetInstance()!.StartFadeIn(true))),
        ("busy", "処理中", () => Timed(2, () => WaitIcon.GetInstance()!.Show(0, false), () => WaitIcon.GetInstance()!.Hide())),
        ("saving", "保存中", () => Timed(2, () => WaitIcon.GetInstance()!.Show(0, true), () => WaitIcon.GetInstance()!.Hide())),
        ("connect", "通信", () => Connect(ConnectEffect.Type.None)),
        ("cover", "通信の幕", () => Connect(ConnectEffect.Type.Center)),
        ("queue", "順番に", Queue));

    static void Queue()
    {
        for (int i = 1; i <= 3; i++)
        {
            // The actions may run after the loop has ended, when i is 4, so each needs a copy of
            // its own number.
            int number = i;
            // An action counts as finished only when isDone is set, which happens at the press of
            // the button. That holds the second notice back until the first has been answered. A
            // box is required here, so Show must not return null.
            ActionSequencer.addAction(info => Show(MsgBoxType.NonTitle_1Button, $"{number} 番目のお知らせ", "閉じる")!.SetOnSelectListener(_ => info.isDone = true));
        }
    }

    /// <summary>
    /// The first list names item 20030001 twice, with 100 and 20, and passes both entries on as
    /// they are. The second has 40 entries, whose ids and quantities both run from 1 to 40.
    /// </summary>
    [TestScene("items", "the windows of received items and of one item")]
    public static SceneObject Items() => Ground(
        ("received", "受け取り", () => SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.Mission,
            [Item("20030001", "宝玉", 100), Item("20020001", "コイン", 1500), Item("62000080", "花札「月夜の芒」", 1), Item("20030001", "宝玉", 20)])),
        ("many", "たくさん", () => SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.AutoGacha,
            [.. Enumerable.Range(1, 40).Select(i => Item($"{i}", $"お守り その{i}", i))])),
        ("info", "説明", () => SmallWindowItemInfo.start(Item("1", "虎の張り子", 1), Catalogue.LoadNow<Template>("GatyaIcon/GatyaIcon_20010034").Result)));

    /// <summary>
    /// Has no Services, so nothing in it may call Timed. Pieces that are to look unusable get an
    /// Off, and the two large buttons appear both ways, 150 apart.
    /// </summary>
    [TestScene("kit", "everything that windows and lists are made of")]
    public static SceneObject Pieces() => new("kit")
    {
        Place = Place.Fill(),
        Components = { new Picture("ui/home-moon-night") },
        Children =
        {
            Kit.Window("役一覧", Place.Centre(1000, 1500),
                Kit.Tab("tab0", "通常", Place.Box(60, 170, 236, 92), true),
                Kit.Tab("tab1", "特別", Place.Box(306, 170, 236, 92), false),
                Kit.Text("sum", "12文", Lettering.Sum, Place.Box(600, 160, 300, 110)),
                Kit.Row("row", Place.Box(40, 290, 920, 140),
                    Kit.Text("name", "月見で一杯", Lettering.List with { Align = TextAlign.Left }, Place.Fill(170, 0, 200, 30)),
                    Kit.Text("caption", "菊に盃と芒に月", Lettering.Caption with { Align = TextAlign.Left }, Place.Fill(170, 84, 200, 0)),
                    Kit.Badge("badge", "3")),
                Kit.Row("new", Place.Box(40, 450, 920, 140),
                    Kit.Text("name", "こいこい", Lettering.Name with { Align = TextAlign.Left }, Place.Fill(170, 0, 200, 0)),
                    Kit.NewBadge("badge")),
                Kit.Text("message", "今夜は月がきれいだね。\n一局、つきあってくれる？", Lettering.Message, Place.Box(60, 620, 880, 200)),
                Kit.Seal("seal", "倍", Place.Box(120, 850, 58, 61)),
                Kit.RoundButton("round", "ui/sign-sound", Place.Box(240, 830, 104, 111)),
                Kit.RoundButton("dull", "ui/sign-question", Place.Box(380, 830, 104, 111), null, new Off()),
                Kit.IndigoButton("indigo", "対戦の記録", Place.Box(520, 830, 400, Kit.ButtonHeight)),
                Kit.SecondaryButton("secondary", "ゲームに戻る", Kit.ButtonAt(-210, -330)),
                Kit.PrimaryButton("primary", "終了", Kit.ButtonAt(210, -330)),
                Kit.SecondaryButton("secondary-off", "ゲームに戻る", Kit.ButtonAt(-210, -480), null, new Off()),
                Kit.PrimaryButton("primary-off", "とても長い名前の押しボタン", Kit.ButtonAt(210, -480), null, new Off()),
                Kit.CloseButton("close")),
        },
    };

    [TestScene("kit-pages", "what pages below a girl or a card are made of")]
    public static SceneObject Pages()
    {
        // The plates come without text, so the labels and bars inside them are found by path and
        // filled in afterwards.
        var scene = BuildPages();
        // Both plates have children of the same names, so the path has to begin with the plate.
        foreach (string plate in (string[])["level", "bond"])
        {
            scene.Find<Label>($"{plate}/levelTMP")!.Text = "<size=58%>レベル</size>52<size=64%>/100</size>";
            scene.Find<Label>($"{plate}/expTMP")!.Text = "1,240 / 3,000";
            // Agrees with the text above: 1,240 / 3,000 is about 0.41. The gain ends at 0.5, which
            // leaves 0.09 of the bar for what would be added.
            scene.Find<Picture>($"{plate}/main_expBar/fill")!.Fill = 0.41f;
            scene.Find<Picture>($"{plate}/main_expBar/gain")!.Fill = 0.5f;
        }
        return scene;
    }

    static SceneObject BuildPages() => new("kit-pages")
    {
        Place = Place.Fill(),
        Components = { new Picture("ui/home-moon-night") },
        Children =
        {
            Kit.Cartouche("cartouche", "芒に月", Place.Box(100, 200, 124, 430)),
            Kit.LevelPlate("level", "ui/icon-star", "ui/meter-fill", Place.Box(0, 700, 1040, 116)),
            Kit.LevelPlate("bond", "ui/icon-heart", "ui/bond-fill", Place.Box(0, 850, 884, 116)),
            Kit.Page("page", Place.Box(20, 1374, 1040, 352),
                Kit.GiftTray("tray", Place.Fill(22, 22, 22, 22),
                    Gift("tea", "items/20010001", Place.Box(12, 10, 186, 136)),
                    Gift("bun", "items/20010002", Place.Box(208, 157, 186, 136)))),
            Kit.PictureTab("outfit", "ui/icon-outfit", "衣装", Place.Box(40, 1254, 196, 120), false),
            Kit.PictureTab("present", "ui/icon-present", "プレゼント", Place.Box(241, 1254, 196, 120), true),
        },
    };

    /// <summary>
    /// Builds one tile of the tray. GiftFace brings the labels for the number and the added value,
    /// which are then found by name and filled.
    /// </summary>
    static SceneObject Gift(string name, string item, Place place)
    {
        var gift = Kit.Piece(name, "ui/gift-tile", place, Kit.GiftFace("marks/heart", item));
        gift.Add(new Button());
        gift.Add(new ButtonLook("ui/gift-tile"));
        gift.Find<Label>("numTMP")!.Text = "12";
        gift.Find<Label>("present_plusValueTMP")!.Text = "<sprite=0>+60";
        // Only the bun carries a count slip, so a tile with one and a tile without can be
        // compared.
        if (name == "bun")
        {
            // Must come before the next line, which looks for a label inside the slip.
            gift.Children.Add(Kit.CountSlip("counter"));
            gift.Find<Label>("counter/text")!.Text = "×3";
        }
        return gift;
    }

    /// <summary>The home picture with a button for each thing to open, and the services below it.</summary>
    internal static SceneObject Ground(params (string Name, string Label, Action Open)[] buttons) => new("ground")
    {
        Place = Place.Fill(),
        Components = { new Picture("ui/home-moon-night"), new Services() },
        Children =
        {
            buttons.Select((button, i) => Kit.SecondaryButton(button.Name, button.Label, Place.Box(110 + i % 2 * 440, 160 + i / 2 * 150, 400, Kit.ButtonHeight), _ => button.Open())),
        },
    };

    /// <summary>
    /// Gives the windows an item made on the spot, with the same two lines of description for any
    /// id.
    /// </summary>
    static OutGameAPIDataManager.ItemDataJSONFormat Item(string id, string name, int quantity) =>
        new() { item_id = id, item_name = name, quantity = quantity, description = "生肖神社でお参りをするときに使います。\n集めるほど良いことがあるかも。" };

    /// <summary>
    /// Returns the box so that a caller can listen for the choice, or null when none could be
    /// created; nothing is shown then.
    /// </summary>
    static MsgBox3? Show(MsgBoxType type, string text, params string[] captions)
    {
        if (MsgBox3.CreateInstance(type) is not { } box) return null;
        // Set for the types without a title as well, so that callers needn't tell the types apart.
        box.SetTitleText("接続失敗");
        box.SetText(text);
        // Button 0 gets the cancel sound and the next one the ok sound. A lone button is button 0,
        // so closing a notice sounds like cancel.
        for (int i = 0; i < captions.Length; i++) box.SetButtonText(i, captions[i], i == 0 ? MsgBoxSEType.cancel : MsgBoxSEType.ok);
        box.Show();
        // Without buttons the player has no way to close the box, so it is hidden after two
        // seconds.
        if (captions.Length == 0) Timed(2, static () => { }, () => box.Hide(0));
        return box;
    }

    static void Connect(ConnectEffect.Type type)
    {
        var effect = ConnectEffect.start(type);
        // The effect already runs when start returns, so there is nothing left to begin. The end
        // is bound to this very effect, and a second press in the meantime stops its own.
        Timed(2, static () => { }, effect.stop);
    }

    /// <summary>
    /// Calls don't cancel one another: two of them a second apart, each with 2 seconds, end at 2
    /// and at 3.
    /// </summary>
    internal static void Timed(float seconds, Action begin, Action end)
    {
        // Runs before the wait is set up, so if it throws, no end is scheduled.
        begin();
        Stage.Find<Services>()!.Run(Later());

        IEnumerator<Wait> Later()
        {
            yield return Wait.Seconds(seconds);
            end();
        }
    }

    /// <summary>Shows the button beside it as it looks while it can't be used.</summary>
    sealed class Off : Component
    {
        /// <summary>
        /// Needs a Button on the same object, so it belongs only on pieces that are buttons.
        /// </summary>
        protected override void OnWake() => Get<Button>()!.Interactable = false;
    }
}
