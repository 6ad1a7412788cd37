/*
 * Plays draws from made-up results and watches the scene by the names of its objects. Draw first
 * writes the results into the history and then starts the effect, so that a test can follow both
 * the show and the list of draws not yet seen. Thing, Girl and Known build the three kinds of
 * prize, and IsShown and NumberIn read what the player sees. A draw that plays to its end leaves
 * that list; one that closes early stays in it.
 */
using Item = Zuvanta.Api.OutGameAPIDataManager.ItemDataJSONFormat;
using Result = Zuvanta.Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result;

namespace Zuvanta.Tests;

/// <summary>Watches draws at the shrine from the first note until the player leaves.</summary>
public sealed class DrawTests : GameStage, IDisposable
{
    const string Card = "NEW_Catin", End = "gacha_button_end";

    readonly LocalFiles files = new();
    /// <summary>
    /// Taken once, before any draw. The assertions rely on the history adding to and removing from
    /// this same list object.
    /// </summary>
    readonly List<GachaController.History.Data.Gacha> unseen;

    public DrawTests()
    {
        var player = new OutGameAPIDataManager.AuthorizedUserDataJSONFormat { user_data = { profile = { main_character = "10030011" } } };
        Stage.Place(new SceneObject("api") { Components = { new OutGameAPIDataManager { userDataFromServer = player } } });
        unseen = SettingsSaveDataManager.LoadLocalSaveData().gachaHistoryData.gachas;
    }

    /// <summary>
    /// Chance is static, so a generator set by one test would otherwise stay for the next.
    /// </summary>
    public void Dispose()
    {
        GachaEffect.Chance = Random.Shared;
        files.Dispose();
    }

    [Theory]
    [InlineData("Gatya_zin_N", "item 20010002")]
    [InlineData("Gatya_zin_R", "item 20010002", "item 20010005")]
    [InlineData("Gatya_zin_R", "effect 0031019")]
    [InlineData("Gatya_zin_SR", "item 20010001", "char 10010015")]
    [InlineData("Gatya_zin_R2", "char 10010013!", "item 20010001")]
    [InlineData("Gatya_zin_N", "char 10010010")]
    public void The_best_prize_chooses_the_stage_and_only_girls_reach_the_finest(string stage, params string[] prizes)
    {
        // A prize is written as category, blank and id, and a final "!" sets gacha_performance to
        // 1. "char 10010013!" becomes category char with id 10010013 and performance 1, which
        // gives Gatya_zin_R2 even beside an item, while "char 10010010" alone gives Gatya_zin_N.
        Assert.Equal(stage, GachaEffect.GetStage([.. prizes.Select(static prize => new Result
        {
            category = prize.Split(' ')[0], some_id = prize.Split(' ')[1].TrimEnd('!'), gacha_performance = prize.EndsWith('!') ? 1 : 0,
        })]));
    }

    [Fact]
    public void Ten_bells_open_and_the_draw_is_remembered_until_all_has_been_seen()
    {
        // Three different prizes and seven equal ones fill the ten bells. The order matters, since
        // item/1 to item/10 are read by position below.
        var show = Draw(10, [Thing("20010001"), Girl("10020012"), Known("10040011"), .. Enumerable.Repeat(Thing("20010002", 1200), 7)]);
        Assert.True(driver.WaitUntil(static () => IsShown(Card), 40));
        Assert.Equal("宵の羽織", TextOf("Image_name/variationTMP"));
        // The draw is still in the list while the first card is up, so a player who quits here
        // would not lose it.
        Assert.Single(unseen);
        Assert.True(driver.WaitUntil(static () => Driver.Find("main_button_skip") is { } skip && Driver.IsReachable(skip)));
        driver.Tap("main_button_skip");
        Assert.True(driver.WaitUntil(static () => !IsShown(Card), 3));

        // She whom the player knows is shown first, and changes when all bells are open.
        Assert.True(driver.WaitUntil(static () => Driver.Find("item/3") != null));
        // NumberIn demands exactly one active prize in the place, so this also fails if the girl
        // and her gems were active together.
        Assert.Equal("", NumberIn("item/3"));
        Assert.True(driver.WaitUntil(static () => Driver.Find(End) != null, 40));
        // The list is empty as soon as the end button exists, before it is tapped.
        Assert.Empty(unseen);
        // A quantity of 1 is written out as "+1", the girl has no number, the known one has become
        // 20 gems, and 1200 gets a separator.
        Assert.Equal(["+1", "", "+20", "+1,200"], new[] { "item/1", "item/2", "item/3", "item/10" }.Select(NumberIn));
        driver.Tap(End);
        Assert.True(driver.WaitUntil(show.isDone, 2));
        Assert.False(show.isQuietQuit || show.isGoToShop);
    }

