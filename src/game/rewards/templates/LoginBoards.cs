/*
 * Builds the boards for login bonuses and plays what happens on them. Build picks the book for
 * type 0 and the poles otherwise; both share Stamped, Item and Stamping. Today's seal is built
 * switched off, and today's item still shows its first form, so that stamp and change can happen
 * before the player's eyes; Finish jumps to the end of both. The moving methods find their targets
 * by name, so the names given while building must match those searched for. Days and bonus.step
 * count from 0, but the names of pages and tablets count from 1.
 */
namespace Zuvanta.Rewards;

/// <summary>The boards on which visits are stamped: the book of seals for every day, and tablets on poles for those of a while.</summary>
static class LoginBoards
{
    /// <summary>Seconds until the stamp comes down: in the book the number of the day is written first.</summary>
    public const float StampOfBook = 1, StampOfTablet = 0.35f;

    /// <summary>The book has this many pages, of which the last is twice as wide, and the poles this many places.</summary>
    const int Pages = 7, PagesOfRow = 4, Tablets = 10, TabletsOfPole = 5, LargeTablets = 3;

    /// <summary>
    /// Four pages of 246 make a row of 984. The second row is as long, with two single pages and
    /// the last one of double width.
    /// </summary>
    const float PageWidth = 246, PageHeight = 348;

    static readonly TextStyle Count = Lettering.Sum with { Size = 40, Color = Palette.Ink };

    static readonly TextStyle Number = new() { Font = FontRole.Brush, Size = 150, Color = Palette.Ink };

    /// <summary>
    /// The number is written in the first 0.45 seconds, well before the stamp comes down at 1.
    /// Tablets have no number and therefore no tracks of their own.
    /// </summary>
    static readonly AnimationStates StampingBook = Stamping(StampOfBook, Track.Alpha("number", new(0, 0), new(0.45f, 1)),
        Track.Scale("number", new(0, 1.5f), new(0.45f, 1, Ease.OutCubic))),
        StampingTablet = Stamping(StampOfTablet);

    /// <param name="outfit">Who stands behind the board.</param>
    public static SceneObject Build(JSONLoginBonusInfo bonus, string outfit) => bonus.type == 0 ? Book(bonus, outfit) : Poles(bonus);

    /// <summary>Shows today's item as what it has been changed into, because the player owns it already.</summary>
    public static void Convert(SceneObject board, JSONLoginBonusInfo bonus)
    {
        // Nothing happens when the board has no place for today or the item has no other form. The
        // place is looked up first, so a step beyond the board returns before the array is read.
        if (board.FindDeep($"item{bonus.step}") is not { } item || bonus.bonus_item[bonus.step].confirm_item is not { } other) return;
        item.Find("first")!.ActiveSelf = false;
        item.Find("second")!.ActiveSelf = true;
        // The count is a sibling of the item on its page or tablet, hence the way through the
        // parent.
        item.Parent!.Find<Label>("count")!.Text = CountOf(other);
    }

    /// <summary>The smoke in which today's item changes.</summary>
    public static void Smoke(SceneObject board, int step)
    {
        // The smoke becomes a child of the item's place, so it is centred on the picture wherever
        // the board puts it.
        if (board.FindDeep($"item{step}") is { } item) Stage.Place(new("smoke") { Place = Place.Centre(90, 90), Children = { SmallBells.Smoke() } }, item);
    }

    /// <summary>The page of today jumps a little as the stamp comes down.</summary>
    public static void Jump(SceneObject board, int step)
    {
        const float height = 6, seconds = 0.25f;
        // Pages of the book alone bear this name; tablets begin with "bonus_item_02_", so on the
        // poles this returns at once.
        if (board.FindDeep("bonus_item_01_day" + (step + 1)) is not { } page) return;
        float rest = page.Rect.Position.Y;
        // The sine runs from 0 over 1 back to 0 as the value goes from 0 to pi, so the page moves
        // 6 away and ends exactly at its resting height.
        Tween.Value(page, "jump", 0, MathF.PI, seconds, way => page.Rect.Position = page.Rect.Position with { Y = rest + height * MathF.Sin(way) });
    }

