/*
 * Asks the server for its texts, help pages and news over HTTP and checks the replies. One address
 * answers in two forms, chosen by the Accept header, so the page test asks twice with the same
 * HttpClient and adds the header in between. Settings and Clock come from ServerFixture and are
 * changed inside a test, before the request that has to follow them.
 */
using System.Net;
using System.Net.Http.Headers;

namespace Zuvanta.Server.Tests;

/// <summary>The texts to which the game refers.</summary>
public sealed class PageTests : ServerFixture
{
    [Theory]
    [InlineData("/", "# Zuvantaっ！")]
    [InlineData("/eula/?view=app", "# 利用規約")]
    [InlineData("/privacy/?view=app", "# プライバシーポリシー")]
    [InlineData("/app/settlement/", "# 資金決済法に基づく表示")]
    [InlineData("/app/transaction/", "# 特定商取引法に基づく表示")]
    [InlineData("/rule/?view=app", "# 花札は、十二の月")]
    [InlineData("/app/qa/", "# ")]
    [InlineData("/contact/?usp=pp_url&entry.88409646=somebody", "# お問い合わせ")]
    public async Task Games_get_a_page_as_it_is_written_and_browsers_as_a_web_page(string path, string beginning)
    {
        using var http = new HttpClient { BaseAddress = new(Address) };
        string web = await http.GetStringAsync(path);
        Assert.StartsWith("<!DOCTYPE html>", web);
        // The range cuts off the two characters that mark a heading in the plain text, so only the
        // words are looked for in the h2. For /app/qa/ nothing is left of them, and any h2 will
        // do.
        Assert.Contains($"<h2>{beginning[2..]}", web);
        // Only the /contact/ row carries this word, in its query: what a link brings along must
        // not turn up in the page.
        Assert.DoesNotContain("somebody", web);
        http.DefaultRequestHeaders.Accept.Add(new MediaTypeWithQualityHeaderValue("text/plain"));
        Assert.StartsWith(beginning, await http.GetStringAsync(path));
        Assert.Equal(HttpStatusCode.NotFound, (await http.GetAsync("/app/other/")).StatusCode);
    }

    [Fact]
    public async Task The_official_page_can_be_elsewhere()
    {
        Settings.OfficialPage = "https://example.org/house";
        // If the client followed the redirect, it would fetch the other address and Location would
        // be lost.
        using var http = new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = false }) { BaseAddress = new(Address) };
        Assert.Equal(Settings.OfficialPage, (await http.GetAsync("/")).Headers.Location?.AbsoluteUri);
    }

    [Fact]
    public async Task Browsers_read_the_names_of_cards()
    {
        using var http = new HttpClient { BaseAddress = new(Address) };
        Assert.Contains("一月・松［松に鶴・松に赤短・", await http.GetStringAsync("/rule/"));
    }

    /// <summary>
    /// The same help has one page when it opens by itself and three when it is looked up, and for
    /// 100005 the rank decides which page comes. The flag is sent as True or False, with a capital,
    /// as C# writes a bool.
    /// </summary>
    [Theory]
    [InlineData("100006", 1, true, 1, "札絵設定")]
    [InlineData("100006", 1, false, 3, "札絵設定")]
    [InlineData("100005", 1, true, 1, "まずは練習戦")]
    [InlineData("100005", 2, true, 1, "ランク2になりました")]
    public async Task A_help_that_opens_by_itself_has_one_page(string help, int rank, bool opensItself, int count, string first)
    {
        var pages = (await NewClient().Get<GetHelpResponse>($"help/info?rank={rank}&help_id={help}&first_flag={opensItself}")).help_page;
        Assert.Equal((count, first), (pages.Length, pages[0].title));
    }

    [Fact]
    public async Task News_wait_for_a_players_second_day()
    {
        var client = await NewClient().Join();
        Assert.Empty((await client.Get<GetNewsAppInfoResponseFormat>("news/app_info")).new_info);
        // The test logs in again after moving the clock, so it shows that a new day with a login
        // brings the news, not that a new day alone would.
        Clock.Now = Clock.Now.AddDays(1);
        await client.LogIn();
        Assert.NotEmpty((await client.Get<GetNewsAppInfoResponseFormat>("news/app_info")).new_info);
    }
}
