/*
 * Builds the rows of both rankings and fills them with whoever holds a place. The two public
 * builders share the private Build, and Fill and FillGirl share FillPlace, which sets what every
 * row has: medal, number, field and girl. A row is built without data and can be filled more than
 * once, so filling has to set anew whatever depends on the place. Filling finds the parts by name,
 * so the names used in building and in filling must agree.
 */
using SkiaSharp;

namespace Zuvanta.Rewards;

/// <summary>A place of a ranking. Whoever stands there looks out over its edge.</summary>
static class RankingRow
{
    /// <summary>From one row to the next.</summary>
    public const float Step = 166;

    /// <summary>
    /// With a Step of 166, a gap of 30 stays between rows. The girl's mask begins at 4 - 60 = -56,
    /// so her ears may reach 26 into the row above.
    /// </summary>
    const float Width = 984, Height = 136;

    /// <summary>How far ears look out of a row.</summary>
    const float Above = 60;

    /// <summary>The first places have medals that bear their number.</summary>
    const int Medals = 10;

    /// <summary>Half a girl is 1000 wide.</summary>
    const float GirlScale = 0.19f;

    /// <summary>
    /// Below a title, which ends at 56, the name begins at 50; alone it moves up by 18, so that its
    /// middle is at 65 in a row 136 high.
    /// </summary>
    static readonly Place NameBelowTitle = Place.Box(370, 50, 276, 66), NameAlone = Place.Box(370, 32, 276, 66);

    static readonly SKColor Brown = new(0x8A, 0x55, 0x31);

    static readonly TextStyle Title = Lettering.Name with { Size = 28, Color = Brown, Align = TextAlign.Left },
        Name = Lettering.List with { Size = 46, Align = TextAlign.Left, Tags = false },
        Score = Lettering.Sum with { Size = 60, MinSize = 36, Align = TextAlign.Right };

    /// <summary>A player with what she has reached; a press shows her profile.</summary>
    public static SceneObject Build()
    {
        var row = Build("ranking_item",
            new SceneObject("nameArea")
            {
                Place = Place.Fill(),
                Children = { Kit.Text("shogoTMP", "", Title with { MinSize = 22 }, Place.Box(370, 16, 266, 40)), Kit.Text("playernameTMP", "", Name, NameBelowTitle) },
            },
            Kit.Text("scoreTMP", "", Score, Place.Box(650, 26, 138, 76)),
            Kit.Icon("coins_label", null, Place.Box(796, 38, 124, 56)),
            Kit.Icon("icon", null, Place.Box(304, 76, 58, 58)),
            Kit.Icon("arrow", "ui/sign-right", Place.Box(928, 50, 32, 32), color: Brown));
        // Only the players' rows get a button. Fill relies on it, and FillGirl must not look for
        // one.
        row.Add(new Button());
        return row;
    }

    /// <summary>A girl with the player who has taken her there.</summary>
    public static SceneObject BuildGirl() => Build("ranking_sorrin_item",
        Kit.Text("charaNameTMP", "", Name with { Size = 54 }, Place.Box(370, 30, 200, 72)),
        Kit.Text("playerNameTMP", "", Title with { Size = 32, Tags = false }, Place.Box(570, 42, 220, 52)),
        Kit.Text("playerRankTMP", "", Score, Place.Box(770, 26, 100, 76)),
        Kit.Text("unit", "段", Score with { Size = 34 }, Place.Box(872, 46, 48, 50)));

    /// <summary>
    /// The place counts from 1 here: 3 gives the ending 03, 10 gives 10, and from 11 on all share
    /// 11over, over which FillPlace shows the number as text.
    /// </summary>
    public static string IconOf(int place) => $"Ranking/ranking_rank_icon[ranking_rank_icon_{(place <= Medals ? $"{place:D2}" : "11over")}]";

    public static string LabelOf(int icon) => $"Main/main_coins_label[main_coins_label_{RankingController.getMainCoinsLabelType(icon)}]";

