/*
 * Shows a player's record and stores a birthday. Describe first looks for a computer player with
 * the given user_id and otherwise for a named one, and each kind has its own ProfileOf: one reads
 * stored counts, the other works them out from what computer.Play returns. Both hand CountYaku a
 * function that gives the count for a place, and it fills in the yaku fields. Register stands
 * apart from these.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>Tells what players have reached, and learns their birthdays.</summary>
sealed class ProfileEndpoints : IEndpointFamily
{
    const int NoBirthday = -1;

    /// <summary>A year in which every birthday exists.</summary>
    const int LeapYear = 2000;

    public void Declare(EndpointList list)
    {
        list.Get("users/profile", Access.Visitor, Describe);
        list.Post<BirthdayPostFormat, BirthdayResponseFormat>("users/birth", Access.Player, Register);
    }

    static UserProfileResponseFormat Describe(Call call) => new()
    {
        profile = ComputerPlayer.Find(call.Tables, call.Query("user_id")) is { } computer ? ProfileOf(call, computer) : ProfileOf(call, call.FindNamed()),
    };

    static UserProfileDataFormat ProfileOf(Call call, Player player)
    {
        var (person, career, deeds, purse) = (player.Get<Person>(), player.Get<Career>(), player.Get<Deeds>(), player.Get<Purse>());
        var (companions, supports) = (player.Get<Companions>(), player.Get<Supports>());
        // The deeds of the yaku lie BlockSize apart from Goko on, so that place 2 reads Goko + 2 *
        // BlockSize. Coins and streak show the larger of record and present value: a streak of 7
        // now against a recorded 5 gives 7.
        return CountYaku(place => deeds.Count((int)Deed.Goko + place * MissionManager.BlockSize, AllGirls, call.Today), new()
        {
            user_id = player.Id,
            player_name = person.name,
            login_days = player.Get<Attendance>().days,
            start_game_time = person.started / 1000,
            player_level = Snapshot.LevelOf(call.Tables, player),
            battle_cnt = career.Matches,
            variation_num = companions.outfits.Count,
            player_score = career.score,
            max_zeni = Math.Max(purse.most_coins, purse.coin),
            max_mon = career.most_points,
            max_renzoku_win_cnt = Math.Max(career.longest_streak, career.streak),
            win_cnt = career.wins,
            draw_cnt = career.draws,
            lose_cnt = career.losses,
            title = Snapshot.TitleOf(call.Tables, player),
            variation_id = companions.main,
            badge = [.. supports.girls],
            badge_info = supports.Badges,
        });
    }

    /// <summary>What she has done since the rankings began. What nobody sees of her is left out.</summary>
    static UserProfileDataFormat ProfileOf(Call call, ComputerPlayer computer)
    {
        // Days, matches, wins and losses all come from this one record, so that they agree. Draws
        // are what is left: 100 matches with 50 won and 40 lost make 10.
        var record = computer.Play(call, call.Tables.Rankings.Begin.DayNumber, call.Today);
        // Yaku holds a rate per match, and the fraction of the product is cut off: 250 matches at
        // 0.03 give 7.
        return CountYaku(place => (int)(record.Matches * call.Tables.Rankings.Computers.Yaku[place]), new()
        {
            user_id = computer.Id,
            player_name = computer.Name,
            login_days = record.Days,
            player_level = computer.LevelAfter(record.Matches),
            battle_cnt = record.Matches,
            win_cnt = record.Wins,
            draw_cnt = record.Matches - record.Wins - record.Losses,
            lose_cnt = record.Losses,
            title = computer.Title,
            variation_id = computer.Outfit,
            badge = [.. computer.Badges.Keys],
            badge_info = computer.Badges,
        });
    }

    /// <summary>
    /// The order of places is shared with the blocks of deeds and with Computers.Yaku, which needs
    /// an entry for each of 0 to 15. Another place here would put a different count into the field
    /// for both kinds of player.
    /// </summary>
    static UserProfileDataFormat CountYaku(Func<int, int> count, UserProfileDataFormat profile)
    {
        (profile.goko_cnt, profile.siko_cnt, profile.amesiko_cnt, profile.sanko_cnt) = (count(0), count(1), count(2), count(3));
        (profile.hanami_cnt, profile.tsukimi_cnt, profile.nomi_cnt, profile.inosika_cnt) = (count(4), count(5), count(6), count(7));
        (profile.red_cnt, profile.blue_cnt, profile.book_cnt, profile.tane_cnt) = (count(8), count(9), count(10), count(11));
        (profile.tan_cnt, profile.kasu_cnt, profile.tesi_cnt, profile.kuttuki_cnt) = (count(12), count(13), count(14), count(15));
        return profile;
    }

    /// <summary>A birthday stays. The same one again is a repetition.</summary>
    static BirthdayResponseFormat Register(Call call, BirthdayPostFormat input)
    {
        var birth = call.Player.Get<Person>().birth;
        // The month is tested first because DaysInMonth throws outside 1 to 12. 29 February
        // passes, 30 February doesn't.
        bool isDay = input.month is >= 1 and <= 12 && input.day >= 1 && input.day <= DateTime.DaysInMonth(LeapYear, input.month);
        // A repetition goes through the same steps as the first time, Celebrate included.
        bool isFree = birth.month == Birthday.Unknown || (birth.month, birth.day) == (input.month, input.day);
        if (!isDay || !isFree) return new() { err = NoBirthday };
        (birth.month, birth.day) = (input.month, input.day);
        // It may be today.
        Feasts.Celebrate(call, call.Player);
        return new() { month = birth.month, day = birth.day, home_voice_tbl = Snapshot.HomeVoicesOf(call.Tables, call.Player.Get<Companions>().MainGirl) };
    }
}
