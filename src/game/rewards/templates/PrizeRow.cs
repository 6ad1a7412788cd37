namespace Zuvanta.Rewards;

/// <summary>
/// What the rows of goals and presents have in common: the picture of what they bring, the seal that takes it, how they leave, and what is
/// there instead of them.
/// </summary>
static class PrizeRow
{
    const string Leaving = "leave";

    const float LeaveSeconds = 1 / 3f, LeaveStep = 0.05f;

    static readonly TextStyle Word = Lettering.List with { Size = 42, Color = Palette.PaleGold };

    /// <summary>The blue seal that takes something.</summary>
    public static SceneObject TakeButton(string name, Place place) => new(name)
    {
        Place = place,
        Components = { new Picture("ui/seal-take"), new Button(), new ButtonLook("ui/seal-take") { HasDisabled = false } },
        Children = { Kit.Text("text", "受取", Word, Place.Fill(8, 0, 8, 8)) },
    };

    /// <summary>The red seal of what has been taken.</summary>
    public static SceneObject Taken(string name, Place place) =>
        Kit.Piece(name, "ui/table-seal", place with { Rotation = 12 }, Kit.Text("text", "済", Lettering.List with { Color = Palette.White }, Place.Fill(6, 3, 6, 6)));

    /// <summary>Stands in place of rows when there are none: time for a cup of tea.</summary>
    public static SceneObject Nothing(string text = "")
    {
        var nothing = Kit.Text("text_onpresent", text, Lettering.SmallMessage with { Color = Palette.Washi }, Place.Box(90, 1050, 900, 120));
        nothing.Children.Add(Kit.Icon("tea", "items/20010001", Place.Centre(190, 190, 0, 150), keepsAspect: true));
        return nothing;
    }

    /// <summary>Puts the picture of an item into its place; a tap tells more of it.</summary>
    public static void ShowItem(ControllerBase screen, SceneObject place, ItemDataJSONFormat item)
    {
        // The rows are used again for others: a picture that stays isn't loaded anew, and one that comes too late is left out.
        string name = $"{item.item_id} {item.quantity}";
        if (place.Children is [{ } shown] && shown.Name == name && shown.Get<Group>()!.Alpha == 1) return;
        place.DestroyChildren();
        var holder = Stage.Place(new(name)
        {
            Place = Place.Fill(),
            Components = { new Fill(SkiaSharp.SKColors.Transparent), new Group { Alpha = 0 }, new Button { Bound = _ => Explain(screen, item) } },
        }, place);
        screen.Run(ShopController.loadGatyaIconAsync(screen, holder, item, icon =>
        {
            if (icon == null || !holder.Exists()) return;
            if (ShopController.CategoryGroup.Category.Item.isOnlyOneType(item.item_type)) icon.Find("numTMP")!.ActiveSelf = false;
            holder.Get<Group>()!.FadeTo("fade", 0, 1, ControllerBase.FADE_SECONDS);
        }));
    }

    /// <summary>Fades a row in when it is seen for the first time; later it is simply there.</summary>
    public static void Appear(SceneObject row, bool isFirst)
    {
        // It may have left with another entry.
        Tween.Stop(row, Leaving);
        row.Rect.Position = row.Rect.Position with { X = 0 };
        row.Get<Group>()!.FadeTo("fade", isFirst ? 0 : 1, 1, isFirst ? ControllerBase.FADE_SECONDS : 0);
    }

    /// <summary>Slides rows out to the right, one after the other.</summary>
    public static Steps Leave(SceneObject[] rows)
    {
        foreach (var (turn, row) in rows.Index())
        {
            var group = row.Get<Group>()!;
            Tween.Value(row, Leaving, 0, 1, LeaveSeconds, share =>
            {
                row.Rect.Position = row.Rect.Position with { X = share * row.Rect.Width };
                group.Alpha = 1 - share;
            }, Ease.InCubic, delay: turn * LeaveStep);
        }
        yield return Wait.Seconds(rows.Length * LeaveStep + LeaveSeconds);
    }

    static void Explain(ControllerBase screen, ItemDataJSONFormat item) => screen.WhenOpen(SEType.s_select01, () => ShopController.Explain(item));
}
