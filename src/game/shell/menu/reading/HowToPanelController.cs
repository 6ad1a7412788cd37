namespace Zuvanta.Shell;

/// <summary>The ways to learn the game: a film, the rules with their cards, the list of yaku, and answers to questions.</summary>
public sealed class HowToPanelController() : SmallWindow("Menu/howto")
{
    const string Rules = "/rule/?view=app", Questions = "/app/qa/";

    protected override Button Build(SceneObject window)
    {
        Bind("movie", StartMovie);
        Bind("rule", static () => PageWindow.start("遊び方", Rules));
        Bind("yaku", static () => start<YakuListWindow>());
        Bind("qa", static () => PageWindow.start("よくある質問", Questions));
        Bind("browser", static () => Desktop.OpenPage(NetworkGame.GetServerAPIURL() + Rules));
        return window.Find<Button>("button_close")!;

        void Bind(string name, Action open) => window.FindDeep(name)!.Get<Button>()!.Clicked += () => WhenOpen(SEType.s_select01, open);
    }

    void StartMovie() => Run(StreamingVideoWindow.OpenAsync(null));
}
