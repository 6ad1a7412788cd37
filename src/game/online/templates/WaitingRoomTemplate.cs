/*
 * Builds the waiting room that OnlineTemplates registers under BattleNetworkManagger.Address.
 * Build makes the scenery and three empty pages, then the WaitingRoom component that refers to
 * them; only then do the Build methods fill each page and return its window, since every window
 * needs the room. The windows go to BattleNetworkManagger, which sits with them on the outer
 * object. What can be seen lies beneath "room", which starts inactive, as do the pages in it.
 */
using SkiaSharp;

namespace Zuvanta.Online;

/// <summary>The waiting room with its pages. Places count from the screen's upper left corner.</summary>
static class WaitingRoomTemplate
{
    /// <summary>
    /// These hang together: the doors end at 128 + 1160 = 1288, where the floor begins, and the
    /// floor, 230 high, reaches under the rest, which runs from 1452 to the screen's end at 1920.
    /// </summary>
    const float DoorTop = 128, DoorHeight = 1160, FloorTop = 1288, RestTop = 1452;

    static readonly TextStyle Large = new() { Font = FontRole.SerifBold, Size = 52, Color = Palette.Washi, LetterSpacing = 0.05f };
    static readonly TextStyle Small = Lettering.Caption with { Size = 32, Color = Palette.PaleGold };
    static readonly TextStyle OnTag = new() { Font = FontRole.SerifBold, Size = 46, Color = new SKColor(0x5A, 0x3A, 0x22), LetterSpacing = 0.13f };
    /// <summary>
    /// The digits break into lines within a box 360 wide and 320 high; two lines of 150 × 1.05 take
    /// 315, so a larger size or step would no longer fit.
    /// </summary>
    static readonly TextStyle Digits = new()
    {
        Font = FontRole.SerifBold, Size = 150, Color = Palette.Ink, LetterSpacing = 0.09f, LineStep = 1.05f,
        Align = TextAlign.Left, Anchor = TextAnchor.Top, Wrap = TextWrap.Kinsoku,
    };

    static readonly AnimationStates Stamp = new()
    {
        ["stamp"] = new Clip(0.3f) { Track.Alpha("", new(0, 0), new(0.08f, 1)), Track.Scale("", new(0, 1.6f), new(0.12f, 0.96f), new(0.2f, 1)) },
    };

    /// <summary>The tag drops and swings out once.</summary>
    static readonly AnimationStates Swing = new()
    {
        ["drop"] = new Clip(0.9f)
        {
            Track.Y("", new(0, 760), new(0.25f, 0, Ease.OutCubic)),
            Track.Rotation("", new(0, 5), new(0.25f, -3.5f, Ease.OutCubic), new(0.55f, 2.2f, Ease.InOutSine), new(0.9f, -1.5f, Ease.InOutSine)),
        },
    };

    /// <summary>One wisp after the other rises from the tea.</summary>
    static readonly AnimationStates Steam = new() { ["rise"] = RiseInTurn() };

