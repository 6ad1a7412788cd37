using System.Globalization;
using System.Net;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Zuvanta.Server.Hosting;

/// <summary>
/// The pages that the game refers to: terms, rules, questions and so on. Games get the text itself and show it in their own way, browsers a web page.
/// </summary>
static class Pages
{
    static readonly Dictionary<string, string> files = new()
    {
        ["/eula/"] = "terms",
        ["/privacy/"] = "privacy",
        ["/app/license/"] = "license",
        ["/app/license/notices/"] = "notices",
        ["/app/settlement/"] = "settlement",
        ["/app/transaction/"] = "transaction",
        ["/rule/"] = "rule",
        ["/app/qa/"] = "qa",
        ["/contact/"] = "contact",
    };

    public static void Map(IEndpointRouteBuilder app, PlayerData playerData)
    {
        foreach (var (path, name) in files) app.MapGet(path, context => Send(context, name, playerData.Tables));
        app.MapGet("/", context =>
        {
            if (playerData.Settings.OfficialPage.Length == 0) return Send(context, "official", playerData.Tables);
            context.Response.Redirect(playerData.Settings.OfficialPage);
            return Task.CompletedTask;
        });
        app.MapGet(ShrinePage.Path, context =>
        {
            // Its address names the player.
            (context.Response.Headers.CacheControl, context.Response.Headers["Referrer-Policy"]) = ("no-store", "no-referrer");
            return Answer(context, ShrinePage.Read(playerData, context.Request.Query), playerData.Tables);
        });
    }

    static async Task Send(HttpContext context, string name, GameTables tables)
    {
        string file = Path.Combine(AppContext.BaseDirectory, "pages", name + ".txt");
        await Answer(context, File.Exists(file) ? await File.ReadAllTextAsync(file, context.RequestAborted) : null, tables);
    }

    /// <param name="text">None if there is no such page.</param>
    static async Task Answer(HttpContext context, string? text, GameTables tables)
    {
        if (text == null)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        bool isGame = context.Request.Headers.Accept.ToString().StartsWith("text/plain", StringComparison.Ordinal);
        context.Response.ContentType = isGame ? "text/plain; charset=utf-8" : "text/html; charset=utf-8";
        await context.Response.WriteAsync(isGame ? text : ToHtml(text, tables), context.RequestAborted);
    }

    /// <summary>
    /// Headings begin with "# ", entries of a list with "- ", rows of cards with "! ", links with "&gt; " and rows of a table with "= "; an empty line parts
    /// paragraphs. Fields of small pictures, which begin with "* ", are for games only.
    /// </summary>
    static string ToHtml(string text, GameTables tables)
    {
        var page = new StringBuilder("""
            <!DOCTYPE html><html lang="ja"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Zuvanta</title>
            <style>body{max-width:40em;margin:auto;padding:1.5em;background:#f6efdf;color:#231a1f;font:1.1em/1.8 serif}h2{color:#9e2b34}li,p{margin:.4em 0}</style>
            """);
        foreach (string line in text.ReplaceLineEndings("\n").Split('\n'))
        {
            string rest = WebUtility.HtmlEncode(line.Length > 2 ? line[2..] : "");
            page.Append(line switch
            {
                ['#', ' ', ..] => $"<h2>{rest}</h2>",
                ['-', ' ', ..] => $"<li>{rest}</li>",
                ['!', ' ', ..] => CardsOf(line[2..].Split(' '), tables),
                ['>', ' ', ..] => LinkOf(line[2..]),
                ['=', ' ', ..] => RowOf(line[2..]),
                ['*', ' ', ..] => "",
                "" => "<br>",
                _ => WebUtility.HtmlEncode(line) + "<br>",
            });
        }
        return page.ToString();
    }

    /// <summary>Each field begins with its picture, which only games have.</summary>
    static string RowOf(string row)
    {
        string[] fields = [.. row.Split(" | ").Select(static field => WebUtility.HtmlEncode(field[(field.IndexOf(' ') + 1)..]))];
        return $"<p><b>{fields[0]}</b><br>{string.Join("　", fields[1..])}</p>";
    }

    static string LinkOf(string link)
    {
        string address = link.Split(' ')[0], word = link[address.Length..].Trim();
        return $"<p><a href=\"{WebUtility.HtmlEncode(address)}\">{WebUtility.HtmlEncode(word.Length > 0 ? word : address)}</a></p>";
    }

    /// <summary>Tells the names of cards, after the word to them.</summary>
    static string CardsOf(string[] words, GameTables tables)
    {
        var cards = words.Where(static word => word.All(char.IsAsciiDigit))
            .Select(card => tables.CardArts.Cards[CardArtTable.PlaceOf(int.Parse(card, CultureInfo.InvariantCulture))][0]);
        return $"<p>{WebUtility.HtmlEncode($"{string.Join(' ', words.Where(static word => !word.All(char.IsAsciiDigit)))}［{string.Join("・", cards)}］")}</p>";
    }
}
