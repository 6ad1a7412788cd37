using System.Text;

namespace Zuvanta.Server.Hosting;

/// <summary>The page that tells a player what the shrine may give her now. Only she gets the way to it, and nobody can change anything there.</summary>
static class ShrinePage
{
    public const string Path = "/shrine/";

    const string Key = "for";

    /// <summary>Of the small bells at the top: together they show what so many draws bring.</summary>
    const int Bells = 100;

    static readonly SignedToken pass = new("shrine", TimeSpan.FromDays(1));

    public static string LinkFor(Call call) => $"{call.Address}{Path}?{Key}={Uri.EscapeDataString(pass.Issue(call.Settings, call.Player.Id))}";

    /// <summary>What its page says to the player whom an address names; none if it is false or too old.</summary>
    public static string? Read(PlayerData playerData, Microsoft.AspNetCore.Http.IQueryCollection query) =>
        pass.Read(playerData.Settings, query[Key].ToString()) is not { } user ? null
        : playerData.Read(work => Account.Exists(work.Data, user) ? Write(work, work.Find(user)) : null);

    /// <summary>The four kinds of things that come, with what all of a kind make together.</summary>
    public static GachaChance[] Summarize(GameTables tables, Shrine shrine)
    {
        var chances = shrine.FindChances();
        return [.. tables.Get<ShrineTable>().Odds.GroupBy(lot => KindOf(tables, lot)).Select(kind => new GachaChance
        {
            name = kind.Key.Name,
            icon = kind.Key.Icon,
            percent = (float)chances.Where(chance => kind.Contains(chance.Lot)).Sum(static chance => chance.Percent),
        })];
    }

    static string Write(Work work, Player player)
    {
        var (tables, shrine) = (work.Tables, new Shrine(work, player));
        string[] favourites = tables.Girls[player.Get<Companions>().MainGirl].Presents;
        var chances = shrine.FindChances().ToLookup(chance => KindOf(tables, chance.Lot));
        var kinds = tables.Get<ShrineTable>().Odds.Select(lot => KindOf(tables, lot)).Distinct().ToArray();

        var page = new StringBuilder("# 百回拝むと\n*");
        double sum = 0;
        foreach (var kind in kinds)
        {
            double next = sum + chances[kind].Sum(static chance => chance.Percent);
            page.Append($" {Math.Round(next * Bells / 100) - Math.Round(sum * Bells / 100)} {kind.Bell}");
            sum = next;
        }
        foreach (var kind in kinds)
        {
            page.Append($"\n= {kind.Bell} {kind.Name} {chances[kind].Sum(static chance => chance.Percent):0.#}%");
            foreach (var (lot, percent) in chances[kind])
            {
                var (picture, name) = lot switch
                {
                    { Outfit: > 0 } => ("-", new string('★', lot.Outfit)),
                    { Favourite: > 0 } => ($"items/{favourites[lot.Favourite - 1]}", $"{tables.Items[favourites[lot.Favourite - 1]].Name}など"),
                    _ => ($"items/{lot.Item}", tables.Items[lot.Item].Name),
                };
                page.Append($" | {picture} {name} {percent:0.#}%");
            }
        }
        return page.Append("\n\n同じ衣装は二度と出ず、ほかへ回ります。\n")
            .Append(shrine.Wishes == 0 ? $"あと{shrine.DrawsToWish}回拝むと、願いがひとつ叶います。" : "鈴を引くと、願いがひとつ叶います。").ToString();
    }

    static Kind KindOf(GameTables tables, ShrineTable.Lot lot) => lot switch
    {
        { Outfit: > 0 } => new("衣装", "ui/icon-outfit", "ui/bell-ears+ui/bell-3"),
        { Favourite: > 0 } => new("贈りもの", "ui/icon-present", "ui/bell-1"),
        _ when tables.CardArts.Items.ContainsKey(lot.Item) => new("札の道具", "ui/icon-pigment", "ui/bell-2"),
        _ => new(tables.Items[lot.Item].Name, $"items/{lot.Item}", "ui/bell-5"),
    };

    /// <param name="Bell">Out of which such things come.</param>
    readonly record struct Kind(string Name, string Icon, string Bell);
}
