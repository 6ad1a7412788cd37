/*
 * Draws at the shrine of a running server and compares three accounts of it: the reply, the player
 * read afterwards, and what the next login tells. Visit fetches the offers, Draw takes one by its
 * id, Snapshot reads the player without drawing. Draws fill a gauge, and each 30 points save a
 * wish, which is an offer whose id is the outfit it brings. Visit isn't a mere read: it also
 * settles draws whose reply was lost. Some tests change the tables of the running server in
 * memory.
 */
using System.Globalization;
using System.Net;
using System.Text.RegularExpressions;
using Zuvanta.Items;
using Zuvanta.Server.Players;
using Zuvanta.Server.Tables;

namespace Zuvanta.Server.Tests;

public sealed class ShrineTests : ServerFixture
{
    /// <summary>
    /// Usual costs 10 gems a draw, so 100 for ten. OfThree costs 30 and brings three things at
    /// once.
    /// </summary>
    const string Usual = "1001", OfThree = "1002", Cloth = "20019001", GoldPaint = "20019004";

    [Fact]
    public async Task The_first_ten_draws_fill_the_gauge_and_bring_a_girl_of_ones_choice()
    {
        var client = await NewClient().Join(girl: 1);
        Assert.Equal(100, client.Told.user_data.savedata.free_gem);
        var offers = await Visit(client);
        Assert.Equal([Usual, OfThree], offers.gacha_info.Select(static offer => offer.gacha_id));
        // A newcomer's gauge begins at 20 of 30, which is why ten draws are enough to fill it.
        Assert.Equal((0, 20 / 30f), (offers.free_gacha_cnt, offers.gacha_usr_data.gauge_value));

        var drawn = await Draw(client, Usual, ten: true);
        Assert.Equal((0, 10, 0, 1), (drawn.err, drawn.result.Length, drawn.user_data.remain_free_gem, drawn.user_data.gauge_value));
        Assert.Equal(10, (await Snapshot(client)).mission.data["104"]["000"]);

        offers = await Visit(client);
        // Offers of color_type 3 are the wishes. There are twelve to choose from, but the gauge
        // has saved only one.
        var wishes = offers.gacha_info.Where(static offer => offer.color_type == 3).ToArray();
        Assert.Equal((12, 1, 1, 0), (wishes.Length, offers.free_gacha_cnt, offers.gacha_usr_data.guage_save_cnt, offers.gacha_usr_data.gauge_lv));
        // The first one is somebody new.
        var wish = wishes[0];
        // The three digits after the first name the girl: 10120013 belongs to girl 012.
        Assert.DoesNotContain(drawn.user_data.last_variation, outfit => outfit.variation_id.Substring(1, 3) == wish.char_id);
        var granted = await Draw(client, wish.gacha_id);
        var girl = Assert.Single(granted.result);
        Assert.Equal((wish.gacha_id, "char", wish.name, 0f), (girl.some_id, girl.category, girl.new_chara_data!.variation.variation_name, granted.user_data.gauge_value));
        Assert.Contains(wish.char_id, granted.user_data.last_effects.Keys);
        // The one saved wish is spent, so even a wish that was on offer a moment ago is refused.
        Assert.Equal(Hosting.Err.Refused, (await Draw(client, wishes[^1].gacha_id)).err);

        var data = (await client.LogIn()).Told.user_data;
        Assert.Contains(data.variation, outfit => outfit.variation_id == wish.gacha_id);
        Assert.Contains(data.savedata.stamps, stamp => stamp.Substring(1, 3) == wish.char_id);
        Assert.Equal(0, data.free_gacha_cnt);
    }

