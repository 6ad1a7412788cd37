/*
 * Shows the house and what opens over it: the home screen on a first and a later visit, the
 * announcements and the pages of help. Each scene picks the panel where House.At arrives and,
 * where needed, a coroutine to run there. Only the panel "home" keeps the login bonus; on the way
 * to any other the guide ends it.
 */
namespace Zuvanta.Scenes.ShellScenes;

public static class HouseScenes
{
    [TestScene("house", "the house as a new player finds it, with a server of its own")]
    public static SceneObject Home() => House.At("home");

    [TestScene("home", "the home screen of somebody who has been here today already")]
    public static SceneObject Again() => House.At("menu", Return);

    [TestScene("announcements", "the pictures that tell of what has begun, after the bonus of a day")]
    public static SceneObject Announcements() => House.At("menu", Announce);

    [TestScene("help-tour", "turns all pages of help; with --shots it saves a picture of each")]
    public static SceneObject Help()
    {
        Shots.IsLedByScene = true;
        return House.At("battle", ReadHelp);
    }

    static IEnumerator<Wait> Announce()
    {
        OutGameAPIDataManager.instance!.userDataFromServer!.user_data.appeal = ["Home/banner_festival", "Home/banner_calming"];
        yield return CommonWindowModalBanner.start()!;
    }

    static IEnumerator<Wait> ReadHelp()
    {
        string[] helps = ["100001", "100002", "100003", "100004", "100005", "100006", "100007", "100008", "100009", "100010", "100011", "100012", "100016", "100017", "100019", "100026"];
        yield return Wait.Seconds(1);
        foreach (string help in helps)
        {
            OutGameAPIDataManager.instance!.OpenHelp(help);
            yield return Wait.Seconds(1);
            // Saves a picture of each page and turns right while that button is usable, otherwise
            // presses close, which ends the loop once the button is gone. A help with three pages
            // gives pictures -1 to -3. If no close button is found after the first second, the
            // help is passed over without a picture.
            for (int page = 1; Driver.Find("button_close") is { } close; page++)
            {
                Shots.Save($"{help}-{page}");
                var next = Driver.Find("button_right") is { } right && right.Get<Button>()!.IsUsable ? right : close;
                next.Get<Button>()!.Click();
                yield return Wait.Seconds(0.7f);
            }
        }
        Shots.IsLedByScene = false;
    }

    /// <summary>
    /// Coming home by way of the menu shows the home screen without the login bonus, which the
    /// guide has finished before.
    /// </summary>
    static IEnumerator<Wait> Return()
    {
        yield return Wait.Seconds(1);
        SceneMenuButtonsController.instance!.ChangePanel("home");
    }
}