    /// <summary>Shows everything as it is in the end, for whoever doesn't want to wait.</summary>
    public static void Finish(SceneObject board, JSONLoginBonusInfo bonus)
    {
        // Convert may return early when there is nothing to change; the seal is finished all the
        // same.
        Convert(board, bonus);
        if (board.FindDeep("seal_today") is not { } seal) return;
        // The seal is switched on before its animator is told to play, since it was built
        // inactive.
        seal.ActiveSelf = true;
        seal.Get<Animator>()!.Play("stamp", 1);
    }

    /// <summary>The slip that names what today brings.</summary>
    public static SceneObject Reward(ItemDataJSONFormat item)
    {
        var shown = item.confirm_item ?? item;
        return Kit.Frame(Kit.Piece("window", "ui/window-plain", Place.Box(170, 1590, 740, 270),
            Icon("icon", shown, Place.Box(50, 36, 200, 200)),
            Kit.Text("text_item", shown.item_name, Lettering.List with { Align = TextAlign.Left }, Place.Box(300, 46, 400, 84)),
            Kit.Text("count", CountOf(item), Lettering.Sum with { Align = TextAlign.Left }, Place.Box(300, 136, 380, 100)),
            new SceneObject("next") { Place = Place.Anchored(1, 0, 46, 46, -69, 61), Components = { new Picture("ui/sign-down") { Color = Palette.Vermilion } } }));
    }

    static SceneObject Book(JSONLoginBonusInfo bonus, string outfit) => new("bonus_login1")
    {
        Place = Place.Fill(),
        Components = { new Picture("Home/homeBG/ground_60010004") },
        Children =
        {
            new SceneObject("girl")
            {
                // The outfit must be known to the character table, because the variation found is
                // used without a check for null.
                Place = GirlPlace.At(0.74f, 356, 1264),
                Components = { new FigureView(CharacterTable.Shared.FindVariation(outfit)!.Figure) { InitialAnimation = "Smile2/Neutral" } },
            },
            Kit.Piece("balloon", "ui/balloon-left", Place.Box(590, 440, 470, 214), Kit.Text("greeting", "", new() { Size = 36 }, Place.Fill(24, 52, 24, 12))),
            new SceneObject("desk") { Place = Place.Box(0, 730, 1080, 1190), Components = { new Picture("ui/stamp-desk") } },
            Kit.Piece("head", "ui/result-header", Place.Top(150), Kit.Text("title", "御朱印帳", Lettering.Title, Place.Fill(360, 10, 360, 30))),
            new SceneObject("pages")
            {
                Place = Place.Fill(),
                Components = { PanelMoves.FromLeft() },
                Children = { bonus.bonus_item.Take(Pages).Select((_, day) => Page(ItemOf(bonus, day), day, bonus.step)) },
            },
        },
    };

    static SceneObject Page(ItemDataJSONFormat item, int day, int today)
    {
        bool isWide = day == Pages - 1, isUp = day % 2 == 0;
        // Day 3 lies at 48 + 3 * 246 = 786 in the first row. Day 6 has remainder 2 and row 1, so
        // it lies at 540 and 791 + 384 = 1175; being 492 wide, it ends at 1032 like day 3.
        float left = 48 + day % PagesOfRow * PageWidth, top = 791 + day / PagesOfRow * 384;
        // Pages stand alternately higher and lower in their pictures, and the lean moves seal,
        // item and count along with them. The last page has an even index and so counts as up.
        float lean = isUp ? -9 : 9, seal = isWide ? 236 : 172;
        string picture = $"ui/stamp-page-{(isWide ? "wide" : isUp ? "up" : "down")}{(day == today ? "-today" : "")}";
        // The box is found from the centre of the seal. Day 0 has its centre at 123 and 129 - 9 =
        // 120, so with a size of 172 the box begins at 37 and 34.
        var place = Place.Box((isWide ? 150 : PageWidth / 2) - seal / 2, (isWide ? 175 : 129) + lean - seal / 2, seal, seal);
        return Kit.Piece("bonus_item_01_day" + (day + 1), picture, Place.Box(left, top, isWide ? 2 * PageWidth : PageWidth, PageHeight),
            Layer("ui/stamp-ring-off", place),
            Seal(day, today, place),
            Item(day, item, isWide ? Place.Box(262, 56 + lean, 190, 190) : Place.Box(20, 225 + lean, 80, 80)),
            Kit.Text("count", CountOf(item), isWide ? Count with { Size = 56, Color = Palette.Crimson } : Count,
                isWide ? Place.Box(250, 246 + lean, 220, 70) : Place.Box(110, 240 + lean, 114, 56)));
    }

