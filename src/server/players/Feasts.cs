/*
 * Works out for each present in the table when its day last came round in Japan, and puts it in
 * the box unless that occurrence is already noted in the player's Box.
 */
namespace Zuvanta.Server.Players;

/// <summary>Days of the year that bring a present: birthdays and New Year. Whoever wasn't there finds it in the box at the next visit.</summary>
static class Feasts
{
    public static void Celebrate(Work work, Player player)
    {
        foreach (var gift in work.Tables.Get<BoxTable>().Gifts)
        {
            switch (gift.Day)
            {
                // Goes through every girl in the tables, whether or not the player has her.
                case BoxTable.DayGift.OfGirl:
                    foreach (var (girl, known) in work.Tables.Girls) Celebrate(work, player, gift, girl, known.Birthday[0], known.Birthday[1], work.Tables.Figures[girl].Name);
                    break;
                case BoxTable.DayGift.OfPlayer when player.Get<Person>().birth is { month: not Birthday.Unknown } birth:
                    Celebrate(work, player, gift, "", birth.month, birth.day);
                    break;
                default:
                    if (gift.FindDate() is { } date) Celebrate(work, player, gift, gift.Day, date.Month, date.Day);
                    break;
            }
        }
    }

    /// <param name="feast">Tells it from all others.</param>
    static void Celebrate(Work work, Player player, BoxTable.DayGift gift, string feast, int month, int day, string name = "")
    {
        var (today, began) = ((work.Now + Work.Zone).Date, DateTimeOffset.FromUnixTimeMilliseconds(player.Get<Person>().started).UtcDateTime + Work.Zone);
        // The latest occurrence, today included: on 3 January 2025 a feast of 24 December gives
        // 2024. Earlier ones missed aren't made up for.
        var last = InYear(today.Year) <= today ? InYear(today.Year) : InYear(today.Year - 1);
        // Takes the year of the feast, not of the visit, so that a late visit in January doesn't
        // bring December's present again.
        string key = $"{gift.Day} {feast} {last.Year}";
        var celebrated = player.Get<Box>().celebrated;
        // A feast on the very day the player started still counts.
        if (last < began.Date || celebrated.Contains(key)) return;
        celebrated.Add(key);
        Box.Put(work, player, new(gift.Item, gift.Count), gift.Text.Replace("{name}", name));

        // 29 February becomes the 28th in common years, where the constructor would throw.
        DateTime InYear(int year) => new(year, month, Math.Min(day, DateTime.DaysInMonth(year, month)));
    }
}
