using System.Reflection;

namespace Zuvanta.Server.Tables;

/// <summary>Everything about the game that isn't about a player. It stands in content/tables and can be changed there.</summary>
sealed class GameTables
{
    /// <summary>Last digits of the outfit in which every girl comes.</summary>
    const string FirstOutfit = "0011";

    /// <summary>Of everything that players can own but titles, which have fewer.</summary>
    public const int IdDigits = 8;

    /// <summary>Stamps that belong to each girl.</summary>
    const int StampsOfGirl = 4;

    readonly Dictionary<Type, object> tables = [];

    /// <summary>Looks for faults in one table each.</summary>
    readonly List<Func<IEnumerable<string>>> checks = [];

    GameTables(string folder)
    {
        var read = GetType().GetMethod(nameof(Read), BindingFlags.Instance | BindingFlags.NonPublic)!;
        foreach (var type in GetType().Assembly.GetTypes().Where(static type => type.IsClass && type.IsAssignableTo(typeof(ITable))))
            read.MakeGenericMethod(type).Invoke(this, BindingFlags.DoNotWrapExceptions, null, [folder], null);
        Figures = Get<Figures>().Characters.Where(figure => Girls.ContainsKey(figure.Id)).ToDictionary(static figure => figure.Id);
        Outfits = Figures.Values.SelectMany(static figure => figure.Variations.Select(outfit => ("1" + figure.Id + outfit.Key, outfit.Value[1]))).ToDictionary();
        SeenOutfits = [.. Get<Figures>().Characters.SelectMany(static figure => figure.Variations.Keys.Select(outfit => "1" + figure.Id + outfit))];
    }

    // Those that many ask for.
    public GirlTable Girls => Get<GirlTable>();
    public ItemTable Items => Get<ItemTable>();
    public TitleTable Titles => Get<TitleTable>();
    public VoiceTable Voices => Get<VoiceTable>();
    public StagingTable Staging => Get<StagingTable>();
    public LevelTable Levels => Get<LevelTable>();
    public RankTable Ranks => Get<RankTable>();
    public RewardTable Rewards => Get<RewardTable>();
    public CardArtTable CardArts => Get<CardArtTable>();
    public StoryTable Stories => Get<StoryTable>();
    public RankingTable Rankings => Get<RankingTable>();

    /// <summary>By girl: only those that players can own.</summary>
    public Dictionary<string, Figures.Figure> Figures { get; }

    /// <summary>Names of all outfits by their ids.</summary>
    public Dictionary<string, string> Outfits { get; }

    /// <summary>All outfits that can be seen, also those of guests.</summary>
    public HashSet<string> SeenOutfits { get; }

    /// <exception cref="InvalidDataException">One can't be read, or they don't fit together; the message says what is wrong.</exception>
    public static GameTables Load(string folder)
    {
        var tables = new GameTables(folder);
        string[] faults = [.. tables.checks.SelectMany(static check => check())];
        return faults.Length == 0 ? tables : throw new InvalidDataException($"The tables in {folder} don't fit together:\n{string.Join('\n', faults)}");
    }

    public T Get<T>() where T : class, ITable => (T)tables[typeof(T)];

    public static string FirstOutfitOf(string girl) => "1" + girl + FirstOutfit;

    public static string VoiceOf(string girl, string number) => "3" + girl + number;

    public static IEnumerable<string> StampsOf(string girl) =>
        Enumerable.Range(1, StampsOfGirl).Select(number => $"5{girl}{number:D4}");

    /// <summary>The outfits of a girl, from the plainest to the finest.</summary>
    public string[] OutfitsOf(string girl) => [.. Outfits.Keys.Where(outfit => Companions.GirlOf(outfit) == girl).Order(StringComparer.Ordinal)];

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

    void Read<T>(string folder) where T : class, ITable
    {
        var table = TableFile.Read<T>(folder, T.Name + ".json", T.IsOfRecords);
        tables[typeof(T)] = table;
        checks.Add(() => table.FindFaults(this).Select(static fault => $"{T.Name}.json: {fault}"));
    }
}
