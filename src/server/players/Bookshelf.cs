using System.Globalization;

namespace Zuvanta.Server.Players;

/// <summary>Tells which stories are open to a player, and what opens the others.</summary>
sealed class Bookshelf(Work work, Player player)
{
    readonly GameTables tables = work.Tables;
    readonly Readings readings = player.Get<Readings>();
    readonly Companions companions = player.Get<Companions>();

    readonly Festivities festivities = player.Get<Festivities>();

    /// <summary>Played to their end, against others and in the stories that have been read.</summary>
    readonly int matches = player.Get<Career>().Matches - player.Get<Career>().deserted
        + player.Get<Readings>().read.Keys.Sum(id => work.Tables.Stories.GetValueOrDefault(id)?.Battles.Count ?? 0);

    /// <summary>How many stories have opened since the player last looked, in all and by girl.</summary>
    public (int All, Dictionary<string, int> ByGirl) CountNews()
    {
        string[] news = [.. tables.Stories.Keys.Where(id => !readings.listed.Contains(id) && LockOf(id) == null)];
        return (news.Length, news.Select(Story.GirlOf).OfType<string>().CountBy(static girl => girl).ToDictionary());
    }

    /// <summary>What still keeps a story shut, in words for the player; none if it is open.</summary>
    public string? LockOf(string id)
    {
        var terms = tables.Stories[id].Unlock;
        string place = "";
        int missing = terms.Matches - matches;
        if (terms.Event is { } festival)
        {
            // The guests of a festival may read its first story before they play.
            if (!festivities.matches.TryGetValue(festival, out int played) && work.Tables.Get<FestivalTable>().At(work.Now).Kind.Id != festival)
                return $"{tables.Get<FestivalTable>()[festival].Name}で開きます";
            (place, missing) = (tables.Get<FestivalTable>()[festival].Name + "の", terms.Matches - played);
        }
        if (terms.After is { } before && !readings.read.ContainsKey(before))
            return missing > 0 ? $"{ChapterOf(before)}を読み、{place}対戦あと{missing}回で開きます" : $"{ChapterOf(before)}を読むと開きます";
        if (missing > 0) return $"{place}対戦あと{missing}回で開きます";
        if (Story.GirlOf(id) is not { } girl) return null;
        string name = tables.Figures[girl].Name;
        if (!companions.bonds.TryGetValue(girl, out var bond)) return $"{name}が来ると開きます";
        return tables.LevelOf(bond) < terms.Level ? $"{name}のレベル{terms.Level}で開きます" : null;
    }

    /// <summary>"第三話": stories count within the main story and for each girl.</summary>
    public static string ChapterOf(string id)
    {
        const string digits = "〇一二三四五六七八九";
        int number = int.Parse(id.AsSpan(id.Length - 2), CultureInfo.InvariantCulture);
        string tens = number < 10 ? "" : number < 20 ? "十" : digits[number / 10] + "十";
        return $"第{tens}{(number % 10 > 0 ? digits[number % 10].ToString() : "")}話";
    }
}
