using System.Globalization;

namespace Zuvanta.Server.Tables;

/// <summary>How the present box keeps things, and what it brings on certain days.</summary>
/// <param name="Most">How many presents can wait.</param>
/// <param name="Received">How many of those that were taken are remembered.</param>
sealed record BoxTable(int KeepDays, int Most, int Received, BoxTable.DayGift[] Gifts) : ITable
{
    public static string Name => "box";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (KeepDays <= 0 || Most <= 0) yield return "Presents need time and room.";
        foreach (var gift in Gifts)
            if (gift.Day is not (DayGift.First or DayGift.OfGirl or DayGift.OfPlayer) && gift.FindDate() == null) yield return $"{gift.Day} isn't a day like \"12-31\".";
        foreach (string fault in Gift.FindFaults(tables, Gifts.Select(static gift => new Gift(gift.Item, gift.Count)))) yield return fault;
    }

    /// <param name="Day">Month and day, the player's first one, or whose birthday it is.</param>
    /// <param name="Text">{name} stands for the girl.</param>
    public sealed record DayGift(string Day, string Text, string Item, int Count)
    {
        public const string First = "first", OfGirl = "birthdayOfGirl", OfPlayer = "birthdayOfPlayer";

        /// <summary>In a leap year; none if the day moves.</summary>
        public DateTime? FindDate() => DateTime.TryParseExact("2000-" + Day, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;
    }
}
