namespace Zuvanta.Table;

/// <summary>What comes over the table during play: stamps and logos, and above announcements the windows.</summary>
public sealed class PlayViews
{
    readonly SceneObject start = LogoTemplates.BuildStart(), yourMove = LogoTemplates.BuildYourMove(), thinking = LogoTemplates.BuildThinking();

    /// <summary>Over the captured cards, so that the table's stay in sight.</summary>
    readonly SceneObject[] stamps = [StampTemplates.Slot(true, 66, -170), StampTemplates.Slot(false, -62, 436)];

    public SceneObject[] OverTable { get; }
    public SceneObject[] Windows { get; }

    /// <summary>By seat on the screen.</summary>
    public GameStampObj[] Stamps => [.. stamps.Select(static slot => slot.Get<GameStampObj>()!)];

    /// <summary>Opens the first round.</summary>
    public GameLogoAnime Start => start.Get<GameLogoAnime>()!;

    public GameLogoAnime YourMove => yourMove.Get<GameLogoAnime>()!;
    public GameThinkingLogo Thinking => thinking.Get<GameThinkingLogo>()!;

    public PlayViews(TimerObj2 turnTimer)
    {
        OverTable = [thinking, start, yourMove, .. stamps];
        Windows = [StampSelectTemplate.Build(), KoikoiSelectTemplate.Build(), TableWindows.BuildYakuList(turnTimer), TableWindows.BuildRules(turnTimer)];
    }
}