    [Fact]
    public void Late_ears_come_out_in_smoke_before_the_bell_falls()
    {
        // Must be set before the draw starts. With 0 from each Next(maxValue) the show takes the
        // course with the smoke, which chance would not bring every time.
        GachaEffect.Chance = new LowestNumber();
        Draw(1, Known("10090013"));
        Assert.True(driver.WaitUntil(static () => Driver.Find("UIParticle_smoke_R") != null, 20));
        // The order is checked by absence: smoke without ears, then ears without the split bell,
        // and last the near view with its eyes.
        Assert.Null(Driver.Find("Crystal/1/bell/mimi"));
        Assert.True(driver.WaitUntil(static () => Driver.Find("Crystal/1/bell/mimi") != null, 2));
        Assert.Null(Driver.Find("Effect/Particle System_split1"));
        Assert.True(driver.WaitUntil(static () => Driver.Find("near/eyes") != null, 4));
    }

    [Fact]
    public void Somebody_new_waits_until_the_player_has_read_about_another_prize()
    {
        Draw(3, Thing("20010001"), Girl("10020012"), Thing("20010002"));
        Assert.True(driver.WaitUntil(static () => Driver.Find("item/1") != null, 20));
        driver.Wait(0.5f);
        driver.Tap("item/1/prize");
        // Eight seconds are well beyond the 3 allowed for the card below, so its absence comes
        // from the open window and not from slowness.
        driver.Wait(8);
        Assert.Null(Driver.Find(Card));
        driver.Tap("main_button_close");
        Assert.True(driver.WaitUntil(static () => IsShown(Card), 3));
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(0, 0)]
    public void A_draw_for_which_there_is_no_belfry_closes_and_stays_to_be_told_at_home(int ren, int results)
    {
        // With 0 the result list is empty too, and even such a draw is kept as one entry in the
        // history.
        var show = Draw(ren, [.. Enumerable.Repeat(Thing("20010001"), results)]);
        Assert.True(driver.WaitUntil(show.isDone, 10));
        Assert.Single(unseen);
    }

    [Fact]
    public void A_record_that_nobody_can_read_leaves_no_one_in_the_dark()
    {
        // The null id may raise an error on the way, which must not end the test; what counts is
        // that the show still finishes.
        Stage.ErrorHandler = static (_, _) => { };
        var show = Draw(1, new Result { category = "char", some_id = null! });
        Assert.True(driver.WaitUntil(show.isDone, 20));
        Assert.Single(unseen);
    }

    [Fact]
    public void Fewer_prizes_than_bells_and_things_that_nobody_knows_keep_no_one_waiting()
    {
        Catalogue.ExceptionHandler = static (_, _) => { };
        // Four results for ten bells: an unknown item, a girl with empty data, a girl without an
        // id and an unknown effect.
        Draw(10, Thing("29999999"), new() { category = "char", some_id = "19990011", new_chara_data = new() }, new() { category = "char" }, new() { category = "effect", some_id = "1" });
        Assert.True(driver.WaitUntil(static () => IsShown(End), 60));
        // The four results take places 1 to 4, so a fifth must not exist.
        Assert.Null(Driver.Find("item/5"));
    }

    [Fact]
    public void Somebody_new_is_introduced_on_any_screen_and_leaves_by_herself()
    {
        var card = GachaCutInEffect.start("10050011", "通常", "30030190");
        Assert.True(driver.WaitUntil(static () => IsShown(Card)));
        // The variation "通常" gets no line of its own, unlike "宵の羽織" in the draw of ten.
        Assert.Null(Driver.Find("variationTMP"));
        Assert.True(driver.WaitUntil(card.isDone, 20));
    }

    GachaEffect Draw(int ren, params Result[] results)
    {
        // Added before the show starts, because the show is what takes the entry out again.
        GachaController.History.add(new(), results, GachaController.History.Type.none);
        return GachaEffect.start(ren, results, null);
    }

    static Result Thing(string id, int quantity = 1) => new() { category = "item", some_id = id, item_data = new() { item_id = id, quantity = quantity } };

    /// <summary>
    /// new_chara_data without item_data makes her somebody new, who gets a card; Known has it the
    /// other way round.
    /// </summary>
    static Result Girl(string id) => new() { category = "char", some_id = id, quantity = 1, new_chara_data = new() { variation = new() { variation_name = "宵の羽織" } } };

    /// <summary>The player gets gems in her place.</summary>
    static Result Known(string id) => new() { category = "char", some_id = id, quantity = 1, item_data = new Item { item_id = "20030001", quantity = 20 } };

    /// <summary>
    /// A card that is still fading has an alpha below 1 and counts as not shown, as does one that
    /// doesn't exist.
    /// </summary>
    static bool IsShown(string name) => Driver.Find(name) is { } found && Group.AlphaOf(found) == 1;

    /// <summary>The number on the prize that is seen in a place; girls have none.</summary>
    static string NumberIn(string place) =>
        Driver.Find(place)!.Children.Single(static prize => prize is { Name: "prize", ActiveSelf: true }).FindDeep("numTMP") is { IsActive: true } number ? number.Get<Label>()!.Text : "";

    sealed class LowestNumber : Random
    {
        /// <summary>
        /// Only the overload with one bound is replaced; the others keep the behaviour of Random.
        /// </summary>
        public override int Next(int maxValue) => 0;
    }
}
