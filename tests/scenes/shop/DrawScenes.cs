/*
 * Plays draws at the shrine with results made by hand instead of by a server. Thing, Girl and
 * Known make single results, and Show passes them to GachaEffect. Ground builds the stage around
 * either that effect or the cut-in, with a client whose user data is filled in here, and its
 * Starter runs the effect once the global data is loaded.
 */
using ItemData = Zuvanta.Api.OutGameAPIDataManager.ItemDataJSONFormat;
using Result = Zuvanta.Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result;

namespace Zuvanta.Scenes.ShopScenes;

/// <summary>Draws at the shrine with results of every kind.</summary>
public static class DrawScenes
{
    [TestScene("draw", "a draw of ten: two new girls, one known already, and things of every rarity")]
    public static SceneObject Ten() => Show(Thing("20010002"), Thing("20010012"), Thing("20010042"), Girl("10090013", "芒に月"), Thing("20010033"), Thing("20010005"), Thing("20010064"),
        Girl("10060012", "菖蒲の雨"), Known("10040011"), Thing("20010041"));

    [TestScene("draw-one", "a single draw: a new girl")]
    public static SceneObject One() => Show(Girl("10090013", "芒に月"));

    [TestScene("draw-thing", "a single draw: a present")]
    public static SceneObject Small() => Show(Thing("20010002"));

    [TestScene("draw-three", "three new girls at once")]
    public static SceneObject Three() => Show(Girl("10010011", "通常"), Girl("10110012", "紅葉狩り"), Girl("10050013", "藤の月"));

    [TestScene("draw-late", "the same girls, whose ears come out late")]
    public static SceneObject Late()
    {
        // Chance is static, so it is replaced before the effect starts and stays replaced after
        // this scene.
        GachaEffect.Chance = new Never();
        return Three();
    }

    /// <summary>
    /// The remainders vary the last two digits of the id: i = 7 gives 7 % 6 = 1 and 7 % 5 + 1 = 3,
    /// so 20010013.
    /// </summary>
    [TestScene("draw-things", "a draw of ten without any girl")]
    public static SceneObject Things() => Show([.. Enumerable.Range(1, 10).Select(static i => Thing($"200100{i % 6}{i % 5 + 1}"))]);

    /// <summary>
    /// The number fills three digits and the remainder picks the last one from 1 to 3: i = 7 gives
    /// 10070012 and i = 10 gives 10100012.
    /// </summary>
    [TestScene("draw-known", "a draw of ten girls whom the player knows already")]
    public static SceneObject AllKnown() => Show([.. Enumerable.Range(1, 10).Select(static i => Known($"1{i:000}001{i % 3 + 1}"))]);

    [TestScene("cut-in", "somebody new, whom the player gets elsewhere than at the shrine")]
    public static SceneObject CutIn() => Ground(static () => GachaCutInEffect.start("10070012", "牡丹の宴", ""));

    public static Result Thing(string id) => new()
    {
        category = "item", some_id = id, quantity = 1, item_data = new() { item_id = id, item_name = "贈りもの", item_type = "001", quantity = 1 },
    };

    /// <summary>
    /// The outfit's name is needed in two places, in the variation of the new girl and in the extra
    /// data.
    /// </summary>
    public static Result Girl(string id, string outfit) => new()
    {
        category = "char", some_id = id, quantity = 1, gacha_performance = 1, new_chara_data = new() { variation = new() { variation_name = outfit } }, extra_data = new() { name = outfit, description = "新しい装い。" },
    };

    /// <summary>A girl who changes into gems.</summary>
    public static Result Known(string id)
    {
        // Stays a result of the category "char" with all that Girl fills in; the item data added
        // to it carries the 20 gems.
        var girl = Girl(id, "通常");
        girl.item_data = new ItemData { item_id = "20030001", item_name = "宝玉", item_type = "003", quantity = 20 };
        return girl;
    }

    /// <summary>
    /// The count is taken from the results themselves, so the two cannot differ.
    /// </summary>
    static SceneObject Show(params Result[] results) => Ground(() => GachaEffect.start(results.Length, results, null));

    /// <summary>
    /// The action is only stored here; it runs in Starter after the stage has started.
    /// </summary>
    static SceneObject Ground(Action show)
    {
        // In the game this has been read long before a draw.
        SettingsSaveDataManager.LoadLocalSaveData();
        return new("shrine")
        {
            Place = Place.Fill(),
            Components =
            {
                new Fill(new(0, 0, 0)),
                new OutGameAPIDataManager { userDataFromServer = new() { user_data = new() { profile = { main_character = "10030012" } } } },
                new Starter(show),
            },
            Children = { new SceneObject("safeArea") { Place = Place.Fill(), Components = { new SetSafeArea() } } },
        };
    }

    /// <summary>Always throws the lowest number.</summary>
    sealed class Never : Random
    {
        /// <summary>
        /// Replaces this one overload; the other methods of Random still give varying numbers.
        /// </summary>
        public override int Next(int maxValue) => 0;
    }

    sealed class Starter(Action show) : Component
    {
        protected override void OnStart() => Run(Start());

        IEnumerator<Wait> Start()
        {
            // The global data must be there before the fade and the effect are used. The fade-in
            // takes 0 as its first argument and is called before show, so that the effect begins
            // after it.
            yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
            Fade3.GetInstance()!.StartFadeIn(0, false);
            show();
        }
    }
}
