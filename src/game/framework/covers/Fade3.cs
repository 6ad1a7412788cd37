namespace Zuvanta.Framework;

/// <summary>
/// The full-screen fade of the whole game. It covers the screen from its creation on, and again for each change of scene;
/// while it covers, nothing below takes input, and a loading illustration can be seen on it.
/// </summary>
public sealed class Fade3 : Component
{
    public const string ILLUST_DEFAULT_FILENAME = "Fade/loading_illust_000";
    public const float DURATION = 0.2f;

    /// <summary>Address of the list of loading illustrations.</summary>
    public const string ListAddress = "Fade/illusts";

    const string TemplateAddress = "Fade/Fade_Image", TweenName = "CameraFade";

    /// <summary>Addresses of the loading illustrations.</summary>
    readonly List<string> illustFileNames = [ILLUST_DEFAULT_FILENAME];
    AssetHandle? loadInstanceOperationHandle;
    AssetHandle<Sprite>? illustOperationHandle;
    Routine? coLoad;

    /// <summary>The one fade; none until it has been created.</summary>
    public static Fade3? instance => Only<Fade3>.Current;

    /// <summary>Alpha 1 is covered, 0 uncovered.</summary>
    public required Group canvasGroup { get; init; }

    public required Picture illustImage { get; init; }

    /// <summary>True from the start of a fade until its end.</summary>
    public bool isFadeActive { get; private set; }

    public bool IsBusy => isFadeActive;

    public static Fade3? GetInstance() => instance;

    public static Steps InitCourutine(Component? behaviour = null)
    {
        if (instance != null) yield break;
        var load = Catalogue.Load<Template>(TemplateAddress);
        yield return Wait.For(load);
        if (load.Result == null || instance != null) yield break;
        load.Result.Place(Stage.Persistent).Get<Fade3>()!.loadInstanceOperationHandle = load;
    }

    /// <summary>Creates the fade if need be and reads which illustrations there are.</summary>
    public static Steps InitCourutine2(Component? behaviour = null)
    {
        yield return Wait.For(InitCourutine());
        if (instance is not { } fade) yield break;
        fade.illustFileNames.Clear();
        var list = Catalogue.Load<string>(ListAddress);
        yield return Wait.For(list);
        fade.illustFileNames.AddRange((list.Result ?? "").Split(["\r\n", "\n", "\r"], StringSplitOptions.RemoveEmptyEntries));
        list.Release();
    }

    /// <summary>Uncovers the screen.</summary>
    public void StartFadeIn(float duration, bool isShowIllust) => StartFade(0, duration, isShowIllust);

    public void StartFadeIn(bool isShowIllust) => StartFade(0, DURATION, isShowIllust);

    /// <summary>Covers the screen.</summary>
    public void StartFadeOut(float duration, bool isShowIllust) => StartFade(1, duration, isShowIllust);

    public void StartFadeOut(bool isShowIllust) => StartFade(1, DURATION, isShowIllust);

    /// <summary>Fades from the present state; a newer fade takes the place of an older one.</summary>
    public void StartFade(float alpha, float duration, bool isShowIllust)
    {
        Tween.Stop(Object, TweenName);
        isFadeActive = true;
        if (alpha > 0)
        {
            if (!isShowIllust) HideIllustration();
            else if (coLoad is not { IsDone: false }) coLoad = Run(LoadDispObjCoroutine());
            SetBlocking(true);
        }
        if (canvasGroup.Alpha == alpha) OnAlphaComplete();
        else Tween.Value(Object, TweenName, canvasGroup.Alpha, alpha, duration, OnAlphaeUpdate, completed: OnAlphaComplete);
    }

    public void OnAlphaeUpdate(float alpha) => canvasGroup.Alpha = alpha;

    public void OnAlphaComplete()
    {
        isFadeActive = false;
        SetBlocking(canvasGroup.Alpha > 0);
        if (canvasGroup.Alpha == 0) HideIllustration();
    }

    /// <summary>Shows one of the illustrations, chosen at random.</summary>
    public Steps LoadDispObjCoroutine()
    {
        GiveIllustrationBack();
        if (illustFileNames.Count == 0) yield break;
        var load = illustOperationHandle = Catalogue.Load<Sprite>(illustFileNames[Random.Shared.Next(illustFileNames.Count)]);
        yield return Wait.For(load);
        ShowIllustration(load.Result);
    }

    /// <summary>There is nothing to clear: each illustration is given back as soon as nobody sees it.</summary>
    public void ClearHandleList() { }

    protected override void OnWake()
    {
        if (!Only<Fade3>.Enter(this)) return;
        canvasGroup.Alpha = 1;
        SetBlocking(true);
        ShowIllustration(null);
    }

    protected override void OnDestroy()
    {
        Only<Fade3>.Leave(this);
        illustOperationHandle?.Release();
        loadInstanceOperationHandle?.Release();
    }

    void HideIllustration()
    {
        // A picture that is still on its way must not come up later either.
        coLoad?.Stop();
        GiveIllustrationBack();
    }

    void GiveIllustrationBack()
    {
        ShowIllustration(null);
        illustOperationHandle?.Release();
        illustOperationHandle = null;
    }

    void ShowIllustration(Sprite? sprite)
    {
        illustImage.Sprite = sprite;
        illustImage.Object.ActiveSelf = sprite != null;
    }

    void SetBlocking(bool blocks)
    {
        canvasGroup.Interactable = blocks;
        canvasGroup.CatchesTaps = blocks;
        Get<Canvas>()!.IsModal = blocks;
    }
}
