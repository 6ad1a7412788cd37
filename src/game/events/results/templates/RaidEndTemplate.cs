/*
 * Builds the closing screen of a raid match for two festivals, which differ in their rows and in
 * the RaidGameEnd they create. Build makes the scenery, the window and the pipe first, then
 * collects them in a Pieces object and hands that to newEnd, so the component starts with its
 * references in place. The component sits on the root, above the view, where the return button
 * finds it among its parents. Line and Sum also serve the points table in BonusTemplates.
 */
using SkiaSharp;

namespace Zuvanta.Events;

/// <summary>
/// The end of a match for a great one: she weeps over the roofs, below her runs the pipe with what she still has to weep, and on a paper stands
/// how the match has calmed her. Places count from the screen's upper left corner.
/// </summary>
public static class RaidEndTemplate
{
    /// <summary>
    /// Heights inside the window: the list has 440 from 34 to 474, and the sum follows at 478.
    /// </summary>
    const float RowHeight = 70, RowSpacing = 2, RoomForRows = 440;

    static readonly TextStyle Total = Lettering.Sum with { Size = 92, Align = TextAlign.Right };
    static readonly TextStyle Value = Lettering.List with { Size = 46, Color = Palette.Crimson, Align = TextAlign.Right };
    static readonly TextStyle Call = new() { Font = FontRole.Brush, Size = 170, Color = Palette.White, Edge = new(Palette.Indigo, 11) };

    /// <summary>
    /// The order of these rows is also the order in which the end component receives its value
    /// objects, so moving a row here moves its index there.
    /// </summary>
    public static SceneObject Build007() => Build(static pieces => new Event007GameEnd(pieces),
        ("ui/icon-points", "かせいだ文"), ("ui/icon-battle", "勝ち"), ("ui/icon-flame", "こいこい"), ("ui/icon-cushions-3", "相手の強さ"), ("ui/icon-drum", "応援団"), ("ui/icon-koikoi", "こいこいの数"));

    public static SceneObject Build012() => Build(static pieces => new Event012GameEnd(pieces),
        ("ui/icon-points", "かせいだ文"), ("ui/icon-battle", "勝ち"), ("ui/icon-flame", "こいこい"), ("ui/icon-cushions-3", "相手の強さ"),
        ("ui/icon-outfit", "衣装"), ("ui/icon-drum", "応援団"), ("ui/icon-cushions-4", "強い相手"), ("ui/icon-koikoi", "こいこいの数"));

