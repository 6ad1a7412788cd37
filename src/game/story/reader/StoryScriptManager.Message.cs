using System.Numerics;

namespace Zuvanta.Story;

// Who says what: the window with its text, and the slip with the speaker's name.
public sealed partial class StoryScriptManager
{
    const string AlphaTween = "AlphaUpdate", PositionTween = "PositionUpdate";
    const float NameDuration = 0.6f, WindowDuration = 0.4f;

    /// <summary>Where the name comes from and goes to.</summary>
    public static readonly Vector2 NAMEAREA_OFFSET_IN = new(-300, 0), NAMEAREA_OFFSET_OUT = new(300, 0);

    public required Label textCharaName { get; init; }

    /// <summary>Stands beside its <see cref="StoryMessageAnime2"/>.</summary>
    public required Label textMessage { get; init; }

    public required Group messageWindow { get; init; }

    public required Group nameArea { get; init; }

    Vector2 nameAreaDefaultPosition;
    string messageCharaName = "", message = "";
    bool isHurried;
    string[] messageVoiceIDs = [], messageActiveNames = [];

    /// <summary>Who says the present message, if it is one girl on the stage.</summary>
    public StoryCharaObj? Speaker => messageActiveNames is [var name] && name.Length > 0 ? FindFigure(name) : null;

    /// <summary>There are words to be read.</summary>
    public bool IsTelling { get; private set; }

    bool IsShowNameArea => nameArea.Alpha > 0;

    void BeginMessage(StoryCommand command)
    {
        messageCharaName = command.Text("chara_name");
        messageVoiceIDs = command.Names("voice_id");
        messageActiveNames = command.Names("active");
        message = "";
    }

    /// <summary>Shows what has been collected, and waits until the player has read it.</summary>
    Steps MessageCoroutine()
    {
        IsTelling = message.Length > 0;
        var highlight = messageActiveNames.Length > 0 ? Run(HighlightCoroutine(messageActiveNames)) : null;
        if (!IsShowNameArea || textCharaName.Text != messageCharaName) yield return Wait.For(ChangeNameCoroutine(messageCharaName));
        if (!IsSkipping && messageVoiceIDs.Length > 0) Start(PlayVoiceList(messageVoiceIDs));
        if (message.Length == 0) yield return Wait.For(InputWaitCoroutine());
        else
        {
            var anime = textMessage.Get<StoryMessageAnime2>()!;
            anime.AnimeReset();
            textMessage.Text = message;
            anime.AnimeStartIn();
            IsInputWaitSkip = false;
            yield return Wait.Until(() => !anime.IsAnimeBusy() || IsInputWaitSkip);
            if (anime.IsAnimeBusy()) anime.AnimeSkip();
            yield return Wait.For(InputWaitCoroutine());
            anime.AnimeStartOut();
            yield return UntilTapped(() => !anime.IsAnimeBusy());
            isHurried = anime.IsAnimeBusy();
            anime.AnimeSkip();
            IsTelling = false;
        }
        if (highlight != null) yield return highlight;
    }

    /// <summary>One tap is enough to see the new name at once, also if it has hurried the text before it away.</summary>
    Steps ChangeNameCoroutine(string name)
    {
        long since = Stage.Frame;
        if (IsShowNameArea) yield return Wait.For(ShowNameAraa(false, IsAnimated && !isHurried));
        textCharaName.Text = name;
        if (name.Length > 0) yield return Wait.For(ShowNameAraa(true, IsAnimated && !isHurried && lastTap <= since));
    }

    Steps ShowWindowCoroutine(bool show)
    {
        Tween.Stop(messageWindow.Object, AlphaTween);
        if (show) yield return Wait.For(ShowNameAraa(false, false));
        float alpha = show ? 1 : 0;
        if (IsSkipping) messageWindow.Alpha = alpha;
        else
        {
            messageWindow.FadeTo(AlphaTween, messageWindow.Alpha, alpha, WindowDuration);
            yield return Wait.Seconds(WindowDuration);
            yield return Wait.Frame;
        }
        if (!show) yield return Wait.For(ShowNameAraa(false, false));
    }

    /// <summary>The name slides in from the left and out to the right.</summary>
    Steps ShowNameAraa(bool show, bool isAnimated)
    {
        var plate = nameArea.Object;
        Tween.Stop(plate, AlphaTween);
        Tween.Stop(plate, PositionTween);
        if (!isAnimated)
        {
            nameArea.Alpha = show ? 1 : 0;
            plate.Rect.Position = nameAreaDefaultPosition;
            yield break;
        }
        Vector2 from = show ? nameAreaDefaultPosition + NAMEAREA_OFFSET_IN : nameAreaDefaultPosition;
        Vector2 to = show ? nameAreaDefaultPosition : nameAreaDefaultPosition + NAMEAREA_OFFSET_OUT;
        nameArea.FadeTo(AlphaTween, nameArea.Alpha, show ? 1 : 0, NameDuration);
        Tween.Value(plate, PositionTween, from, to, NameDuration, place => plate.Rect.Position = place, Ease.Named(show ? "easeOutCirc" : "easeInCirc"));
        double end = Stage.Time + NameDuration;
        yield return UntilTapped(() => Stage.Time >= end);
        yield return Wait.Frame;
        if (Stage.Time < end) yield return Wait.For(ShowNameAraa(show, false));
    }

    /// <summary>Whoever reads fast and taps again doesn't have to watch how names and texts come and go.</summary>
    Wait UntilTapped(Func<bool> isOver)
    {
        long since = Stage.Frame;
        return Wait.Until(() => lastTap > since || isOver());
    }
}