    public static SceneObject Build()
    {
        // Made before the doors because it goes between the paper and the frame of the right one;
        // the mask cuts off what reaches beyond the paper's inner field.
        var shadows = new SceneObject("shadows") { Place = Place.Box(24, 24, 492, 912), Components = { new Mask() } };
        // Each handle is 76 wide and reaches 26 over the seam: the left one ends at DoorWidth +
        // 26, the right one begins at DoorWidth − 26.
        SceneObject left = Door("left", 0, WaitingRoom.DoorWidth - 50), right = Door("right", WaitingRoom.DoorWidth, -26, shadows);
        SceneObject host = new("host") { Place = GirlPlace.At(0.74f, 348, 1690) }, guest = new("guest") { Place = GirlPlace.At(0.7f, 790, 1440) };
        var seat = new SceneObject("seat")
        {
            Place = Place.Fill(),
            Children = { Kit.Icon("cushion", "ui/seat-guest", Place.Box(576, 1356, 372, 128)), Steaming(Kit.Icon("tea", "items/20010001", Place.Box(968, 1360, 108, 108))) },
        };
        // Three flowers at 454, 518 and 582 end at 626, so their row has its middle at 540, that
        // of the screen.
        SceneObject[] flowers = [.. Enumerable.Range(0, 3).Select(static i => Kit.Icon("flower", "ui/waiting-flower", Place.Box(454 + 64 * i, RestTop + 200, 44, 44)))];
        var call = new SceneObject("call")
        {
            ActiveSelf = false,
            Place = Place.Box(20, 152, 540, 236) with { Rotation = 5 },
            Components = { new Picture("ui/word-found") { TakesTaps = false }, new Animator(Stamp) },
        };
        SceneObject large = Kit.Text("large", "", Large, Place.Box(40, RestTop + 66, 1000, 76)), small = Kit.Text("small", "", Small, Place.Box(40, RestTop + 138, 1000, 50));
        SceneObject matching = Page("matching"), make = Page("make"), password = Page("password");
        // Listed from back to front: the guest sits behind the host, the rest covers the lower
        // part of the scene, and texts and pages lie upon it.
        var inside = new SceneObject("inside")
        {
            Place = Place.Fill(),
            Components = { new Group() },
            Children =
            {
                Kit.Icon("floor", "ui/waiting-floor", Place.Box(0, FloorTop, 1080, 230)),
                guest, seat, host, call,
                Kit.Icon("rest", "ui/answer-rest", Place.Box(0, RestTop, 1080, 468)),
                large, small, flowers, matching, make, password,
            },
        };
        var curtain = Kit.Piece("curtain", "ui/result-header", Place.Box(0, 0, 1080, 150),
            Kit.Text("title", "", Lettering.Title with { Size = 50, LetterSpacing = 0.08f }, Place.Box(360, 28, 360, 84)));
        // The fill cannot be seen but covers the screen and takes the taps that would otherwise
        // reach what lies beneath the room.
        var content = new SceneObject("room")
        {
            ActiveSelf = false,
            Place = Place.Fill(),
            Components = { new Fill(SKColors.Transparent) },
            Children = { Kit.Piece("outside", "Game/Stage0001/stage", Place.Box(396, 60, 828, 1472)), left, right, inside, curtain },
        };
        var room = new WaitingRoom
        {
            Content = content, Inside = inside, LeftDoor = left, RightDoor = right, Shadows = shadows, Host = host, Guest = guest, Seat = seat, Call = call,
            Title = curtain.Find<Label>("title")!, Large = large.Get<Label>()!, Small = small.Get<Label>()!, Flowers = [.. flowers.Select(static flower => flower.Get<Picture>()!)],
        };
        BattleMatchingWindow matchingWindow = BuildMatching(room, matching);
        BattleFriendMakeRoomWindow makeWindow = BuildMakeRoom(room, make);
        BattleFriendInputPasswordWindow passwordWindow = BuildPassword(room, password);
        // The components sit here and not on the content, so they stay on an active object while
        // the room is hidden.
        return new("lobby")
        {
            Place = Place.Fill(),
            Components =
            {
                new NetworkRecieveEvents(), new NetworkGameEntry(), room, matchingWindow, makeWindow, passwordWindow,
                new BattleNetworkManagger { Matching = matchingWindow, MakeRoom = makeWindow, Password = passwordWindow },
            },
            Children = { content },
        };
    }

    static BattleMatchingWindow BuildMatching(WaitingRoom room, SceneObject page)
    {
        // The button needs the window and the window needs the button. The lambda captures the
        // variable, not its value, so the null is gone by the time anyone can tap: the return
        // statement assigns it. The other two Build methods do the same.
        BattleMatchingWindow window = null!;
        var cancel = Cancel(button => window.OnCancel(button));
        page.Children.Add(cancel);
        return window = new() { Room = room, Content = page, cancelButton = cancel.Get<Button>()! };
    }

    static BattleFriendMakeRoomWindow BuildMakeRoom(WaitingRoom room, SceneObject page)
    {
        BattleFriendMakeRoomWindow window = null!;
        var cancel = Cancel(button => window.OnCancel(button));
        var copy = Kit.IndigoButton("main_button_copy", "", Place.Box(648, 900, 330, 119), button => window.OnCopy(button));
        copy.Children.Add(Kit.Icon("icon", "ui/sign-copy", Place.Box(42, 20, 68, 68)));
        copy.Children.Add(Kit.Text("word", "コピー", Lettering.Button with { Color = Palette.White }, Place.Box(116, 24, 192, 62)));
        // Has the same box on the tag as the password field of the other page, so shown and typed
        // digits stand in the same place.
        var digits = Kit.Text("digits", "", Digits, Place.Box(85, 390, 360, 320));
        page.Children.Add(Tag("合言葉", digits));
        page.Children.Add(copy);
        page.Children.Add(cancel);
        return window = new() { Room = room, Content = page, cancelButton = cancel.Get<Button>()!, copyButton = copy.Get<Button>()!, dispPasswordText = digits.Get<Label>()! };
    }

