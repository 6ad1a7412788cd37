namespace Zuvanta.Story;

/// <summary>The answers from which the player chooses; there is no way round them.</summary>
public sealed class StorySelect : StoryWindow<int>
{
    public const float FADE_DURATION = 0.2f;

    const string Sound = "SE/39990052", AlphaTween = "AlphaUpdate";

    readonly AssetHandles handleList = new();
    IReadOnlyList<SelectItem> items = [];
    SoundClip? selectSEClip;
    float usualHeight;

    /// <summary>The whole window, which is faded.</summary>
    public required SceneObject allParent { get; init; }

    /// <summary>Holds the buttons in their order; each has a text "label".</summary>
    public required SceneObject selectButtonParent { get; init; }

    /// <summary>What is answered, for whoever has read fast.</summary>
    public required Label question { get; init; }

    /// <summary>From one answer to the next, and for how many the window stands at its place.</summary>
    public required float itemStep { get; init; }

    /// <inheritdoc cref="itemStep"/>
    public required int usualItems { get; init; }

    public static StorySelect? GetInstance() => Stage.Find<StorySelect>();

    /// <summary>Asks the player; the listener gets the index of the answer.</summary>
    /// <param name="asked">Stays readable above the answers.</param>
    public void Show(IReadOnlyList<SelectItem> selectItems, Action<int> listener, string asked = "")
    {
        if (IsShow) return;
        question.Text = asked;
        items = selectItems;
        Open(listener);
        // Nobody could close a window without answers.
        if (items.Count == 0) Hide(-1);
    }

    /// <summary>Bound to every answer.</summary>
    public void OnButtonClick(SceneObject button)
    {
        CommonSE.instance?.PlayClipOneShot(selectSEClip);
        Hide(button.Parent == selectButtonParent ? button.SiblingIndex : -1);
    }

    protected override void OnWake()
    {
        base.OnWake();
        allParent.GetOrAdd<Group>().Alpha = 0;
        usualHeight = allParent.Rect.Height;
    }

    protected override void OnStart() => Run(LoadSoundCoroutine());

    protected override void OnDestroy()
    {
        base.OnDestroy();
        handleList.Release();
    }

    protected override void Prepare()
    {
        var buttons = selectButtonParent.Children;
        float asked = question.Text.Length > 0 ? question.GetPreferredSize().Y : 0;
        // It grows above its usual height and sinks below it, so that its foot is never in sight.
        float rise = (Math.Min(items.Count, buttons.Count) - usualItems) * itemStep + asked;
        allParent.Rect.Height = usualHeight + Math.Max(rise, 0);
        allParent.Rect.Position = new(0, Math.Min(rise, 0));
        selectButtonParent.Rect.Position = new(0, -asked);
        for (int i = 0; i < buttons.Count; i++)
        {
            buttons[i].ActiveSelf = i < items.Count;
            if (i < items.Count && buttons[i].Find<Label>("label") is { } label) label.Text = items[i].caption;
        }
    }

    protected override float Move(bool show)
    {
        allParent.GetOrAdd<Group>().FadeTo(AlphaTween, show ? 0 : 1, show ? 1 : 0, FADE_DURATION);
        return FADE_DURATION;
    }

    protected override void OnClosed() => IsShow = false;

    Steps LoadSoundCoroutine()
    {
        var load = handleList.Load<SoundClip>(Sound);
        yield return Wait.For(load);
        selectSEClip = load.Result;
        if (selectSEClip == null) DebugLogger.LogError("Asset Load Error: " + Sound);
    }
}