    /// <summary>Earlier days are stamped, today's seal is switched on to be stamped, and later days wait.</summary>
    static SceneObject Seal(int day, int today, Place place)
    {
        // Today's ring is already the stamped one, since its seal stays hidden until the stamp is
        // played.
        string ring = day <= today ? "ui/stamp-ring" : "ui/stamp-ring-off";
        var ink = new SceneObject("ink")
        {
            Place = Place.Fill(),
            Children =
            {
                Layer(ring, Place.Fill()),
                Layer($"ui/stamp-month-{day % 12 + 1:D2}", Place.Fill(30, 30, 30, 30), day <= today ? (byte)130 : (byte)60),
            },
        };
        // The string has one character for each of the seven pages, so day must stay below 7; Book
        // sees to that with Take(Pages). Later days get an empty text.
        return Stamped(day == today, place, StampingBook, ink, Kit.Text("number", day <= today ? "一二三四五六七"[day].ToString() : "", Number, Place.Fill()));
    }

    /// <param name="parts">The ink of the stamp, and what is written on it.</param>
    static SceneObject Stamped(bool isToday, Place place, AnimationStates moves, params SceneObject[] parts) => !isToday
        ? new("seal") { Place = place, Children = { parts } }
        : new("seal_today")
        {
            Place = place,
            ActiveSelf = false,
            Components = { new Animator(moves) },
            Children = { parts, new SceneObject("tool") { Place = Place.Centre(170, 250, 40, 130) with { Rotation = -18 }, Components = { new Picture("ui/stamp-tool") } } },
        };

    /// <param name="down">When the stamp comes down.</param>
    /// <param name="before">What happens until then.</param>
    static AnimationStates Stamping(float down, params Track[] before)
    {
        // All times hang on the moment of the stamp. For the book, with down = 1, the tool appears
        // from 0.7, lands at 1 together with the ink, lifts from 1.2 and is gone at 1.6, the end
        // of the clip. As the earliest step is at down - 0.3, down must not be less than that;
        // tablets with 0.35 begin at 0.05.
        var clip = new Clip(down + 0.6f)
        {
            Track.Alpha("ink", new(0, 0), new(down, 0), new(down + 0.02f, 1)),
            Track.Scale("ink", new(0, 1.6f), new(down, 1.3f), new(down + 0.12f, 1, Ease.OutCubic)),
            Track.Alpha("tool", new(0, 0), new(down - 0.3f, 0), new(down - 0.1f, 1), new(down + 0.25f, 1), new(down + 0.6f, 0)),
            Track.Y("tool", new(0, 260), new(down - 0.3f, 260), new(down, 0, Ease.InCubic), new(down + 0.2f, 0), new(down + 0.6f, 240, Ease.OutCubic)),
        };
        // These tracks join the same clip, so they share its clock with ink and tool.
        foreach (var track in before) clip.Add(track);
        return new() { ["stamp"] = clip };
    }

    static SceneObject Poles(JSONLoginBonusInfo bonus)
    {
        // Seven rewards give one pole of five and one of two; whatever comes after the tenth is
        // left out. The poles are spread evenly around a height of 1210: a single one is at 1210,
        // two are at 1080 and 1340.
        var poles = bonus.bonus_item.Take(Tablets).Select((_, day) => day).Chunk(TabletsOfPole).ToArray();
        return new("bonus_login2")
        {
            Place = Place.Fill(),
            Components = { new Picture("Home/homeBG/ground_60010005") },
            Children =
            {
                new SceneObject("girl") { Place = GirlPlace.At(0.8f, 540, 1580), Components = { new FigureView("dog-snowlight") { InitialAnimation = "Smile3/Joy" } } },
                Kit.Text("title_text_TMP", bonus.text, Lettering.Title with { Size = 84, Edge = Lettering.OnPicture }, Place.Box(60, 90, 960, 130)),
                Kit.Text("bonus_limit", bonus.end_time > 0 ? LimitText(bonus.end_time) : "",
                    Lettering.Title with { Size = 42, Edge = Lettering.OnPicture }, Place.Box(60, 220, 960, 60)),
                poles.Select((days, row) => Pole(bonus, days, 1340 - poles.Length * 130 + row * 260)),
            },
        };
    }