    static SceneObject Build(Func<RaidGameEnd.Pieces, RaidGameEnd> newEnd, params (string Icon, string Caption)[] rows)
    {
        // Rows shrink when there are many. Six would get 71.3 and are capped at 70; eight get 55 -
        // 2 = 53, and with seven gaps of 2 they take 438 of the 440.
        float height = Math.Min(RowHeight, RoomForRows / rows.Length - RowSpacing);
        // Made into an array at once, since the lines are used twice: as children of the window
        // and as the source of the value components. A lazy query would build a second set that is
        // not on the screen.
        SceneObject[] lines = [.. rows.Select(line => Line(line.Icon, line.Caption, height))];
        var sum = Sum("しずめる力", 478);
        // Ends at 1726, which leaves 26 above the return button at 1752.
        var window = Kit.Piece("mainWindow", "ui/window-plain", Place.Box(40, 1106, 1000, 620),
            new SceneObject("lines")
            {
                Place = Place.Box(48, 34, 904, RoomForRows),
                Components = { new Column { Spacing = RowSpacing, Alignment = new(0.5f, 1) } },
                Children = { lines },
            },
            sum);
        window.Add(new Group());
        var girl = new SceneObject("girl")
        {
            Place = GirlPlace.At(0.86f, 540, 1440),
            Components = { new Group() },
            Children = { new SceneObject("figure") { Place = Place.Fill(), Components = { new FigureView("dragon-storm") { InitialAnimation = "Idle/Sad" } } } },
        };
        // The rain comes first because the pipe's component needs its particles.
        SceneObject rain = RainPieces.Rain(alpha: 120), bar = Pipe(rain.Get<Particles>()!), countText = Kit.Text("countText", "", Call with { Size = 190 }, Place.Fill());
        SceneObject count = Hidden("count", Place.Box(640, 560, 400, 240), countText),
            logo = Hidden("logo", Place.Box(40, 150, 1000, 260), Kit.Text("text", "しずまった", Call, Place.Fill()));
        // Covers the whole screen, so it must not take taps.
        SceneObject dark = new("dark") { Place = Place.Fill(), Components = { new Fill(Palette.Night.WithAlpha(130)) { TakesTaps = false } } };
        SceneObject light = Glitter("light", "fx/firefly", 20), calm = Glitter("calm", "fx/petal", 26);
        calm.Children.Add(new SceneObject("rays") { Place = Place.Box(-160, -100, 1400, 1400), Components = { Lights.Rays(new SKColor(0xFF, 0xE6, 0xA8, 130)) } });
        // The handler looks up the tree when pressed and reaches the RaidGameEnd on the root, two
        // levels above this button.
        var back = Kit.PrimaryButton("RaidEvent_GameEnd_Return", "もどる", Place.Box(300, 1752, 480, Kit.ButtonHeight),
            static button => button.GetInParents<RaidGameEnd>()!.OnButtonClick(button));
        back.Add(new Group());
        var view = new SceneObject("view")
        {
            Place = Place.Fill(),
            Components = { new Group() },
            Children =
            {
                Kit.Piece("storm", "Event/storm", Place.Fill()), calm, girl, rain, Kit.Piece("roofs", "Event/roofs", Place.Box(0, 640, 1080, 420)), dark,
                Kit.Piece("rest", "ui/answer-rest", Place.Box(0, 930, 1080, 990)), bar, window, light, logo, count, back,
            },
        };
        // The sum is appended last, so the array holds one more than there are rows: seven entries
        // for 007, nine for 012, with the total at the final index.
        var end = newEnd(new(view, window, girl, [.. lines.Append(sum).Select(static line => line.Get<RaidEventGameAttackValueObj>()!)],
            bar.Get<RaidEventGameDamageBar>()!, count, countText.Get<Label>()!, dark, light, calm, logo, back));
        return new("RaidGameEnd")
        {
            Place = Place.Fill(),
            Components = { new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU }, end },
            Children = { view },
        };
    }

    /// <summary>
    /// The icon and the rule at the bottom follow the height: at 53 the icon is 45 square and the
    /// rule lies at 51. Callers that give no height get 70.
    /// </summary>
    internal static SceneObject Line(string icon, string caption, float height = RowHeight)
    {
        SceneObject value = Kit.Text("value", "", Value, Place.Box(560, 0, 310, height)),
            text = Kit.Text("caption", caption, Lettering.Name with { Align = TextAlign.Left }, Place.Box(110, 0, 440, height));
        return new("line")
        {
            Place = Place.Centre(904, height),
            Components = { new RaidEventGameAttackValueObj { valueText = value.Get<Label>()!, captionText = text.Get<Label>()! } },
            Children =
            {
                Kit.Icon("icon", icon, Place.Box(26, 4, height - 8, height - 8), keepsAspect: true),
                text,
                value,
                new SceneObject("rule")
                {
                    Place = Place.Box(20, height - 2, 864, 2),
                    Components = { new Fill(Palette.PaleGold.WithAlpha(150)) { TakesTaps = false } },
                },
            },
        };
    }

    /// <summary>
    /// Carries the same component as a line, which lets Build put both into one array.
    /// </summary>
    internal static SceneObject Sum(string caption, float top)
    {
        SceneObject value = Kit.Text("value", "", Total, Place.Box(440, 0, 430, 110)),
            text = Kit.Text("caption", caption, Lettering.List with { Size = 46, Align = TextAlign.Left }, Place.Box(40, 10, 400, 100));
        return new("sum")
        {
            Place = Place.Box(48, top, 904, 110),
            Components = { new RaidEventGameAttackValueObj { valueText = value.Get<Label>()!, captionText = text.Get<Label>()! } },
            Children = { text, value },
        };
    }

    /// <summary>
    /// Joins the pipe and the rain in one RaidEventGameDamageBar, so that a single component holds
    /// both.
    /// </summary>
    static SceneObject Pipe(Particles rain)
    {
        var pipe = RainPieces.Pipe("damageBar", 1000);
        pipe.Add(new RaidEventGameDamageBar { Pipe = pipe.Get<RainPipe>()!, Rain = rain });
        return pipe;
    }

    static SceneObject Glitter(string name, string picture, float rate) => new(name)
    {
        Place = Place.Fill(),
        Children =
        {
            new SceneObject("glitter")
            {
                Place = Place.Top(40, -60),
                Components =
                {
                    new Particles(picture)
                    {
                        Rate = rate, Life = (2.5f, 4), Speed = (240, 420), Direction = (255, 285), Size = (0.7f, 1.3f), Sway = 60,
                    },
                },
            },
        },
    };

    /// <summary>
    /// Leaves ActiveSelf alone; what it adds around the text is a Group.
    /// </summary>
    static SceneObject Hidden(string name, Place place, SceneObject text) => new(name) { Place = place, Components = { new Group() }, Children = { text } };
}
