/*
 * Tests and changes a player's name, and lists and changes her title, which is made of two halves.
 * Names go through NameRules both when tested and when changed, so that a change doesn't depend on
 * an earlier test. Titles are chosen from the owned ones, and Fits tells the halves apart for the
 * list as well as for the change.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>What players are called: names and titles.</summary>
sealed class NameEndpoints : IEndpointFamily
{
    const int Unchanged = -1;

    public void Declare(EndpointList list)
    {
        list.Ask<CheckUserInput, CheckUserOutput>("users/name_test", Access.Game, TestName);
        list.Post<ChangeNamePostFormat, ChangeNameResponseFormat>("users/name", Access.Player, ChangeName);
        list.Get("users/title", Access.Player, ListTitles);
        list.Post("users/title", Access.Player, ChangeTitle);
    }

    static CheckUserOutput TestName(Call call, CheckUserInput input) => new() { result = call.Tables.Get<NameRules>().Allow(input.name), input_name = input.name };

    static ChangeNameResponseFormat ChangeName(Call call, ChangeNamePostFormat input)
    {
        if (!call.Tables.Get<NameRules>().Allow(input.name)) return new() { err = Err.Refused };
        call.Player.Get<Person>().name = input.name;
        return new();
    }

    static GetTitleResponseFormat ListTitles(Call call)
    {
        var titles = call.Player.Get<Titles>();
        // Looks the id up directly, so that each owned title and both worn ones need an entry in
        // the tables, Titles.None too where it is worn.
        GetTitleResponseFormat.TitleData Describe(string id) => new() { title_id = id, title = call.Tables.Titles[id].Text, title_ruby = call.Tables.Titles[id].Ruby };
        GetTitleResponseFormat.TitleData[] Choices(int half) => [.. titles.owned.Where(id => Fits(call.Tables, id, half)).Select(Describe)];
        return new()
        {
            title_1 = Choices(1),
            title_2 = Choices(2),
            now_title_1 = Describe(titles.first),
            now_title_2 = Describe(titles.second),
        };
    }

    /// <summary>Without one half there is no title.</summary>
    static ChangeTitlePostFormat ChangeTitle(Call call)
    {
        var titles = call.Player.Get<Titles>();
        var (first, second) = (call.Query("title_1_id"), call.Query("title_2_id"));
        if (first == Titles.None || second == Titles.None) first = second = Titles.None;
        // Ownership is tested first, so that Fits looks up only ids that the player has.
        // Titles.None has to be among the owned ones as well, or a title couldn't be laid down.
        bool isOwned = titles.owned.Contains(first) && titles.owned.Contains(second) && Fits(call.Tables, first, 1) && Fits(call.Tables, second, 2);
        if (isOwned) (titles.first, titles.second) = (first, second);
        return new() { err = Err.Unless(isOwned), mission_item_cnt = Unchanged };
    }

    static bool Fits(GameTables tables, string id, int half) => id == Titles.None || tables.Titles[id].Half == half;
}
