namespace Zuvanta.Scenes.ShellScenes;

/// <summary>Presses one thing after the other; with --shots it saves a picture of what each of them shows.</summary>
static class Tour
{
    /// <summary>The walk of a player who knows the pages of help already. The program ends after it.</summary>
    /// <param name="start">The name of the picture with which it begins.</param>
    /// <param name="steps">What is pressed, and how many seconds it takes to show.</param>
    public static Func<IEnumerator<Wait>> Start(string start, params (string Button, float Seconds)[] steps)
    {
        Shots.IsLedByScene = true;
        return () => Walk(start, steps);
    }

    /// <summary>No page of help opens by itself any more.</summary>
    public static void KnowHelp()
    {
        const int firstPage = 100001, pages = 30;
        foreach (int page in Enumerable.Range(firstPage, pages))
            SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp[page.ToString()] = int.MaxValue;
    }

    static IEnumerator<Wait> Walk(string start, (string Button, float Seconds)[] steps)
    {
        yield return Wait.Seconds(1.5f);
        Shots.Save(start);
        foreach (var (button, seconds) in steps)
        {
            if (Driver.Find(button) is { } found) Input.Feed.Tap(Stage.WorldToScreen(found.Rect.WorldMiddle));
            else Log.Error($"There is no {button}.");
            yield return Wait.Seconds(seconds);
            Shots.Save(button.Replace('/', '-'));
        }
        Shots.IsLedByScene = false;
    }
}