    /// <summary>First with nearly everything still to come, then with all outfits there.</summary>
    [Fact]
    public async Task Ten_thousand_draws_give_what_the_page_says()
    {
        const int draws = 10_000;
        var client = await NewClient().Join();
        // Exactly enough for 1,000 times ten draws at 100 gems. The simulation must leave all of
        // it, the real draws must use it up to the last gem.
        await Change(client, static player => player.Get<Purse>().free_gem = 10 * draws);
        await Compare(async () => (await client.Post<PostGachaSimulationResponse>($"gacha/simulation?gacha_id={Usual}&gacha_10=True")).result);
        Assert.Equal(10 * draws, (await Snapshot(client)).savedata.free_gem);

        // With all outfits there the chances are others, so Compare has to read the page again
        // before the second round.
        await Change(client, player =>
        {
            foreach (string outfit in PlayerData.Tables.Outfits.Keys) player.Get<Companions>().Add(outfit);
        });
        await Compare(async () => (await Draw(client, Usual, ten: true)).result);
        Assert.Equal(0, (await Snapshot(client)).savedata.free_gem);

        async Task Compare(Func<Task<PostGachaSimulationResponse.Result[]>> draw)
        {
            string page = await ReadPage((await Visit(client)).gacha_info[0].linkUrl);
            // Takes the name and the percentage from each line of the plain text. ToDictionary
            // throws when two lines fall into the same kind, so the sum below can't hide one that
            // is told twice.
            var told = Regex.Matches(page, @"\| (?:- )?(\S+) (?:\S+ )?([\d.]+)%").ToDictionary(
                static match => KindOf(match.Groups[1].Value), static match => double.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture));
            Assert.Equal(100, told.Values.Sum(), 0.001);
            var seen = new Dictionary<string, int>();
            for (int i = 0; i < draws; i += 10)
                foreach (var result in await draw())
                {
                    // The last digit of an outfit is its number of stars, so 10120013 counts as
                    // ★★★. KindOf puts the present 20010031 under "favourite 1", while Cloth and
                    // GoldPaint keep their own ids.
                    string kind = KindOf(result.category == "char" ? new string('★', result.some_id[^1] - '0') : result.some_id);
                    seen[kind] = seen.GetValueOrDefault(kind) + 1;
                }
            // Whatever the page names must turn up, and nothing else may. Then the numbers are
            // compared: a kind with 1 percent is expected 100 times and must come between 50 and
            // 150 times.
            Assert.Equal(told.Keys.Order(), seen.Keys.Order());
            // Five standard deviations: less than one in a million runs goes beyond.
            foreach (var (kind, percent) in told)
                Assert.InRange(seen[kind], draws * percent / 100 - 5 * Math.Sqrt(draws * percent / 100), draws * percent / 100 + 5 * Math.Sqrt(draws * percent / 100));
        }

