namespace Zuvanta.Shell;

/// <summary>The ways to learn the game: a film, the rules with their cards, the list of yaku, and answers to questions.</summary>
public sealed class HowToPanelController() : SmallWindow("Menu/howto")
{
    const string Rules = "/rule/?view=app", Questions = "/app/qa/";

    Routine? film;

    protected override Button Build(SceneObject window)
    {
        Let("movie", StartMovie);
        Let("rule", static () => PageWindow.start("遊び方", Rules));
        Let("yaku", static () => start<YakuListWindow>());
        Let("qa", static () => PageWindow.start("よくある質問", Questions));
        Let("browser", static () => Desktop.OpenPage(NetworkGame.GetServerAPIURL() + Rules));
        return window.Find<Button>("button_close")!;

        void Let(string name, Action open) => this.Let(window.FindDeep(name)!.Get<Button>()!, SEType.s_select01, open);
    }

    /// <summary>Whoever taps twice may do so before the film has come.</summary>
    void StartMovie()
    {
        if (film is not { IsDone: false }) film = Run(StreamingVideoWindow.OpenAsync(null));
    }
}