    /// <summary>
    /// The bamboo is kept outside "tablets", so the movement from below takes the tablets along and
    /// leaves the pole where it is.
    /// </summary>
    static SceneObject Pole(JSONLoginBonusInfo bonus, int[] days, float top) => new("pole")
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("bamboo") { Place = Place.Box(-20, top, 1120, 36), Components = { new Picture("ui/bamboo") } },
            new SceneObject("tablets")
            {
                Place = Place.Fill(),
                Components = { PanelMoves.FromBelow() },
                Children = { days.Select(day => Tablet(bonus, day, top)) },
            },
        },
    };

    /// <summary>Few tablets are large and hang in the middle; more of them begin at the left of each pole.</summary>
    static SceneObject Tablet(JSONLoginBonusInfo bonus, int day, float pole)
    {
        const float width = 328, height = 390, gap = 18;
        var item = ItemOf(bonus, day);
        bool isToday = day == bonus.step;
        // With up to three rewards the row is as long as their number and is centred. With more,
        // it is reckoned as five places even on a pole that isn't full, so that the tablets there
        // begin at the left.
        int count = bonus.bonus_item.Length > LargeTablets ? TabletsOfPole : bonus.bonus_item.Length;
        float scale = count > LargeTablets ? 0.61f : 1;
        // Three rewards stand at -346, 0 and 346 from the middle. Four or more shrink to 0.61 and
        // stand about 211 apart, from -422 on. The height puts the top edge of the scaled tablet
        // 18 * scale above the top of the pole, so that it seems to hang from it.
        float x = (day % TabletsOfPole - (count - 1) / 2f) * (width + gap) * scale, y = pole - 18 * scale + height * scale / 2;
        // The box has the full size around the centre just found, and the scale then shrinks it,
        // contents included.
        var place = Place.Box(540 + x - width / 2, y - height / 2, width, height) with { Scale = new(scale) };
        var paw = new SceneObject("ink") { Place = Place.Fill(), Components = { new Picture(day <= bonus.step ? "ui/stamp-paw" : "ui/stamp-paw-off") } };
        return Kit.Piece("bonus_item_02_" + (day + 1), isToday ? "ui/ema-today" : "ui/ema", place,
            Stamped(isToday, Place.Box(76, 110, 176, 176), StampingTablet, paw),
            Item(day, item, Place.Box(62, 286, 92, 92)),
            Kit.Text("count", CountOf(item), Count with { Size = 50 }, Place.Box(150, 296, 160, 70)));
    }

    /// <summary>What a place shows at first: only today's item changes before the player's eyes.</summary>
    static ItemDataJSONFormat ItemOf(JSONLoginBonusInfo bonus, int day) =>
        day != bonus.step && bonus.bonus_item[day].confirm_item is { } other ? other : bonus.bonus_item[day];

    /// <summary>
    /// Both forms lie in the same place under the names that Convert switches between. Without
    /// another form "second" is an empty object, which keeps the structure the same; Convert
    /// doesn't show it then.
    /// </summary>
    static SceneObject Item(int day, ItemDataJSONFormat item, Place place)
    {
        var second = item.confirm_item is { } other ? Icon("second", other, Place.Fill()) : new("second");
        second.ActiveSelf = false;
        return new($"item{day}") { Place = place, Children = { Icon("first", item, Place.Fill()), second } };
    }

    static SceneObject Icon(string name, ItemDataJSONFormat item, Place place) => Kit.Icon(name, $"items/{item.item_id}", place, keepsAspect: true);

    static SceneObject Layer(string picture, Place place, byte alpha = 255) => Kit.Icon("layer", picture, place, color: SkiaSharp.SKColors.White.WithAlpha(alpha));

    /// <summary>
    /// The plus sign is literal and thousands are grouped, so 1500 becomes "+1,500" where the
    /// culture groups with commas, and 0 becomes "+0".
    /// </summary>
    static string CountOf(ItemDataJSONFormat item) => item.quantity.ToString("+#,0");
}
