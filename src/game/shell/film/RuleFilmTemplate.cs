/*
 * Builds the object tree on which StreamingVideoWindow plays the film of the rules and hands over
 * its parts. Build makes the changing parts first, puts them into one screen, passes them to the
 * window component and returns the root that carries it. The screen, the yaku and the choice start
 * switched off and the names of the places transparent, because the window's Play and Tell show
 * each in its turn.
 */
namespace Zuvanta.Shell;

/// <summary>The screen of the film that explains the rules.</summary>
static class RuleFilmTemplate
{
    static readonly TextStyle Line = new() { Font = FontRole.SansBold, Size = 46, Color = Palette.Ink, LineStep = 1.5f };

    public static SceneObject Build(out StreamingVideoWindow film)
    {
        // Stays empty here. The window puts its cards in and destroys all children when it clears,
        // so nothing lasting may lie in it.
        var table = new SceneObject("cards") { Place = Place.Fill() };
        var line = new Label("", Line);
        var speaker = new Picture { TakesTaps = false };
        // On a canvas 1920 high, the middle of "won" is 624 + 170 = 794 from the top, thus 166
        // above the centre, where Take lays the cards.
        var places = new SceneObject("places")
        {
            Place = Place.Fill(),
            Components = { new Group { Alpha = 0 } },
            Children =
            {
                new SceneObject("won") { Place = Place.Box(34, 624, 1012, 340), Components = { new Fill(Palette.Night.WithAlpha(70)) { Radius = 18, TakesTaps = false } } },
                Named("場の札", 52, 538), Named("山札", 850, 538), Named("取った札", 52, 974), Named("あなたの手札", 58, 1082),
            },
        };
        var skip = Kit.SecondaryButton("film_button_skip", "とばす", Place.Box(350, 1760, 380, Kit.ButtonHeight));
        var yaku = new SceneObject("yaku")
        {
            Place = Place.Centre(1040, 624, 0, 560),
            ActiveSelf = false,
            Components = { PanelMoves.Appear() },
            Children = { Kit.Icon("logo", "SkillEffect/logo_yaku_hanami", Place.Fill()) },
        };
        // Stress compares the names of these two children with its answer, so they must stay the
        // same there and here.
        var choice = new SceneObject("choice")
        {
            Place = Place.Fill(),
            ActiveSelf = false,
            Components = { PanelMoves.Appear() },
            Children =
            {
                new SceneObject("shobu") { Place = Place.Centre(400, 382, 215, -90), Components = { new Picture("ui/answer-shobu") { TakesTaps = false }, new Group() } },
                new SceneObject("koikoi") { Place = Place.Centre(400, 382, -215, -90), Components = { new Picture("ui/answer-koikoi") { TakesTaps = false }, new Group() } },
            },
        };
        // Later children lie above earlier ones: the cards cover the mat and the names, and the
        // yaku and the choice cover the cards. Play fades the whole by its group.
        var screen = new SceneObject("RuleFilm")
        {
            Place = Place.Fill(),
            ActiveSelf = false,
            Components = { new Picture("Game/Stage0009/blurred"), new Group() },
            Children =
            {
                new SceneObject("night") { Place = Place.Fill(), Components = { new Fill(Palette.Night.WithAlpha(80)) } },
                Kit.Piece("mat", "ui/table-mat", Place.Box(0, 172, 1080, 1380)),
                places,
                Kit.Piece("curtain", "ui/result-header", Place.Top(150), Kit.Text("title", "こいこいの遊びかた", Lettering.Title with { Size = 35 }, Place.Box(362, 24, 356, 70))),
                table, yaku, choice,
                Kit.Piece("balloon", "ui/window-plain", Place.Box(60, 1530, 960, 200),
                    new SceneObject("speaker") { Place = Place.Box(-28, -16, 210, 210), Components = { speaker } },
                    new SceneObject("line") { Place = Place.Fill(190, 16, 30, 22), Components = { line } }),
                Kit.Text("tap", "タップで次へ", Lettering.Caption with { Color = Palette.Washi, Align = TextAlign.Right }, Place.Box(740, 1744, 230, 44)),
                Kit.Icon("sign", "ui/sign-right", Place.Box(980, 1753, 26, 26), color: Palette.Washi),
                skip,
            },
        };
        film = new()
        {
            screen = screen, table = table, line = line, speaker = speaker, skipButton = skip.Get<Button>()!,
            skipCaption = skip.Find<Label>("text")!, yaku = yaku, choice = choice, places = places,
        };
        // The component sits on the root, so that Play can switch the screen off without its own
        // object.
        return new("film") { Place = Place.Fill(), Components = { film }, Children = { screen } };
    }

    static SceneObject Named(string place, float left, float top) =>
        Kit.Text("name", place, Lettering.Caption with { Color = Palette.PaleGold, Align = TextAlign.Left }, Place.Box(left, top, 300, 44));
}
