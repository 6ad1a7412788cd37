namespace Zuvanta.Server.Players;

/// <summary>Makes accounts for new players.</summary>
static class Newcomer
{
    /// <param name="earlier">An account that was made for the same person. If nobody has ever signed in to it, its game never heard of it and asks again.</param>
    /// <param name="girl">Number of the first girl, or the id of her outfit.</param>
    public static NewUserResult Register(Call call, string? earlier, string name, int girl)
    {
        string first = girl.ToString("D3");
        if (first.Length > 3) first = first.Length == 8 ? Companions.GirlOf(first) : "";
        if (!call.Tables.Girls.ContainsKey(first) || !call.Tables.Get<NameRules>().Allow(name)) throw new Refusal(Refusal.Unreadable);

        bool isRepeated = earlier != null && new Player(call.Data, earlier).Get<Attendance>().days == 0;
        var account = isRepeated ? Account.Restart(call.Data, earlier!) : Account.Create(call.Data);
        call.Player = call.Find(account.user_id);
        Begin(call, name, first);
        return account;
    }

    /// <summary>Gives the girl in her usual dress, her stamps, a full deck of cards, and what the tables say.</summary>
    static void Begin(Call call, string name, string girl)
    {
        var player = call.Player;
        var start = call.Tables.Get<StartTable>();
        var person = player.Get<Person>();
        (person.name, person.started) = (name, call.Now.ToUnixTimeMilliseconds());

        var companions = player.Get<Companions>();
        companions.main = GameTables.FirstOutfitOf(girl);
        companions.Add(companions.main);
        player.Get<Stamps>().Add(girl);

        player.Get<CardArt>().decks = [.. Enumerable.Range(0, 3).Select(static _ => GameTables.FirstDeck().ToList())];

        player.Get<Titles>().owned = [.. start.Titles];
        Gifts.Give(player, Item.Coins, start.Coins);
        Gifts.Give(player, Item.FreeGems, start.Gems);
        foreach (var (item, count) in start.Items) Gifts.Give(player, item, count);
        foreach (var gift in call.Tables.Get<BoxTable>().Gifts.Where(static gift => gift.Day == BoxTable.DayGift.First))
            Box.Put(call, player, new(gift.Item, gift.Count), gift.Text);
    }
}
