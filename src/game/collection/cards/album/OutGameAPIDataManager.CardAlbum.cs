namespace Zuvanta.Api;

// Opens the album of card art over whatever screen the player is at.
public sealed partial class OutGameAPIDataManager
{
    const string CannotOpen = "画面が読み込めませんでした。";

    /// <summary>The album while it lies over another screen.</summary>
    SceneObject? fudaSettingPanelObj;

    public bool IsAlbumOpen => fudaSettingPanelObj.Exists();

    /// <summary>Fetches the player's card art and opens the album.</summary>
    public Steps ConnectFudaeDataAsync()
    {
        yield return Wait.For(AskUntilDone<GetFudaeDataResponse>(GetFudaeData, static reply => reply is { err: 0, deck: [] } ? UnreadableCode : reply.err, out var request));
        if (request.returnData is not { } reply) yield break;
        var sign = ConnectEffect.start(ConnectEffect.Type.None);
        try
        {
            if (!fudaSettingPanelObj.Exists()) yield return Wait.For(PlaceAlbum());
            if (fudaSettingPanelObj is not { } album)
            {
                yield return MsgBox3.Ask("", CannotOpen, "OK");
                yield break;
            }
            yield return Wait.For(PreloadDeck(reply));
            album.ActiveSelf = true;
            album.Get<Animator>()!.Play("view");
            album.Get<FudaeSettingManager>()!.Initialize(reply, ResetFudaeSettingView);
        }
        finally
        {
            if (sign.Exists()) sign.stop();
        }
    }

    /// <summary>Puts the album back to the screens of the menu when it has been closed.</summary>
    public void ResetFudaeSettingView()
    {
        if (!fudaSettingPanelObj.Exists() || Stage.Scene.FindDeep("MenuPanelParent") is not { } menu)
        {
            MsgBox3.Open("", CannotOpen, ["OK"]);
            return;
        }
        fudaSettingPanelObj.SetParent(menu);
        fudaSettingPanelObj = null;
    }

    /// <summary>The album belongs to the menu, and is made when it is needed for the first time.</summary>
    Steps PlaceAlbum()
    {
        fudaSettingPanelObj = null;
        if (Stage.Scene.FindDeep("MenuPanelParent") is not { } menu || Stage.Scene.FindDeep("SharedComponents") is not { } above) yield break;
        if (menu.Find("FudaeSetting_panel") is not { } album)
        {
            var template = Catalogue.Load<Template>("FudaeSetting/FudaeSetting_panel");
            yield return Wait.For(template);
            album = template.Result?.Build();
            template.Release();
            if (album == null) yield break;
            album.ActiveSelf = false;
        }
        album.SetParent(above);
        fudaSettingPanelObj = album;
    }

    /// <summary>So that the deck is there at once when it is laid out.</summary>
    static Steps PreloadDeck(GetFudaeDataResponse reply)
    {
        var pictures = new AssetHandles();
        try
        {
            foreach (var entry in reply.deck[reply.select_deck_no - 1].select_id) pictures.Load<Sprite>(CardPictures.Find(entry.fuda_id));
            yield return Wait.Until(() => pictures.AreDone);
        }
        finally
        {
            pictures.Release();
        }
    }
}
