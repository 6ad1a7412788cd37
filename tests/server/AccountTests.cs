/*
 * Follows accounts from their making through sign-in, transfer and deletion, and checks the daily
 * bonuses, the names and what is kept on disk. A GameClient carries User, Password and its tokens;
 * Told holds the player's data from its last LogIn or Authorize. The tests copy or swap these
 * values between clients to play a second machine or a stranger. Time is moved by setting
 * Clock.Now, and where no request can bring about a state, Change writes it into the player
 * directly.
 */
using System.Net;
using System.Text;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests;

public sealed class AccountTests : ServerFixture
{
    /// <summary>Parts of which a letter is put together, however many there are.</summary>
    const string OneLetter = "ᄀᄀᄀᄀᄀᄀᄀᄀᄀᄀ";

    [Fact]
    public async Task An_account_is_there_after_a_restart()
    {
        var client = await NewClient().Join("はなこ", girl: 3);
        // The outfit follows from the girl's number in three digits: girl 3 is 003, which gives 1
        // 003 0011.
        Assert.Equal(("はなこ", "10030011"), (client.Told.user_data.profile.player_name, client.Told.user_data.profile.main_character));
        await Restart();

        // This client knows nothing but user and password, so the name it is told must come from
        // what the server stored.
        var later = NewClient();
        (later.User, later.Password) = (client.User, client.Password);
        await later.LogIn();
        Assert.Equal("はなこ", later.Told.user_data.profile.player_name);
    }

    [Fact]
    public async Task Servers_that_start_together_in_one_folder_share_the_players()
    {
        // A folder of its own, so that nothing is there yet and the four servers have to make
        // settings and database at the same time.
        var folder = Directory.CreateTempSubdirectory("zuvanta-shared");
        // Task.Run lets the starts overlap. Each loads the settings for itself, so the making of
        // the keys is a race as well.
        var servers = await Task.WhenAll(Enumerable.Range(0, 4).Select(_ => Task.Run(() => GameServer.Start(ServerSettings.Load(folder.FullName)))));
        using var client = new GameClient(servers[0].Address, ServerSettings.Load(folder.FullName));
        await client.Join();
        // The account was made at the first server and signs in at the last one. Both must
        // therefore use the same database and accept the keys that are in the folder now.
        using var other = new GameClient(servers[3].Address, ServerSettings.Load(folder.FullName)) { User = client.User, Password = client.Password };
        await other.LogIn();
        // The servers must have let go of their files before the folder is deleted, or that would
        // fail on Windows.
        foreach (var server in servers) await server.DisposeAsync();
        folder.Delete(recursive: true);
    }

    [Fact]
    public async Task A_new_player_has_a_girl_a_full_deck_stamps_and_money()
    {
        var data = (await NewClient().Join(girl: 12)).Told.user_data;
        Assert.Equal("10120011", Assert.Single(data.variation).variation_id);
        // 48 cards and, in the last place, the back.
        Assert.Equal(49, data.fuda_deck.select_id.Length);
        Assert.Equal(("50120001", "50120004"), (data.savedata.stamp1, data.savedata.stamp4));
        Assert.True(data.savedata is { coin: > 0, free_gem: > 0, paid_gem: 0 });
        Assert.Contains(data.item, static item => item.quantity > 0);
        Assert.Equal("012", Assert.Single(data.last_effects).Key);
    }

    [Fact]
    public async Task A_new_sign_in_closes_the_one_before()
    {
        var first = await NewClient().Join();
        var second = NewClient();
        (second.User, second.Password) = (first.User, first.Password);
        await second.LogIn();

        Assert.Equal(HttpStatusCode.Unauthorized, (await first.Send("GET", "users")).Status);
        // Nor can it take the session back with what it was signed in with.
        Assert.Equal(HttpStatusCode.Unauthorized, (await Assert.ThrowsAsync<HttpRequestException>(first.Authorize)).StatusCode);
        // The failed attempt of the first client must not have closed the session of the second.
        Assert.Equal(HttpStatusCode.OK, (await second.Send("GET", "users")).Status);
    }

