namespace Zuvanta.Server.Tables;

/// <summary>The festivals. One is always on, for some days, and they take turns for ever.</summary>
/// <param name="Begin">The day on which the first one began, at midnight in Japan.</param>
/// <param name="Doubling">How often supporters may multiply the medals of a match afterwards, and by how much.</param>
sealed record FestivalTable(DateOnly Begin, int Days, FestivalTable.Kind[] Turns, FestivalTable.MedalTerms Medals, FestivalTable.GirlTerms Girls, Multiplier Doubling) : ITable
{
    /// <summary>Those that there may be, by mode. Games know by the number what follows a match.</summary>
    static readonly Dictionary<int, string[]> numbers = new() { [1] = ["9", "10", "13", "15", "16", "17", "18"], [2] = ["7", "12"], [3] = ["19", "20"] };

    public static string Name => "events";

    public Kind this[string id] => Turns.First(kind => kind.Id == id);

    /// <summary>The one that is on at a time.</summary>
    public Festival At(DateTimeOffset time) => InTurn((int)Math.Floor((time - Start).TotalDays / Days));

    /// <summary>The one with a number that is on or was the last; none if the number belongs to no festival.</summary>
    public Festival? LastOf(string id, DateTimeOffset time)
    {
        int turn = At(time).Turn;
        return Enumerable.Range(0, Turns.Length).Select(back => InTurn(turn - back)).FirstOrDefault(festival => festival.Kind.Id == id);
    }

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (Turns.Length == 0 || Days <= 0) yield return "There has to be a festival, for a day at least.";
        if (!tables.Items.ContainsKey(Medals.Item)) yield return $"There is no item {Medals.Item}.";
        foreach (var kind in Turns)
        {
            if (!numbers.GetValueOrDefault(kind.Mode, []).Contains(kind.Id)) yield return $"{kind.Id} is no number for a festival of mode {kind.Mode}.";
            if (tables.Stories.GetValueOrDefault(kind.Story)?.Unlock != new Story.Terms(Event: kind.Id))
                yield return $"{kind.Id} begins with {kind.Story}, which isn't open to all its guests.";
            if (kind.Girl is { } girl && !tables.SeenOutfits.Contains(girl)) yield return $"Nobody receives the guests of {kind.Id} as {girl}.";
            if (kind.IsRaid && !tables.Get<RaidTable>().ContainsKey(kind.Id)) yield return $"{kind.Id} has nobody to calm in raids.json.";
        }
    }

    DateTimeOffset Start => new(Begin, TimeOnly.MinValue, Work.Zone);

    Festival InTurn(int turn) => new(Turns[(turn % Turns.Length + Turns.Length) % Turns.Length], turn, Start.AddDays((double)turn * Days), Start.AddDays((turn + 1.0) * Days));

    /// <param name="Mode">1 and 3 are played against others for medals, 2 against the computer for <see cref="Tables.Raid"/>. It also says how the festival looks.</param>
    /// <param name="Story">The one with which it begins.</param>
    /// <param name="Words">What the girl who receives the guests says.</param>
    /// <param name="Banner">The picture that invites at home.</param>
    /// <param name="Flag">What is written on its flag.</param>
    /// <param name="Girl">Her outfit; without one it is the girl who brings most medals.</param>
    /// <param name="Music">Around and in its matches.</param>
    /// <param name="Entry">What a match costs; nothing without it.</param>
    public sealed record Kind(
        string Id, int Mode, string Name, string Story, string Rule, string Words, string Banner, string Flag, string Help, string Music,
        string? Girl = null, EntryTerms? Entry = null)
    {
        public bool IsRaid => Mode == 2;

        /// <summary>Koi-koi brings more medals, and supporters may multiply everything that a match has brought.</summary>
        public bool IsForKoikoi => Mode == 3;
    }

    /// <summary>Some matches a day cost nothing, all others the price.</summary>
    public sealed record EntryTerms(int ADay, int Most, Price Price) : Ration(ADay, Most);

    /// <param name="Points">So many points of the match bring one medal, up to <paramref name="Most"/>.</param>
    /// <param name="Koikoi">Factor for who has said koi-koi and won, where that counts.</param>
    public sealed record MedalTerms(string Item, int Played, int Won, int Points, int Most, float Koikoi);

    /// <summary>Each time another girl brings more, and the one after her somewhat more.</summary>
    public sealed record GirlTerms(float First, float Second);
}
