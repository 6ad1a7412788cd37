namespace Zuvanta.Shell;

/// <summary>Everything that the player owns; each thing tells what it is for.</summary>
public sealed class ItemListController() : SmallWindow("Menu/itemlist")
{
    const float LeastHeight = 760;

    protected override Button Build(SceneObject window)
    {
        var content = window.GetInChildren<ScrollView>()!.Content;
        var items = Client.userDataFromServer!.user_data.item.Where(static item => item.display && item.quantity > 0).ToArray();
        window.Find("noItemText")!.ActiveSelf = items.Length == 0;
        // As high as the things need it.
        window.Rect.Height = Math.Clamp(ThingWindows.HeightFor(items.Length), LeastHeight, window.Rect.Height);
        foreach (var item in items) Run(LoadClickableIcon(Stage.Place(ThingWindows.Tile(item.item_name), content), item));
        return window.Find<Button>("button_close")!;
    }

    /// <summary>What has no picture isn't shown.</summary>
    Steps LoadClickableIcon(SceneObject tile, OutGameAPIDataManager.JSONItem item)
    {
        Template? icon = null;
        yield return Wait.For(loadAssetAsync<Template>("GatyaIcon/GatyaIcon_" + (item.icon_id is { Length: > 0 } id ? id : item.item_id), loaded => icon = loaded));
        if (icon == null)
        {
            tile.Destroy();
            yield break;
        }
        var shown = icon.Place(tile.Find("item"));
        shown.Find<Label>("numTMP")!.Text = item.quantity.ToString("N0");
        Let(tile.Get<Button>()!, SEType.s_ok01, () => Run(TellAbout(item, icon, shown.Find("selected_frame")!)));
    }

    /// <summary>The thing is framed as long as the player reads about it.</summary>
    static Steps TellAbout(OutGameAPIDataManager.JSONItem item, Template icon, SceneObject frame)
    {
        frame.ActiveSelf = true;
        var window = SmallWindowItemInfo.start(item, icon);
        window.TellsQuantity = true;
        yield return window;
        frame.ActiveSelf = false;
    }
}