    /// <summary>
    /// Assigning Bound replaces the former action, so a row that is filled again opens the player
    /// it shows now.
    /// </summary>
    public static void Fill(ControllerBase screen, SceneObject row, RankingChildDataFormat player, int icon, bool isOwn, Action open)
    {
        FillPlace(screen, row, player);
        row.Get<Picture>()!.Address = isOwn ? "ui/place-row-own" : "ui/place-row";
        row.Get<Button>()!.Bound = _ => open();
        row.Find<Label>("nameArea/shogoTMP")!.Text = player.title;
        var name = row.Find<Label>("nameArea/playernameTMP")!;
        name.Text = player.player_name;
        // Set in both cases, as the row may have held a player with a title before, or one
        // without.
        name.Rect.Place = player.title.Length > 0 ? NameBelowTitle : NameAlone;
        row.Find<Label>("scoreTMP")!.Text = (player.score ?? 0).ToString("N0");
        row.Find<Picture>("coins_label")!.Address = LabelOf(icon);
        ShowBadge(row.Find("icon")!, CharacterOf(player.variation_id), player.badge_info);
    }

    /// <summary>
    /// The score is shown before the fixed word 段, and a missing one as 0.
    /// </summary>
    public static void FillGirl(ControllerBase screen, SceneObject row, RankingChildDataFormat player)
    {
        FillPlace(screen, row, player);
        row.Find<Label>("charaNameTMP")!.Text = CharacterTable.Shared.FindVariation(player.variation_id)?.Character.Name ?? "";
        row.Find<Label>("playerNameTMP")!.Text = player.player_name;
        row.Find<Label>("playerRankTMP")!.Text = (player.score ?? 0).ToString("N0");
    }

    /// <summary>Sends the girl away who stands in a row that isn't used.</summary>
    public static void LetGo(SceneObject row) => row.Find("RectMask/charaAdjust")!.DestroyChildren();

    /// <summary>The sign of who supports a girl; nothing if the player doesn't.</summary>
    public static void ShowBadge(SceneObject place, string girl, Dictionary<string, int> badges)
    {
        // A girl who isn't in the dictionary gives 0, so she and a grade of 0 both hide the sign.
        // The old picture then stays, but out of sight.
        int grade = badges.GetValueOrDefault(girl);
        place.ActiveSelf = grade > 0;
        if (grade > 0) place.Get<Picture>()!.Address = Character.BadgeOf(girl, grade);
    }

    /// <summary>
    /// The parts that both kinds of row have; contents is what one kind adds. FillPlace and LetGo
    /// look for charaAdjust within RectMask, so it has to stay there.
    /// </summary>
    static SceneObject Build(string name, params IEnumerable<SceneObject> contents) => new(name)
    {
        Place = Place.Centre(Width, Height) with { Pivot = new(0.5f, 0) },
        Components = { new Picture("ui/place-row") },
        Children =
        {
            Kit.Icon("rankIcon", null, Place.Box(22, 14, 104, 112)),
            Kit.Text("rankTMP", "", Lettering.List with { Size = 46, MinSize = 30 }, Place.Box(24, 22, 100, 76)),
            Kit.Icon("field", null, Place.Box(158, 4, 196, 128)),
            new SceneObject("RectMask")
            {
                Place = Place.Box(158, 4 - Above, 196, 126 + Above),
                Components = { new Mask() },
                Children = { new SceneObject("charaAdjust") { Place = Place.Anchored(0.5f, 0, 0, 0, 0, 100) with { Scale = new(GirlScale) } } },
            },
            contents,
        },
    };

    static void FillPlace(ControllerBase screen, SceneObject row, RankingChildDataFormat player)
    {
        // Records count places from 0: a ranking_num of 9 becomes 10, the last with a medal of its
        // own, and 10 becomes 11, the first whose number is written out.
        int place = (player.ranking_num ?? 0) + 1;
        row.Find<Picture>("rankIcon")!.Address = IconOf(place);
        row.Find("rankTMP")!.ActiveSelf = place > Medals;
        row.Find<Label>("rankTMP")!.Text = place.ToString("N0");
        row.Find<Picture>("field")!.Address = "Ranking/field_" + CharacterOf(player.variation_id);
        // Twenty who breathe would keep the whole screen moving.
        screen.showTemplate(row.Find("RectMask/charaAdjust")!, $"Chara_{player.variation_id}/Character_upperBody_{player.variation_id}", static girl =>
        {
            // A girl without a figure, or whose figure has no player yet, is left as she is.
            if (girl.Get<FigureView>()?.Player is { } figure) figure.TimeScale = 0;
        });
    }

    /// <summary>
    /// The field and the badge go by the character, the figure by the variation itself. A variation
    /// that the table doesn't know gives an empty string and no exception.
    /// </summary>
    static string CharacterOf(string variation) => CharacterTable.Shared.FindVariation(variation)?.Character.Id ?? "";
}
