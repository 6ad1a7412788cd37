namespace Zuvanta.Collection;

// The backs: the one of the present deck, and all that the player owns.
public sealed partial class FudaeSettingManager
{
    SceneObject BackList => fudae_panel_back.Find(ListPath)!;

    /// <summary>After the deck has another back, or a back has risen.</summary>
    public void ReLoadFudaeBackList()
    {
        var current = GetFudaeBackData(0);
        BindBackButtons();
        SetFudaeBackData(current.fuda_id);
        foreach (var (row, art) in RowsOf(BackList))
        {
            if (art == current.fuda_id) AlbumCard.ShowLevel(row, current.level);
            AlbumCard.Mark(row, art == current.fuda_id);
            AlbumCard.Shine(row, GetFudaeBackData(art).level);
        }
    }

    /// <summary>Brings the present back into the middle of the list.</summary>
    public void scrollToSelectedItem()
    {
        string name = GetFudaeBackData(0).fuda_id.ToString();
        if (BackList.Children.FirstOrDefault(row => row.Name == name) is { } row) Run(scrollToSelectedItemAsync(BackList.Parent!.Parent!.Get<ScrollView>()!, row));
    }

    void SetFudaeBackData(int id)
    {
        var art = GetFudaeBackData(id);
        if (art.fuda_id != 0) fudae_panel_back.Find<ArtView>("Object_SelectedFuda")!.Show(art, TableOf(art));
    }

    /// <summary>Without a back in the deck they do nothing.</summary>
    void BindBackButtons()
    {
        int id = GetFudaeBackData(0).fuda_id;
        LetTap(fudae_panel_back.Find("Object_SelectedFuda/FudaeSetting_Button_FudaLevel"), () => OnClickFudaeLevelWindowOpen(id));
        LetTap(fudae_panel_back.Find("Object_SelectedFuda/HudaeSetting_Button_HudaView"), () => OnClickFudaePreview(1, id));
    }

    /// <summary>Built once for each opening of the album.</summary>
    Steps LoadFudaeBackListAsync()
    {
        if (BackList.Children.Count > 0) yield break;
        int current = GetFudaeBackData(0).fuda_id;
        SetFudaeBackData(current);
        var backs = getFudaeDataResponse!.back_fuda;
        AlbumPanel.Spread(BackList.Get<Grid>()!, backs.Length);
        yield return Wait.For(ListArt(BackList, backs, current));
    }

    static Steps scrollToSelectedItemAsync(ScrollView list, SceneObject row) => Scrolling.Centre(list.Content, row);
}
