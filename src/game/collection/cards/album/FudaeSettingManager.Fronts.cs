using System.Globalization;

namespace Zuvanta.Collection;

// The faces: all cards of the deck, and for each of them the art from which the player chooses.
public sealed partial class FudaeSettingManager
{
    const string Item = "main_panel/Object_Item/";

    /// <summary>The twelve months of the page, each with a place for its four cards.</summary>
    IEnumerable<SceneObject> Object_FudaGroups => Enumerable.Range(1, 12)
        .Select(month => fudae_panel_front.Find($"{ListPath}/Object_MonthGroup_{month:D2}/Object_FudaGroup")!);

    /// <summary>Shows the large view of a card's art, instead of one that is open.</summary>
    public void OnClickSettingFudaeFrontWindowOpen(int id) => Run(LoadSettingFudaeFrontWindow(id));

    /// <summary>Puts art into the present deck.</summary>
    public void OnClickFudae(int id) => Run(ConnectSettingFudaeDeckAsync(id));

    /// <summary>Hides all cards; those that the deck has come back with it.</summary>
    public void NotActiveFudaeDeck()
    {
        foreach (var card in Object_FudaGroups.SelectMany(static month => month.Children)) card.ActiveSelf = false;
    }

    /// <summary>After art has been put into the deck, or has risen.</summary>
    public void ReLoadFudaeFrontList(int id)
    {
        if (fudae_setting_front_panel.Panel is not { } window) return;
        LoadFudaeDeckAsync();
        ShowFront(window, id);
        foreach (var (row, art) in RowsOf(window.Find(Item + ListPath)!))
        {
            AlbumCard.Mark(row, art == id);
            AlbumCard.Shine(row, GetFudaeFrontData(art).level);
        }
    }

    /// <summary>After art has risen: its new level, wherever the open window tells it.</summary>
    public void ReloadSettingFudaeFrontWindow(int id)
    {
        if (fudae_setting_front_panel.Panel is not { } window) return;
        window.Find<ArtView>(Item + "Object_SelectedFuda")!.Refresh(GetFudaeFrontData(id));
        foreach (var (row, art) in RowsOf(window.Find(Item + ListPath)!))
        {
            AlbumCard.ShowLevel(row, GetFudaeFrontData(art).level);
            AlbumCard.Shine(row, GetFudaeFrontData(art).level);
        }
    }

    /// <summary>Lays the present deck out on the page.</summary>
    void LoadFudaeDeckAsync()
    {
        var months = Object_FudaGroups.ToArray();
        foreach (var entry in Deck)
        {
            int month = FudaeMonthCheck(entry.fuda_id);
            if (month == 0 || month > months.Length || months[month - 1].Children.FirstOrDefault(card => FudaeTypeCheck(entry.fuda_id, card.SiblingIndex, month)) is not { } place) continue;
            place.ActiveSelf = true;
            LetTap(place, () => OnClickSettingFudaeFrontWindowOpen(entry.fuda_id));
            AlbumCard.ShowArt(place, entry.fuda_id, entry.level);
            AlbumCard.ShowLevel(place, GetFudaeFrontData(entry.fuda_id).level);
        }
    }

    Steps LoadSettingFudaeFrontWindow(int id)
    {
        yield return Wait.For(fudae_setting_front_panel.Open(window =>
        {
            ShowFront(window, id);
            Run(ListArt(window.Find(Item + ListPath)!, GetSameFrontFudaDataList(id), id));
        }));
    }

    void ShowFront(SceneObject window, int id)
    {
        var view = window.Find(Item + "Object_SelectedFuda")!;
        var art = GetFudaeFrontData(id);
        view.Get<ArtView>()!.Show(art, TableOf(art));
        LetTap(view.Find("FudaeSetting_Button_FudaView"), () => OnClickFudaePreview(0, id));
        LetTap(view.Find("FudaeSetting_Button_FudaLevel"), () => OnClickFudaeLevelWindowOpen(id));
    }

    /// <summary>Fills a list with art that the player can put into the deck.</summary>
    Steps ListArt(SceneObject list, IEnumerable<FudaData> arts, int chosen)
    {
        var template = Catalogue.Load<Template>("FudaeSetting/Prefab/Object_Fuda");
        try
        {
            yield return Wait.For(template);
            if (template.Result is not { } loaded || !list.Exists()) yield break;
            foreach (var art in arts)
            {
                var row = loaded.Place(list);
                row.Name = art.fuda_id.ToString();
                LetTap(row, () => OnClickFudae(art.fuda_id));
                AlbumCard.ShowArt(row, art.fuda_id, art.level);
                AlbumCard.ShowLevel(row, art.level);
                AlbumCard.Mark(row, art.fuda_id == chosen);
            }
        }
        finally
        {
            template.Release();
        }
    }

    Steps ConnectSettingFudaeDeckAsync(int id) => Connect<PostSettingFudaeDeckResponce>(
        status => Client.PostSettingFudaeDeck(new() { set_deck_no = (int)fudaeDeckState, set_fuda_ids = [id] }, status),
        ErrorOf,
        reply =>
        {
            TakeDeck(reply.last_deck);
            ReLoadFudaeFrontList(id);
            ReLoadFudaeBackList();
        });

    /// <summary>The rows of a list of art with the art that they show.</summary>
    static IEnumerable<(SceneObject Row, int Art)> RowsOf(SceneObject list)
    {
        foreach (var row in list.Children.ToArray())
            if (int.TryParse(row.Name, NumberStyles.None, CultureInfo.InvariantCulture, out int art)) yield return (row, art);
    }
}
