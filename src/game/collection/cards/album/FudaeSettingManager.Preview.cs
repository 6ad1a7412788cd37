/*
 * Shows one piece of card art large over the album. OnClickFudaePreview picks the art from the
 * data the album was opened with and starts LoadFudaePreview, which places the template, puts the
 * picture found by id or the downloaded one on it, and makes it close on a tap. Until that is
 * bound the preview belongs to the coroutine, whose finally block clears up however it ends.
 */
namespace Zuvanta.Collection;

// Art as large as the screen allows.
public sealed partial class FudaeSettingManager
{
    const string Unreadable = "札絵が読み込めませんでした。\n通信環境を確認してください。";

    /// <param name="type">0 for the art of a card, 1 for the back of the present deck.</param>
    public void OnClickFudaePreview(int type, int id)
    {
        var art = type == 1 ? GetFudaeBackData(0) : GetFudaeFrontData(id);
        // Both lookups give an empty FudaData when nothing matches; its id 0 means there is
        // nothing to show.
        if (art.fuda_id != 0) Run(LoadFudaePreview(art));
    }

    Steps LoadFudaePreview(FudaData art)
    {
        var sign = ConnectEffect.start(ConnectEffect.Type.None);
        var template = Catalogue.Load<Template>("FudaePreviewBack");
        SceneObject? preview = null;
        try
        {
            yield return Wait.For(template);
            if (template.Result is not { } loaded) yield break;
            preview = loaded.Place(ControllerBase.getSafeArea());
            var card = preview.Find("Object_Fuda_Preview")!;
            if (art.img_url == null) card.Find<Picture>("Image_Fuda")!.Address = CardPictures.Find(art.fuda_id);
            else
            {
                var fetched = new PictureRequest(art.img_url, useCache: true);
                fetched.Send();
                yield return Wait.Until(() => fetched.IsDone);
                if (fetched.Picture == null)
                {
                    yield return MsgBox3.Ask("", TextFor(fetched.Result), "OK");
                    preview.Destroy();
                    yield break;
                }
                card.Find<Picture>("Image_Fuda")!.Sprite = fetched.Picture;
            }
            Client.SetShinyCard(card, FudaeSettingManager.Rarity(art.level), true, 0);
            // preview.Destroy is bound to the object here and now, so clearing the variable below
            // only takes the preview away from the finally block; the tap still closes it.
            LetTap(preview, preview.Destroy, SEType.s_return);
            BackKeyManager.Regist(preview.Get<Button>()!, BackKeyManager.DELAY);
            preview = null;
        }
        finally
        {
            // The album has been left meanwhile.
            if (preview.Exists()) preview.Destroy();
            template.Release();
            if (sign.Exists()) sign.stop();
        }
    }

    static string TextFor(WebResult result) => result switch
    {
        WebResult.ProtocolError => "サーバーエラー。\n" + Unreadable,
        WebResult.DataError => "札絵が読み込めませんでした。\nデータが破損している可能性があります。\n通信環境を確認してください。",
        _ => Unreadable,
    };
}