    static BattleFriendInputPasswordWindow BuildPassword(WaitingRoom room, SceneObject page)
    {
        BattleFriendInputPasswordWindow window = null!;
        var typed = Kit.Text("typed", "", Digits, Place.Fill());
        var hint = Kit.Text("hint", "友だちに聞いた\n数字を入れます", OnTag with { Size = 38, Color = new SKColor(0x7A, 0x52, 0x30), LetterSpacing = 0 }, Place.Fill(left: -60, top: 150));
        var field = new TextField { Label = typed.Get<Label>()!, Hint = hint };
        // The field takes six characters at most, which have to fit the two lines of the tag.
        field.Edit.Limit = 6;
        var input = new SceneObject("password") { Place = Place.Box(85, 390, 360, 320), Components = { field }, Children = { typed, hint } };
        var make = Kit.IndigoButton("make", "", Place.Box(180, 1560, 720, 121), button => window.OnMakeRoom(button));
        make.Children.Add(Kit.Icon("icon", "ui/icon-friend-add", Place.Box(82, 14, 84, 84)));
        make.Children.Add(Kit.Text("word", "部屋をつくる", Large with { Size = 46, Color = Palette.White }, Place.Box(180, 16, 440, 80)));
        var enter = Kit.PrimaryButton("main_button_done", "", Place.Box(180, 1716, 720, 149), button => window.OnEnter(button));
        enter.Children.Add(Kit.Text("word", "部屋に入る", Large with { Size = 58, Color = Palette.White }, Place.Fill(40, 10, 40, 19)));
        // Serves as this page's cancelButton, in place of the wide button that the other pages get
        // from Cancel.
        var back = Kit.RoundButton("main_button_none", "ui/sign-back", Place.Box(36, 1734, 112, 119), button => window.OnCancel(button));
        page.Children.Add(Tag("合言葉は？", input));
        page.Children.Add(make);
        page.Children.Add(enter);
        page.Children.Add(back);
        return window = new() { Room = room, Content = page, cancelButton = back.Get<Button>()!, nextButton = enter.Get<Button>()!, inputPasswordText = field };
    }

    /// <summary>
    /// Changes the tea it is given and returns the same object. The names "left" and "right" must
    /// match those in RiseInTurn, which finds the wisps by them.
    /// </summary>
    static SceneObject Steaming(SceneObject tea)
    {
        tea.Components.Add(new Animator(Steam));
        tea.Children.Add(Kit.Icon("left", "ui/waiting-steam", Place.Box(20, -66, 44, 90)));
        tea.Children.Add(Kit.Icon("right", "ui/waiting-steam", Place.Box(46, -74, 44, 90) with { Scale = new(-1, 1) }));
        return tea;
    }

    static Clip RiseInTurn()
    {
        const float step = 1.5f, rise = 2.1f;
        // The left wisp rises from 0 to 2.1 and the right one from 1.5 to 3.6, where the clip ends
        // and the left begins again.
        var clip = new Clip(step + rise) { Loops = true };
        foreach (var (wisp, start) in (ReadOnlySpan<(string, float)>)[("left", 0), ("right", step)])
        {
            clip.Add(Track.Alpha(wisp, new(start, 0), new(start + rise / 2, 1), new(start + rise, 0)));
            // A wisp is invisible at both ends of its way, so its jump from 30 back to −14 is not
            // seen.
            clip.Add(Track.Y(wisp, new(start, -14), new(start + rise, 30)));
        }
        return clip;
    }

    static SceneObject Page(string name) => new(name) { ActiveSelf = false, Place = Place.Fill() };

    static SceneObject Cancel(Action<SceneObject> pressed) => Kit.SecondaryButton("main_button_cancel", "キャンセル", Place.Box(330, 1736, 420, 129), pressed);

    /// <summary>The wooden tag on its cord; what is on it has its places from the cord's upper end.</summary>
    static SceneObject Tag(string word, SceneObject written) => new("tag_holder")
    {
        Place = Place.Box(818, 96, 0, 0),
        Children =
        {
            new SceneObject("tag")
            {
                // The holder keeps the place and this object only the movement, so the clip's
                // values count from the cord's end. Raised by 760, the wood's lower edge is at 96
                // + 710 − 760 = 46, hidden behind the curtain, which is 150 high and drawn later.
                Place = Place.Centre(0, 0),
                Components = { new Animator(Swing) },
                Children = { Kit.Piece("wood", "ui/tag-password", Place.Box(-235, 0, 470, 710), Kit.Text("word", word, OnTag, Place.Box(35, 290, 400, 70)), written) },
            },
        },
    };

    /// <param name="pull">Where one takes hold of it.</param>
    /// <param name="behind">What passes between the paper and the frame.</param>
    static SceneObject Door(string name, float left, float pull, params IEnumerable<SceneObject> behind) => new(name)
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("door")
            {
                // Paper, frame and handle hang on one object, so they move together; the order
                // puts what is behind over the paper and under the frame.
                Place = Place.Box(left, DoorTop, WaitingRoom.DoorWidth, DoorHeight),
                Children =
                {
                    Kit.Icon("paper", "ui/shoji-paper", Place.Fill()), behind, Kit.Icon("frame", "ui/shoji-frame", Place.Fill()),
                    Kit.Icon("pull", "ui/shoji-pull", Place.Box(pull, 560, 76, 76)),
                },
            },
        },
    };
}
