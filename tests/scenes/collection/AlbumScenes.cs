/*
 * Shows the album of card art in several states. Each public method enters the house at its menu
 * and gives it the steps of Open, which fetches the data, finds the album and then does what the
 * scene is about. With Raise the data is changed in memory first and the album is set up again
 * from it. TestScene.All finds the public methods by their attribute; the private ones are their
 * tools.
 */
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.CollectionScenes;

public static class AlbumScenes
{
    const int Moon = 62000080, Crane = 62000010;

    [TestScene("album", "the album of card art as a new player finds it")]
    public static SceneObject Album() => House.At("menu", static () => Open(static _ => { }));

    [TestScene("album-risen", "the album of somebody who has cared for her cards")]
    public static SceneObject Risen() => House.At("menu", static () => Open(static _ => { }, Raise));

    [TestScene("album-backs", "the backs of the cards")]
    public static SceneObject Backs() => House.At("menu", static () => Open(static album => album.OnClickTab(2), Raise));

    [TestScene("album-decks", "the window of the three decks")]
    public static SceneObject Decks() => House.At("menu", static () => Open(static album => album.OnClickTab(0), Raise));

    [TestScene("album-series", "whole series of art for a deck")]
    public static SceneObject Series() => House.At("menu", static () => Open(static album => album.Object.Find<Button>("HudaeSetting_Button_BulkSetting")!.Click()));

    [TestScene("album-card", "one card, with all art for it")]
    public static SceneObject Card() => House.At("menu", static () => Open(static album => album.OnClickSettingFudaeFrontWindowOpen(Crane), Raise));

    [TestScene("album-care", "the page on which art is cared for")]
    public static SceneObject Care() => House.At("menu", static () => Open(static album => album.OnClickFudaeLevelWindowOpen(Moon), Raise));

    [TestScene("album-zoom", "art as large as the screen")]
    public static SceneObject Zoom() => House.At("menu", static () => Open(static album => album.OnClickFudaePreview(0, Crane), Raise));

    [TestScene("album-rewards", "what the levels of art bring")]
    public static SceneObject Rewards() => House.At("menu", static () => Open(static album =>
    {
        album.OnClickFudaeLevelWindowOpen(Moon);
        // The button is looked up and clicked only after the delay in Later, when the page opened
        // above has had time to appear.
        Stage.Place(new("next") { Components = { new Later(static () => Press("FudaeSetting_Button_FudaLevelReward")) } });
    }, Raise));

    /// <summary>
    /// Runs as steps over several frames. The optional change comes before next, so that next
    /// already meets the album with the changed data.
    /// </summary>
    static IEnumerator<Wait> Open(Action<FudaeSettingManager> next, Action<OutGameAPIDataManager.GetFudaeDataResponse>? change = null)
    {
        SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp["100006"] = int.MaxValue;
        // The album is looked up only after this has finished, and the lookup below relies on its
        // being there.
        yield return Wait.For(OutGameAPIDataManager.instance!.ConnectFudaeDataAsync());
        var album = Stage.Find<FudaeSettingManager>()!;
        if (change != null)
        {
            var data = album.getFudaeDataResponse!;
            change(data);
            // The album has already been set up with the unchanged data. It is therefore closed,
            // put back under its parent, switched on and initialised anew; changing the data alone
            // wouldn't run that setup again.
            album.OnClickFudaeSettingClose();
            album.Object.SetParent(Stage.Scene.FindDeep("SharedComponents"));
            album.Object.ActiveSelf = true;
            album.Initialize(data, null);
        }
        next(album);
    }

    /// <summary>Shows art of many levels and series, which takes a player years.</summary>
    static void Raise(OutGameAPIDataManager.GetFudaeDataResponse data)
    {
        // Fourteen levels are dealt to every third piece of art: index 0 gets 62, index 3 gets 12,
        // and index 42 begins again with 62. The art between keeps the level it had.
        int[] levels = [62, 12, 31, 6, 8, 10, 5, 52, 27, 14, 76, 100, 3, 9];
        for (int i = 0; i < data.front_fuda.Length; i += 3)
        {
            var art = data.front_fuda[i];
            art.level = levels[i / 3 % levels.Length];
            // The experience has to suit the level. The table begins with level 2, so level 62
            // reads entry 60, and level 1 would have no entry and gets 0.
            art.exp = art.level > 1 ? data.exp_tbl[art.use_exp_tbl_key][art.level - 2] : 0;
        }
        // Decks are numbered from 1, the array from 0.
        var deck = data.deck[data.select_deck_no - 1].select_id;
        for (int i = 0; i < 48; i++)
        {
            // Takes the last four of each twelve, 16 of the 48 cards, to art whose number is 1000
            // higher. The level is copied afterwards by the new number, and First throws if there
            // is no such art.
            if (i % 12 > 7) deck[i].fuda_id += 1000;
            deck[i].level = data.front_fuda.First(art => art.fuda_id == deck[i].fuda_id).level;
        }
    }

    static void Press(string button) => Stage.Scene.FindDeep(button)!.Get<Button>()!.Click();

    /// <summary>Does something when what came before has appeared.</summary>
    sealed class Later(Action action) : Component
    {
        /// <summary>
        /// Starts the wait as steps of this component, so building the scene isn't held up.
        /// </summary>
        protected override void OnStart() => Run(Wait1());

        IEnumerator<Wait> Wait1()
        {
            yield return Wait.Seconds(1.5f);
            action();
        }
    }
}