    [Fact]
    public async Task Nobody_gets_in_with_what_belongs_to_another()
    {
        var (own, other) = (await NewClient().Join(), await NewClient().Join());
        // Three mixtures follow: the own id with another's password, another's id with the own
        // session, and the own session with another's id in the path. After each the client gets
        // its own values back, so that one mistake is tested at a time.
        string password = own.Password;
        own.Password = other.Password;
        Assert.Equal(HttpStatusCode.BadRequest, (await Assert.ThrowsAsync<HttpRequestException>(own.LogIn)).StatusCode);
        own.Password = password;

        (string user, own.User) = (own.User, other.User);
        Assert.Equal(HttpStatusCode.Unauthorized, (await own.Send("GET", "users")).Status);
        Assert.Equal(HttpStatusCode.Unauthorized, (await Assert.ThrowsAsync<HttpRequestException>(own.Authorize)).StatusCode);
        own.User = user;

        // The client is itself again here, and another's id stands in the query alone.
        Assert.Equal(HttpStatusCode.Unauthorized, (await own.Send("GET", $"/api/v1/users?user_id={other.User}")).Status);
        // None of the refused attempts may have cost the player the session.
        Assert.Equal(HttpStatusCode.OK, (await own.Send("GET", "users")).Status);
    }

    [Fact]
    public async Task An_id_token_ends()
    {
        var client = await NewClient().Join();
        Clock.Now += TimeSpan.FromDays(6);
        // After six days the token is still good, after eight it isn't. Using it on the sixth day
        // didn't prolong it, so its time counts from when it was made. A login with the password
        // brings a new one.
        await client.Authorize();
        Clock.Now += TimeSpan.FromDays(2);
        Assert.Equal(HttpStatusCode.Unauthorized, (await Assert.ThrowsAsync<HttpRequestException>(client.Authorize)).StatusCode);
        await client.LogIn();
    }

    [Fact]
    public async Task A_login_ends_with_the_password_it_was_made_with()
    {
        var client = await NewClient().Join();
        // The order matters: the login is made while the password is good but isn't used yet. Then
        // the transfer replaces the password, and the token from the login must have become
        // worthless with it.
        var login = await client.Post<LoginUserResult>("users/login", new LoginUserInput { user_id = client.User, password = client.Password });
        var pair = await client.Post<UserCopyResponseFormat>("users/copy");
        await NewClient().Post<RebirthResponseFormat>("users/rebirth", new RebirthPostFormat { copy_user_id = pair.copy_user_id, copy_password = pair.copy_password });
        Assert.Equal(HttpStatusCode.Unauthorized, (await client.Send("POST", "/auth/custom", new CustomSignInInput { token = login.custome_token })).Status);
    }

    [Fact]
    public async Task What_the_tables_dont_know_any_more_waits_until_they_do()
    {
        var client = await NewClient().Join(girl: 3);
        await Change(client, static player =>
        {
            // Ids that the tables don't have are put where a player keeps things, and an item that
            // they do have is laid into the Attic. This way both directions are tested at once:
            // unknown things go in, known ones come out.
            player.Get<Bag>().Give("29990001", 3);
            player.Get<Companions>().Add("19990011");
            player.Get<Companions>().main = "19990011";
            player.Get<Titles>().owned.Add("19999");
            player.Get<Titles>().first = "19999";
            player.Get<Attic>().items["20020001"] = 7;
        });
        var data = (await client.Authorize()).Told.user_data;
        // The unknown outfit is neither worn nor listed, and the girl falls back to the one she
        // started in. The unknown title shows as none.
        Assert.Equal(("10030011", "", 1), (data.profile.main_character, data.title_name, data.variation.Length));
        Assert.Equal(7, Gift.Count(data, "20020001"));
        Assert.DoesNotContain(data.item, static item => item.item_id == "29990001");
        await client.Get<GetTitleResponseFormat>("users/title");
        // The item isn't lost: it waits in the Attic with its full count of 3.
        Assert.Equal(3, PlayerData.Read(work => work.Find(client.User).Get<Attic>().items["29990001"]));
    }

    [Fact]
    public async Task Creating_an_account_again_after_a_lost_reply_leaves_only_one()
    {
        var client = NewClient();
        var user = await client.Post<HostedUser>("/auth/anonymous", new());
        string token = (await client.Post<IdTokenResult>("/auth/id_token", user)).idtoken;
        var input = new NewUserInput { user_id = user.uid, idtoken = token, name = "はなこ", select_chara_id = 1 };
        // The same input is sent twice, as by a client that never saw the first reply. It must get
        // the same account back, not a second one.
        var lost = await client.Post<NewUserResult>("users", input);
        var known = await client.Post<NewUserResult>("users", input);
        Assert.Equal(lost.user_id, known.user_id);

        (client.User, client.Password) = (known.user_id, known.password);
        // The password is from the second reply, the only one such a client would have. The login
        // also marks the account as used, which makes the difference below.
        await client.LogIn();
        // Whoever has played with an account and still wants a new one keeps both.
        user = await client.Post<HostedUser>("/auth/anonymous", new());
        input.user_id = user.uid;
        input.idtoken = (await client.Post<IdTokenResult>("/auth/id_token", user)).idtoken;
        Assert.NotEqual(known.user_id, (await client.Post<NewUserResult>("users", input)).user_id);
        // The password of the older account still works after the new one was made.
        await client.LogIn();
    }

