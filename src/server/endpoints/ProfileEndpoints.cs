using System.Globalization;

namespace Zuvanta.Server.Endpoints;

/// <summary>Tells what players have reached, and learns their birthdays.</summary>
sealed class ProfileEndpoints : IEndpointFamily
{
    const int NoBirthday = -1;

    /// <summary>Games count a yaku under this number and the next three, and the following yaku after them.</summary>
    const int FirstYaku = 21, YakuStep = 4;

    /// <summary>A year in which every birthday exists.</summary>
    const int LeapYear = 2000;

    public void Declare(EndpointList list)
    {
        list.Get("users/profile", Access.Visitor, Describe);
        list.Post<BirthdayPostFormat, BirthdayResponseFormat>("users/birth", Access.Player, Register);
    }

    static UserProfileResponseFormat Describe(Call call)
    {
        var player = call.FindNamed();
        var (person, career, deeds, purse) = (player.Get<Person>(), player.Get<Career>(), player.Get<Deeds>(), player.Get<Purse>());
        var companions = player.Get<Companions>();
        string[] supported = [.. player.Get<Supports>().girls];
        int Yaku(int place) => deeds.counters.GetValueOrDefault((FirstYaku + place * YakuStep).ToString(CultureInfo.InvariantCulture))?.GetValueOrDefault("000") ?? 0;
        return new()
        {
            profile = new()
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
                goko_cnt = Yaku(0),
                siko_cnt = Yaku(1),
                amesiko_cnt = Yaku(2),
                sanko_cnt = Yaku(3),
                hanami_cnt = Yaku(4),
                tsukimi_cnt = Yaku(5),
                nomi_cnt = Yaku(6),
                inosika_cnt = Yaku(7),
                red_cnt = Yaku(8),
                blue_cnt = Yaku(9),
                book_cnt = Yaku(10),
                tane_cnt = Yaku(11),
                tan_cnt = Yaku(12),
                kasu_cnt = Yaku(13),
                tesi_cnt = Yaku(14),
                kuttuki_cnt = Yaku(15),
                title = Snapshot.TitleOf(call.Tables, player),
                variation_id = companions.main,
                badge = supported,
                badge_info = supported.ToDictionary(static girl => girl, static _ => 1),
            },
        };
    }

    /// <summary>A birthday stays. The same one again is a repetition.</summary>
    static BirthdayResponseFormat Register(Call call, BirthdayPostFormat input)
    {
        var birth = call.Player.Get<Person>().birth;
        bool isDay = input.month is >= 1 and <= 12 && input.day >= 1 && input.day <= DateTime.DaysInMonth(LeapYear, input.month);
        bool isFree = birth.month == Birthday.Unknown || (birth.month, birth.day) == (input.month, input.day);
        if (!isDay || !isFree) return new() { err = NoBirthday };
        (birth.month, birth.day) = (input.month, input.day);
        return new() { month = birth.month, day = birth.day, home_voice_tbl = Snapshot.HomeVoicesOf(call.Tables, call.Player.Get<Companions>().MainGirl) };
    }
}
