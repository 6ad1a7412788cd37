namespace Zuvanta.Table;

/// <summary>What comes over the table during play: stamps and logos, and above announcements the windows.</summary>
public sealed class PlayViews
{
    readonly SceneObject start = LogoTemplates.BuildStart(), yourMove = LogoTemplates.BuildYourMove(), thinking = LogoTemplates.BuildThinking();
    readonly SceneObject[] stamps = [StampTemplates.Slot(true, -330, 90), StampTemplates.Slot(false, 330, 170)];

    public PlayViews(TimerObj2 turnTimer)
    {
        OverTable = [thinking, .. stamps, start, yourMove];
        Windows = [StampSelectTemplate.Build(), KoikoiSelectTemplate.Build(), TableWindows.BuildYakuList(turnTimer), TableWindows.BuildRules(turnTimer)];
    }

    public SceneObject[] OverTable { get; }
    public SceneObject[] Windows { get; }

    /// <summary>By seat on the screen.</summary>
    public GameStampObj[] Stamps => [.. stamps.Select(static slot => slot.Get<GameStampObj>()!)];

    /// <summary>Opens the first round.</summary>
    public GameLogoAnime Start => start.Get<GameLogoAnime>()!;

    public GameLogoAnime YourMove => yourMove.Get<GameLogoAnime>()!;
    public GameThinkingLogo Thinking => thinking.Get<GameThinkingLogo>()!;
}