    [Fact]
    public async Task A_deleted_account_is_gone_and_stays_so()
    {
        var (client, other) = (await NewClient().Join(), await NewClient().Join());
        Assert.True(await client.Ask<bool>("DELETE", "users", null));
        // A client that missed the first reply asks again and must hear the same, although the
        // account is already gone.
        Assert.True(await client.Ask<bool>("DELETE", "users", null));
        Assert.Equal(HttpStatusCode.BadRequest, (await client.Send("GET", "users")).Status);
        Assert.Equal(HttpStatusCode.BadRequest, (await Assert.ThrowsAsync<HttpRequestException>(client.LogIn)).StatusCode);

        string token = other.Token;
        // Deleting a missing account is answered kindly, but that must not open a way to delete a
        // living one without its token.
        other.Token = "guessed";
        Assert.Equal(HttpStatusCode.Unauthorized, (await other.Send("DELETE", "users")).Status);
        other.Token = token;
        Assert.Equal(HttpStatusCode.OK, (await other.Send("GET", "users")).Status);
    }

    [Fact]
    public async Task Every_transfer_pair_takes_the_account_to_another_machine()
    {
        var client = await NewClient().Join();
        var first = await client.Post<UserCopyResponseFormat>("users/copy");
        // The second pair must not make the first one invalid: it is the first that is used below.
        await client.Post<UserCopyResponseFormat>("users/copy");

        var elsewhere = NewClient();
        Assert.Equal(1, (await elsewhere.Post<RebirthResponseFormat>("users/rebirth", new RebirthPostFormat { copy_user_id = first.copy_user_id, copy_password = "WRONG" })).err);
        // People type passwords by hand, so lower case and a space after the fourth character must
        // do no harm.
        string typed = first.copy_password.ToLowerInvariant().Insert(4, " ");
        var account = await elsewhere.Post<RebirthResponseFormat>("users/rebirth", new RebirthPostFormat { copy_user_id = first.copy_user_id, copy_password = typed });
        Assert.Equal((0, client.User), (account.err, account.user_id));
        (elsewhere.User, elsewhere.Password) = (account.user_id, account.password);
        await elsewhere.LogIn();
        // The account has moved: on the old machine both the session and the password have ended.
        Assert.Equal(HttpStatusCode.Unauthorized, (await client.Send("GET", "users")).Status);
        Assert.Equal(HttpStatusCode.BadRequest, (await Assert.ThrowsAsync<HttpRequestException>(client.LogIn)).StatusCode);
    }

    [Fact]
    public async Task Each_day_brings_the_next_bonus_once()
    {
        var client = await NewClient().Join();
        var sheet = Assert.Single(client.Told.user_data.login_bonus_info);
        // Steps count from 0 and days from 1, so the first day is step 0 of day 1.
        Assert.Equal((0, 1), (sheet.step, client.Told.user_data.login_days));
        int coins = client.Told.user_data.savedata.coin;

        // The reply may have been lost.
        Assert.Single((await client.Authorize()).Told.user_data.login_bonus_info);
        // Asking again at the same moment shows the sheet once more but pays nothing. Five hours
        // later on the same day the sheet is gone too.
        Assert.Equal(coins, client.Told.user_data.savedata.coin);
        Clock.Now += TimeSpan.FromHours(5);
        Assert.Empty((await client.Authorize()).Told.user_data.login_bonus_info);

        // Midnight in Japan is at 15 o'clock.
        Clock.Now = new(2026, 4, 1, 15, 0, 0, TimeSpan.Zero);
        // 15:00 UTC is midnight in Japan, nine hours ahead, so the second of April has just begun
        // there.
        Assert.Equal(1, (await client.Authorize()).Told.user_data.login_bonus_info[0].step);
        Assert.Equal(2, client.Told.user_data.login_days);

        // A clock that goes back and forth brings nothing twice, and one that was wrong once doesn't keep the next bonus back.
        foreach (var (days, isNew) in ((int, bool)[])[(365, true), (-365, false), (365, false), (-364, true), (-1, false)])
        {
            // The visits fall on 2 April 2027 (new), 2 April 2026 and 2 April 2027 (both had), 3
            // April 2026 (new) and 2 April 2026 (had). The latest day alone can't decide, or 3
            // April would bring nothing. Through the added minutes no two visits share a moment,
            // at which a sheet would be shown again as after a lost reply.
            Clock.Now = Clock.Now.AddDays(days).AddMinutes(5);
            Assert.Equal(isNew, (await client.LogIn()).Told.user_data.login_bonus_info.Length > 0);
        }
    }

