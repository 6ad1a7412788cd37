/*
 * Fetches the player's titles and shows them in a scrolling list with a close button. Prepare has
 * to end before Build, because Build takes the number of rows and their texts from the field that
 * Prepare fills.
 */
namespace Zuvanta.Tests;

/// <summary>The window that the framework's guide shows: the halves of titles that the player owns.</summary>
public sealed class TitleWindow() : SmallWindow("Main/small_window_titles")
{
    GetTitleResponseFormat.TitleData[] titles = [];

    public static SceneObject Template() => Kit.Frame(Kit.Window("称号", Place.Centre(1000, 1200), Kit.CloseButton("close")));

    protected override Steps Prepare()
    {
        var request = Client.Ask<GetTitleResponseFormat>(Client.GetUserTitle);
        yield return Wait.For(ConnectEffect.During(request));
        // Without a reply the window stops instead of showing an empty list.
        if (request.returnData is { } reply) titles = reply.title_1;
        else stop();
    }

    protected override Button Build(SceneObject window)
    {
        // NewRow leaves the label blank, and the last argument fills it by index.
        window.Children.Add(Kit.List("titles", Place.Fill(40, 150, 40, 60), 150, titles.Length, NewRow,
            (row, i) => row.Find<Label>("name")!.Text = titles[i].title));
        return window.Find<Button>("close")!;
    }

    static SceneObject NewRow() => Kit.Row("row", Place.Centre(920, 140), Kit.Text("name", "", Lettering.List, Place.Fill(40, 0, 40, 0)));
}