        // Presents that girls like are worth as much as their last digit says.
        static string KindOf(string thing) => thing.StartsWith('★') ? thing : thing.Contains("2001") && !thing.Contains("20019") ? $"favourite {thing[^1]}" : thing[^8..];
    }

    [Fact]
    public async Task A_lost_reply_costs_and_gives_once_and_is_told_at_the_next_start()
    {
        var client = await NewClient().Join();
        await Visit(client);
        string path = $"gacha/execute_ex?gacha_id={OfThree}&gacha_10=False";
        var lost = await client.Send("POST", path);
        // The repeated request gets the same reply, and 30 of the 100 gems are gone, not 60.
        Assert.Equal(lost, await client.Send("POST", path));
        Assert.Equal(70, (await Snapshot(client)).savedata.free_gem);

        // Two logins, because telling the lost draw doesn't settle it. Only the visit after the
        // loop does, and the login after that has nothing left to tell.
        for (int start = 0; start < 2; start++)
        {
            var told = (await client.LogIn()).Told.user_data;
            Assert.Equal((3, 0), (told.lost_gacha_data.Length, told.auto_exec_gacha_data.Length));
            Assert.All(told.lost_gacha_data, result => Assert.Contains(result.some_id, lost.Text));
            // The three things come from one draw and share its number.
            Assert.Single(told.lost_gacha_data.Select(static result => result.draw_no).Distinct());
        }
        await Visit(client);
        Assert.Empty((await client.LogIn()).Told.user_data.lost_gacha_data);
    }

    [Fact]
    public async Task What_cant_be_drawn_costs_nothing()
    {
        var client = await NewClient().Join();
        var offers = PlayerData.Tables.Get<ShrineTable>().Offers;
        // An offer is over at the very moment of its End, not only after it.
        offers["over"] = new("", [1], new(Price.Gems, 10), End: Clock.Now);
        offers["daily"] = new("", [1], new(Price.TicketOrVideo, 0), Daily: 1);
        // All that a newcomer has of what no draw brings.
        offers["ticket"] = new("", [1], new(Price.Item, 5, Cloth));
        Assert.Equal(PostGachaExecuteResponse.PeriodOver, (await Draw(client, "over")).err);
        Assert.DoesNotContain((await Visit(client)).gacha_info, static offer => offer.gacha_id == "over");
        // The tuple is evaluated from left to right: the first draw succeeds and uses up the day's
        // turn or the cloth, the second is refused.
        foreach (string offer in (string[])["daily", "ticket"])
            Assert.Equal((0, Hosting.Err.Refused), ((await Draw(client, offer)).err, (await Draw(client, offer)).err));
        Assert.Equal(0, (await Visit(client)).gacha_info.Single(static offer => offer.gacha_id == "daily").remain_count);
        Clock.Now += TimeSpan.FromDays(1);
        Assert.Equal(0, (await Draw(client, "daily")).err);

        // One gem short of ten draws.
        await Change(client, static player => player.Get<Purse>().free_gem = 99);
        // GoldPaint is a wish only for those who have all outfits, so here it is refused like an
        // id that doesn't exist.
        foreach (string unknown in (string[])["", "nobody", "10010011", GoldPaint]) Assert.Equal(Hosting.Err.Refused, (await Draw(client, unknown)).err);
        Assert.Equal(Hosting.Err.Refused, (await Draw(client, Usual, ten: true)).err);
        Assert.Equal(HttpStatusCode.UnprocessableEntity, (await client.Send("POST", $"gacha/execute_ex?gacha_id={OfThree}&gacha_10=True")).Status);
        Assert.Equal(99, (await Snapshot(client)).savedata.free_gem);
    }

    [Fact]
    public async Task Wishes_wait_for_ever_or_are_made_when_their_time_is_over()
    {
        var client = await NewClient().Join();
        await Change(client, static player => player.Get<Purse>().free_gem = 700);
        // 70 draws on top of the 20 points at the start make 90, which is three wishes.
        for (int i = 0; i < 7; i++) await Draw(client, Usual, ten: true);
        Clock.Now += TimeSpan.FromDays(400);
        Assert.Equal(3, (await client.LogIn()).Told.user_data.free_gacha_cnt);
        Assert.Null((await Visit(client)).gacha_usr_data.gauge_limit_at);

        var gauge = PlayerData.Tables.Get<ShrineTable>().Gauge;
        // Sets the term on the very object the server reads. 400 days have passed, so the wishes
        // are still within the 500; the 101 days below take them past it, and the login makes one
        // wish and leaves two.
        typeof(ShrineTable.GaugeTerms).GetProperty(nameof(gauge.Days))!.SetValue(gauge, 500);
        Assert.NotNull((await Visit(client)).gacha_usr_data.gauge_limit_at);
        Clock.Now += TimeSpan.FromDays(101);
        var data = (await client.LogIn()).Told.user_data;
        Assert.Equal((1, 2, "003"), (data.auto_exec_gacha_data.Length, data.free_gacha_cnt, data.auto_exec_gacha_data[0].some_id.Substring(1, 3)));
    }

    [Fact]
    public async Task Who_has_everything_wishes_for_gold_paint()
    {
        var client = await NewClient().Join();
        await Change(client, player =>
        {
            // Leaves a single outfit to wish for. A gauge of 60 pays for two wishes: the first
            // takes that outfit, the second finds only gold paint.
            foreach (string outfit in PlayerData.Tables.Outfits.Keys.Where(static outfit => outfit != "10120013")) player.Get<Companions>().Add(outfit);
            player.Get<ShrineVisits>().gauge = 60;
        });
        var offers = await Visit(client);
        Assert.Equal((1, "10120013"), (offers.gacha_usr_data.gauge_lv, offers.gacha_info[^1].gacha_id));
        await Draw(client, "10120013");
        Assert.Equal(GoldPaint, (await Visit(client)).gacha_info[^1].gacha_id);
        Assert.Equal(3, (await Draw(client, GoldPaint)).result.Single().item_data!.quantity);
    }

    [Fact]
    public async Task The_page_of_chances_is_for_the_player_alone()
    {
        var client = await NewClient().Join();
        // The link must work in a browser that knows nothing of the game's login, so what follows
        // the question mark has to prove whose page it is.
        string link = (await Visit(client)).gacha_info[0].linkUrl;
        using var browser = new HttpClient();
        string page = await browser.GetStringAsync(link);
        Assert.Contains("<b>衣装 6%</b>", page);
        Assert.DoesNotContain("ui/", page);
        // The gauge stands at 20 of 30, so ten draws are missing.
        Assert.Contains("あと10回", page);
        // A shortened link, one without its query and one with another player's id are answered as
        // if there were no such page.
        foreach (string wrong in (string[])[link[..^1], link.Split('?')[0], link.Replace(client.User, "1")]) Assert.Equal(HttpStatusCode.NotFound, (await browser.GetAsync(wrong)).StatusCode);
        Clock.Now += TimeSpan.FromDays(2);
        Assert.Equal(HttpStatusCode.NotFound, (await browser.GetAsync(link)).StatusCode);
    }

    /// <summary>
    /// Asking for text/plain gets the lines with bars that Compare can read; without it the page
    /// comes as HTML.
    /// </summary>
    static async Task<string> ReadPage(string link)
    {
        using var game = new HttpClient { DefaultRequestHeaders = { { "Accept", "text/plain" } } };
        return await game.GetStringAsync(link);
    }

    static Task<GachaInfoGroupFormat> Visit(GameClient client) => client.Get<GachaInfoGroupFormat>("gacha/info_ex");

    static Task<PostGachaExecuteResponse> Draw(GameClient client, string id, bool ten = false) => client.Post<PostGachaExecuteResponse>($"gacha/execute_ex?gacha_id={id}&gacha_10={ten}");

    static async Task<UserDataJSONFormatChild> Snapshot(GameClient client) => (await client.Get<UserDataJSONFormat>("users")).user_data;
}
