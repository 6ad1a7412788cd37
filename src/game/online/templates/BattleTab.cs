/*
 * Builds the object tree of the battle tab, which OnlineTemplates registers as "Panels/battle".
 * Build makes the pieces first and the BattleCanvas component after them, because that component
 * is handed their labels, pictures and controllers; then it hangs everything in groups that come
 * in from different sides. A child listed later is drawn over the earlier ones. Apart from the
 * dojo banner and the rounds token, the buttons hold no reference to the tab but look for it among
 * their parents when pressed, so they must stay beneath the object that bears BattleCanvas.
 */
using SkiaSharp;

namespace Zuvanta.Online;

/// <summary>
/// The battle tab: the girl holds her cards, below her stand her rank and the stair of all ranks, and the largest button lies where
/// the thumb is. Places count from the screen's upper left corner.
/// </summary>
static class BattleTab
{
    /// <summary>
    /// Cards must be at least 2, since CardFan divides by one less than their number; with 8, each
    /// card of the open fan is turned 40 / 7, about 5.7 degrees, further than the one before.
    /// </summary>
    const int Cards = 8, MostStars = 2;

    static readonly TextStyle Rank = new() { Font = FontRole.SerifBold, Size = 48, Color = Palette.Washi, Align = TextAlign.Left };
    static readonly TextStyle Main = new() { Font = FontRole.SerifBold, Size = 84, Color = Palette.White, LetterSpacing = 0.08f };
    static readonly TextStyle Heading = Lettering.Caption with { Color = Palette.PaleGold, Align = TextAlign.Left };
    static readonly TextStyle Dark = Lettering.Caption with { Color = Palette.Ink };
    /// <summary>
    /// Has to stand above OnCloth, which copies it: static fields get their values in the order
    /// they are written, and an earlier copy would start from an unset style.
    /// </summary>
    static readonly TextStyle OnPicture = Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture, MinSize = 18, LineStep = 1.3f };

    /// <summary>A date has to keep to the cloth of its banner.</summary>
    static readonly TextStyle OnCloth = OnPicture with { Size = 26 };

    /// <summary>
    /// The ! after each Get and Find only quiets the compiler. Whoever renames a "text" child or
    /// takes a component off one of the pieces must change the lookup here too.
    /// </summary>
    public static SceneObject Build()
    {
        var girl = new SceneObject("girl") { Place = GirlPlace.At(0.73f, 540, 1254) };
        // The stair is 12 × 86 = 1032 wide, so from 24 it ends at 1056 and leaves the same margin
        // on a screen of 1080.
        SceneObject bar = ScoreBar.Build(24, 926, 1042), stair = RankStair.Build(24, 1222);
        var rank = Kit.Text("rank", "", Rank, Place.Box(214, 962, 180, 64));
        SceneObject[] stars = [.. Enumerable.Range(0, MostStars).Select(static i => Kit.Icon("star", "ui/icon-star", Place.Box(390 + 40 * i, 972, 42, 42)))];
        SceneObject sign = Kit.Seal("sign", "", Place.Box(600, 966, 52, 54)), name = Kit.Text("name", "", Rank with { Size = 42 }, Place.Box(664, 962, 150, 64));
        var outfit = Kit.Text("outfit", "", Heading, Place.Box(666, 930, 300, 36));
        var level = Kit.Text("level", "", Rank with { Size = 44, Color = Palette.PaleGold }, Place.Box(876, 962, 90, 64));
        var support = Kit.Icon("support", null, Place.Box(968, 950, 86, 86));
        SceneObject coins = Slip("coins", "ui/icon-coin", 434), presents = Slip("presents", "ui/icon-heart", 648);
        var hand = Hand();
        SceneObject compe = DojoFlag(), contest = FestivalFlag();
        var tab = new BattleCanvas
        {
            competitionFlag = compe.Get<BattleButtonCompetitionController>()!,
            eventBattleButton = contest.Get<EventBattleButtonObj>()!,
            mainCharacterIconParent = girl,
            Hand = hand.Get<CardFan>()!,
            pointViewScoreBar = bar.Get<PointViewScoreBar>()!,
            rankArea = stair.Get<BattleRankAreaController>()!,
            rankDisplay = rank.Get<Label>()!,
            rankStars = stars,
            selectedCharTamsuText = sign.Find<Label>("text")!,
            selectedCharNameText = name.Get<Label>()!,
            selectedCharVariation = outfit.Get<Label>()!,
            selectedCharLevelValText = level.Get<Label>()!,
            selectedCharSupport = support.Get<Picture>()!,
            battleBonusCountDisplay = coins.Find<Label>("text")!,
            tamsuBonusCountDisplay = presents.Find<Label>("text")!,
        };
        return new("BattleCanvas")
        {
            Place = Place.Fill(),
            Components = { tab },
            Children =
            {
                Kit.Part("stage", PanelMoves.Appear(), Kit.Piece("ground", "Game/Stage0009/stage", Place.Fill())),
                Kit.Part("girl", PanelMoves.Appear(3), girl, hand),
                // Before what she holds in her hands, or that would cover their dates.
                Kit.Part("left", PanelMoves.FromLeft(2), compe),
                Kit.Part("right", PanelMoves.FromRight(2), contest),
                Kit.Part("below", PanelMoves.FromBelow(1),
                    Kit.Piece("rest", "ui/answer-rest", Place.Box(0, 878, 1080, 1042)),
                    bar, rank, Joined(stars), sign, name, outfit, Kit.Icon("heart", "ui/icon-heart", Place.Box(820, 970, 50, 50)), level, support, stair,
                    Kit.Text("practice", "練習戦", Heading, Place.Box(24, 1276, 300, 36)),
                    new SceneObject("line") { Place = Place.Box(150, 1292, 476, 2), Components = { new Fill(Palette.Gold.WithAlpha(100)) { TakesTaps = false } } },
                    Practice(0, "やさしい"), Practice(1, "ふつう"), Practice(2, "つよい"),
                    Friends(), Rated(), coins, presents, Rounds()),
                Kit.Part("rankings", PanelMoves.FromLeft(2),
                    Round("main_button_ranking", 36, "ui/icon-ranking", "番付", static button => Pressed(button, static tab => tab.OnRankings()))),
                Kit.Part("cards", PanelMoves.FromRight(2), Round("main_button_setCard", 916, "ui/icon-battle", "札絵", static button => Pressed(button, tab => tab.OnCards(button)))),
            },
        };
    }

    /// <summary>
    /// Looks for the tab at the moment of the tap, because the buttons are made before they have a
    /// parent.
    /// </summary>
    static void Pressed(SceneObject button, Action<BattleCanvas> act) => act(button.GetInParents<BattleCanvas>()!);

    static SceneObject Joined(SceneObject[] things) => new("stars") { Place = Place.Fill(), Children = { things } };

    /// <summary>
    /// The cards lie on one point until CardFan.Spread places them, which happens once Open is
    /// called. Fully open, card 0 turns 40 × (0 − 0.5) = −20 degrees and lies about −144 across and
    /// 420 × (cos − 1), about −25, in height, so the outer cards hang lower than the middle.
    /// </summary>
    static SceneObject Hand()
    {
        // They have no picture until Open gives them the card's back. The fan and the children
        // below must get these same cards, or it would move things that are not shown.
        SceneObject[] cards = [.. Enumerable.Range(0, Cards).Select(static _ => Kit.Icon("card", null, Place.Centre(132, 216)))];
        return new("hand")
        {
            Place = Place.Box(540, 872, 0, 0),
            Components = { new CardFan { Cards = [.. cards.Select(static card => card.Get<Picture>()!)] } },
            Children = { cards },
        };
    }

    /// <summary>The banner of the practice hall.</summary>
    static SceneObject DojoFlag()
    {
        // The second of the loop at which this banner begins to sway. It moves from 1 to 4.6, the
        // festival's from 6 to 9.6, so the two do not swing together.
        const float breeze = 1;
        SceneObject written = Kit.Icon("word", "ui/word-dojo", Place.Box(10, 40, 160, 370).WithPivot(0.5f, 1), keepsAspect: true),
            locked = Kit.Icon("lock", "ui/sign-lock", Place.Box(60, 354, 60, 60)), text = Kit.Text("text", "", OnCloth, Place.Box(36, 420, 130, 80));
        BattleButtonCompetitionController flag = new() { Word = written, Lock = locked, Text = text.Get<Label>()! };
        return new("flag_compe")
        {
            Place = Place.Box(21, 150, 180, 520).WithPivot(0.5f, 1),
            Components = { new Picture("ui/flag-closed"), new Button { Bound = flag.OnClick }, new Animator(new() { ["sway"] = Sway(breeze) }), flag },
            Children = { written, locked, text },
        };
    }

    /// <summary>The banner of the festival that is on; what is written on it comes from the server.</summary>
    static SceneObject FestivalFlag()
    {
        // The sway lasts 3.6 seconds from here, so in a clip of 10 this may be 6.4 at most.
        const float breeze = 6;
        // The picture has no address because EventBattleButtonObj loads it from the festival's
        // imgUrl and hides it while there is none.
        SceneObject written = Kit.Icon("word", null, Place.Box(10, 38, 160, 370).WithPivot(0.5f, 1), keepsAspect: true),
            locked = Kit.Icon("lock", "ui/sign-lock", Place.Box(60, 354, 60, 60)),
            date = Kit.Text("date", "", OnCloth, Place.Box(36, 420, 130, 80)), condition = Kit.Text("condition", "", OnCloth, Place.Box(36, 420, 130, 80));
        var flag = new EventBattleButtonObj
        {
            buttonImages = [written.Get<Picture>()!],
            Lock = locked,
            dateTexts = [date.Get<Label>()!],
            eligibilityTexts = [condition.Get<Label>()!],
        };
        // Picture, Button and flag must sit on this one object: EventBattleButtonObj reaches the
        // other two with Get, to change the cloth and to keep the button dead while no festival is
        // on or its picture is still loading.
        return new("flag_event")
        {
            Place = Place.Box(879, 150, 180, 520).WithPivot(0.5f, 1),
            Components =
            {
                new Picture("ui/flag-closed"),
                new Button { Bound = static button => Pressed(button, static tab => tab.OnEventBattleButtonClick()) },
                new Animator(new() { ["sway"] = Sway(breeze) }),
                flag,
            },
            Children = { written, locked, date, condition },
        };
    }

    static Clip Sway(float start)
    {
        var clip = new Clip(10) { Loops = true };
        // For start 1 the turn is 0 at 1, 1.5 at 1.7, −1.2 at 2.8, 0.6 at 3.8 and 0 at 4.6. It
        // begins and ends at 0, so the loop shows no jump.
        clip.Add(Track.Rotation("", new(start, 0), new(start + 0.7f, 1.5f, Ease.InOutSine), new(start + 1.8f, -1.2f, Ease.InOutSine),
            new(start + 2.8f, 0.6f, Ease.InOutSine), new(start + 3.6f, 0, Ease.InOutSine)));
        return clip;
    }

    /// <summary>A way to something beside the matches.</summary>
    static SceneObject Round(string name, float left, string icon, string word, Action<SceneObject> pressed) => new(name)
    {
        Place = Place.Box(left, 700, 128, 170),
        Children = { Kit.RoundButton("button", icon, Place.Box(8, 10, 112, 119), pressed), Kit.Text("text", word, OnPicture, Place.Box(0, 126, 128, 40)) },
    };

    /// <summary>
    /// The strength, 0 to 2, goes unchanged to CheckPracticeButton, while the icons count from 1:
    /// strength 0 shows icon-cushions-1. The tiles begin at 24, 230 and 436, and the last ends at
    /// 626, as does the line above them.
    /// </summary>
    static SceneObject Practice(int strength, string word) => new("practice" + strength)
    {
        Place = Place.Box(24 + 206 * strength, 1318, 190, 159),
        Components =
        {
            new Picture("ui/gift-tile"),
            new Button { Bound = button => Pressed(button, tab => tab.CheckPracticeButton(strength)) },
            new ButtonLook("ui/gift-tile"),
        },
        Children = { Kit.Icon("icon", $"ui/icon-cushions-{strength + 1}", Place.Box(42, 2, 106, 106)), Kit.Text("text", word, Dark, Place.Box(8, 112, 174, 40)) },
    };

    static SceneObject Friends()
    {
        var button = Kit.IndigoButton("friendBattleButton", "", Place.Box(652, 1318, 404, 159), static button => Pressed(button, static tab => tab.CheckFriendBattleButton()));
        button.Children.Add(Kit.Icon("icon", "ui/icon-friend", Place.Box(20, 18, 112, 112)));
        button.Children.Add(Kit.Text("word", "友だち対戦", Main with { Size = 44 }, Place.Box(136, 34, 252, 80)));
        return button;
    }

    static SceneObject Rated()
    {
        // Reaches from 24 to 880; the rounds token beside it goes from 900 to 1056, the right edge
        // that the stair and the friend button keep too.
        var button = Kit.PrimaryButton("tamsuBattleButton", "", Place.Box(24, 1542, 856, 165), static button => Pressed(button, static tab => tab.CheckTamsuBattleButton()));
        button.Children.Add(Kit.Icon("icon", "ui/icon-battle", Place.Box(52, 10, 136, 136)));
        button.Children.Add(Kit.Text("word", "ランク戦", Main, Place.Box(210, 18, 580, 120)));
        return button;
    }

    /// <summary>How many matches still bring more.</summary>
    static SceneObject Slip(string name, string icon, float left) => Kit.Piece(name, "ui/slip-bonus", Place.Box(left, 1512, 200, 61),
        Kit.Icon("icon", icon, Place.Box(14, 6, 44, 44)), Kit.Text("text", "", Dark, Place.Box(58, 6, 132, 44)));

    /// <summary>The token that turns from three rounds to six and back.</summary>
    static SceneObject Rounds()
    {
        var number = Kit.Text("number", "", Main with { Size = 98, Color = Palette.Ink, LetterSpacing = 0 }, Place.Box(8, 4, 140, 110));
        // Made before its object, because the button calls this very component and not the tab.
        var token = new BattleButtonSelectMatch { Number = number.Get<Label>()! };
        return new("rounds")
        {
            Place = Place.Box(900, 1542, 156, 165),
            Components = { new Picture("ui/token-rounds"), new Button { Bound = _ => token.OnButtonClick() }, token },
            Children =
            {
                number,
                Kit.Text("text", "回戦", Dark with { Size = 32 }, Place.Box(8, 104, 140, 40)),
                Kit.Icon("turn", "ui/sign-refresh", Place.Box(108, 14, 34, 34), color: new SKColor(0x8A, 0x55, 0x31)),
            },
        };
    }
}