    [Fact]
    public async Task A_newcomer_gets_five_more_bonuses_and_who_was_away_for_long_three()
    {
        var client = await NewClient().Join();
        async Task<string> Visit(int days)
        {
            Clock.Now = Clock.Now.AddDays(days);
            // Type 0 is left out, as it is the daily sheet that comes besides these boards.
            var boards = (await client.LogIn()).Told.user_data.login_bonus_info.Where(static sheet => sheet.type != 0);
            return string.Join(' ', boards.Select(static sheet => $"{sheet.text} {sheet.step}"));
        }

        // The gaps are 1, 2, 1, 2 and 1 days. A missed day costs nothing, because steps count
        // visits and not days.
        for (int visit = 0; visit < 5; visit++) Assert.Equal($"ようこそ {visit}", await Visit(1 + visit % 2));
        // Thirteen days away are too few for a welcome back, fourteen are enough. The three steps
        // then come on three visits, and the next one brings none.
        Assert.Equal("", await Visit(13));
        for (int visit = 0; visit < 3; visit++) Assert.Equal($"おかえりなさい {visit}", await Visit(visit == 0 ? 14 : 1));
        Assert.Equal("", await Visit(1));
    }

    [Fact]
    public async Task Nothing_secret_stands_in_the_data()
    {
        var client = await NewClient().Join();
        string first = client.Token;
        var pair = await client.Post<UserCopyResponseFormat>("users/copy");
        await Restart();
        // The copy that is just being made has another name until it is whole.
        string[] files = ["players.db", "players.db-wal", "players.db.backup"];
        // Latin-1 turns each byte into one character, so text can be searched for in binary files.
        // The -wal file counts because it can hold writes that haven't reached the database file.
        string kept = string.Concat(files.Select(file => Path.Combine(Folder, file)).Where(File.Exists).Select(static path => Encoding.Latin1.GetString(File.ReadAllBytes(path))));
        // If the files were missing or unreadable this way, no secret would be found either.
        // Finding the user id proves that the search works.
        Assert.Contains(client.User, kept);
        foreach (string secret in (string[])[client.Password, client.IdToken, first, client.Token, pair.copy_password])
            Assert.DoesNotContain(secret, kept);
    }

    [Theory]
    [InlineData("はなこ", true)]
    [InlineData("Zoë 3", true)]
    [InlineData("十二文字までならよいのです", false)]
    [InlineData("", false)]
    [InlineData(" はな", false)]
    [InlineData("<size=900>", false)]
    [InlineData("は\nな", false)]
    [InlineData("は\u200bな", false)]
    [InlineData("\u3164", false)]
    [InlineData("は\u2800な", false)]
    [InlineData("\uffa0", false)]
    [InlineData("\ufe0f", false)]
    [InlineData("Nguye\u0302\u0303n 葛\U000E0100", true)]
    [InlineData("Z\u0300\u0301\u0302\u0303\u0304", false)]
    [InlineData(OneLetter + OneLetter + OneLetter + OneLetter + OneLetter, false)]
    [InlineData("Admin", false)]
    public async Task Some_names_are_refused(string name, bool isAllowed)
    {
        var client = await NewClient().Join();
        Assert.Equal(isAllowed, (await client.Post<CheckUserOutput>("users/name_test", new CheckUserInput { name = name })).result);
        // The test of a name and the change itself must come to the same verdict, and a refused
        // change leaves the name from Join.
        Assert.Equal(isAllowed, (await client.Post<ChangeNameResponseFormat>("users/name", new ChangeNamePostFormat { name = name })).err == 0);
        Assert.Equal(isAllowed ? name : "はなこ", (await client.Get<UserDataJSONFormat>("users")).user_data.profile.player_name);
    }
}
