using System.Globalization;

namespace Zuvanta.Server.Tables;

/// <summary>Everything about the game that isn't about a player. It stands in content/tables and can be changed there.</summary>
sealed class GameTables
{
    /// <summary>Last digits of the outfit in which every girl comes.</summary>
    const string FirstOutfit = "0011";

    /// <summary>Stamps that belong to each girl.</summary>
    const int StampsOfGirl = 4;

    public required Dictionary<string, Girl> Girls { get; init; }

    /// <summary>By girl: only those that players can own.</summary>
    public required Dictionary<string, Figures.Figure> Figures { get; init; }

    public required Dictionary<string, Item> Items { get; init; }
    public required VoiceLine[] Voices { get; init; }
    public required StagingTable Staging { get; init; }
    public required LevelTable Levels { get; init; }
    public required HomeTable Home { get; init; }

    /// <summary>What the girls say at home.</summary>
    public required HomeVoiceItem[] HomeLines { get; init; }

    public required GetUsersHomeBannerResponse.DataItem[] Banners { get; init; }
    public required NewsItem[] News { get; init; }

    /// <summary>By the number of the help.</summary>
    public required Dictionary<string, GetHelpResponse.HelpData[]> Help { get; init; }

    public required StartTable Start { get; init; }
    public required Dictionary<string, Title> Titles { get; init; }
    public required MatchTable Matches { get; init; }
    public required LoginBonus LoginBonus { get; init; }
    public required Board[] Boards { get; init; }
    public required NameRules Names { get; init; }

    /// <summary>By the number of the event.</summary>
    public required Dictionary<string, Raid> Raids { get; init; }

    /// <summary>Lower and upper bound of the score by rank (two digits) and class.</summary>
    public required Dictionary<string, int[]> Ranks { get; init; }

    public required RewardTable Rewards { get; init; }
    public required CardArtTable CardArts { get; init; }

    /// <summary>By id, in the order in which they are listed.</summary>
    public required Dictionary<string, Story> Stories { get; init; }

    public required RankingTable Rankings { get; init; }

    /// <summary>Names of all outfits by their ids.</summary>
    public required Dictionary<string, string> Outfits { get; init; }

    /// <summary>All outfits that can be seen, also those of guests.</summary>
    public required HashSet<string> SeenOutfits { get; init; }

    public static GameTables Load(string folder)
    {
        T Read<T>(string name) => TableFile.Read<T>(folder, name + ".json");
        T ReadRecords<T>(string name) => TableFile.ReadRecords<T>(folder, name + ".json");

        var girls = Read<Dictionary<string, Girl>>("characters");
        var everybody = Read<Figures>("figures").Characters;
        var figures = everybody.Where(figure => girls.ContainsKey(figure.Id)).ToDictionary(static figure => figure.Id);
        var tables = new GameTables
        {
            Girls = girls,
            Figures = figures,
            Outfits = figures.Values.SelectMany(static figure => figure.Variations.Select(outfit => ("1" + figure.Id + outfit.Key, outfit.Value[1]))).ToDictionary(),
            SeenOutfits = [.. everybody.SelectMany(static figure => figure.Variations.Keys.Select(outfit => "1" + figure.Id + outfit))],
            Items = Read<Dictionary<string, Item>>("items"),
            Voices = Read<VoiceLine[]>("voices"),
            Staging = Read<StagingTable>("staging"),
            Levels = Read<LevelTable>("levels"),
            Home = Read<HomeTable>("home"),
            HomeLines = ReadRecords<HomeVoiceItem[]>("home-lines"),
            Banners = ReadRecords<GetUsersHomeBannerResponse.DataItem[]>("banners"),
            News = ReadRecords<NewsItem[]>("news"),
            Help = ReadRecords<Dictionary<string, GetHelpResponse.HelpData[]>>("help"),
            Start = Read<StartTable>("start"),
            Titles = Read<Dictionary<string, Title>>("titles"),
            Matches = Read<MatchTable>("matches"),
            LoginBonus = Read<LoginBonus>("login-bonus"),
            Boards = Read<Board[]>("boards"),
            Names = Read<NameRules>("names"),
            Raids = Read<Dictionary<string, Raid>>("raids"),
            Ranks = Read<Dictionary<string, int[]>>("ranks"),
            Rewards = Read<RewardTable>("rewards"),
            CardArts = Read<CardArtTable>("card-arts"),
            Stories = Read<Dictionary<string, Story>>("stories"),
            Rankings = Read<RankingTable>("rankings"),
        };
        string[] faults = [.. TableCheck.FindFaults(tables)];
        return faults.Length == 0 ? tables : throw new InvalidDataException($"The tables in {folder} don't fit together:\n{string.Join('\n', faults)}");
    }

    public static string FirstOutfitOf(string girl) => "1" + girl + FirstOutfit;

    public static string VoiceOf(string girl, string number) => "3" + girl + number;

    public static IEnumerable<string> StampsOf(string girl) =>
        Enumerable.Range(1, StampsOfGirl).Select(number => string.Create(CultureInfo.InvariantCulture, $"5{girl}{number:D4}"));

    /// <summary>The usual art: every card from the first month on, by its place, then the back.</summary>
    public static IEnumerable<int> FirstDeck() =>
        [.. Enumerable.Range(0, CardArtTable.CardCount).Select(static card => CardArtTable.Face(0, card)), CardArtTable.BackOf(0)];

    public int LevelOf(Companions.Bond bond) => Levels.LevelAt(bond.exp, bond.breaks);

    /// <summary>The record of some of an item.</summary>
    public T Describe<T>(string id, int count) where T : ItemDataJSONFormat, new()
    {
        var item = Items[id];
        var record = new T();
        record.item_id = record.icon_id = id;
        record.item_type = Item.TypeOf(id);
        record.item_name = item.Name;
        record.description = item.Description;
        record.quantity = count;
        record.display = true;
        if (item.Exp > 0) record.param = record.extra_id = item.Exp;
        return record;
    }
}
