/*
 * Counts the users who want the sign and fades it only when the first comes or the last goes.
 * InitCourutine places the one persistent instance, which hides itself on waking. Showing and
 * hiding both end in StartFadeCoroutine, whose single named tween lets a newer fade replace an
 * older one, and OnAlphaComplete switches the pictures off once alpha is 0.
 */
namespace Zuvanta.Framework;

/// <summary>The persistent sign that something is being done, shown as long as anybody wants it.</summary>
public sealed class WaitIcon : Component
{
    public const float DURATION = 0.2f;

    const string Address = "Prefab/WaitIcon", TweenName = "WaitIconFade";

    AssetHandle? loadInstanceOperationHandle;
    /// <summary>
    /// Shows minus hides. A hide that comes before its show leaves -1, so that show only reaches 0
    /// and nothing appears.
    /// </summary>
    int refCount;

    /// <summary>None until it has been created.</summary>
    public static WaitIcon? instance => Only<WaitIcon>.Current;

    public required Group canvasGroup { get; init; }

    public required SceneObject imageObject { get; init; }

    /// <summary>Says that the game is being saved.</summary>
    public required SceneObject saveImageObject { get; init; }

    /// <summary>Shown, or about to be.</summary>
    public bool isShow { get; private set; }

    public static WaitIcon? GetInstance() => instance;

    public static Steps InitCourutine(Component? behaviour = null)
    {
        if (instance != null) yield break;
        var load = Catalogue.Load<Template>(Address);
        yield return Wait.For(load);
        if (load.Result == null || instance != null) yield break;
        // The icon keeps the handle of its own template and releases it in OnDestroy.
        load.Result.Place(Stage.Persistent).Get<WaitIcon>()!.loadInstanceOperationHandle = load;
    }

    public void Init()
    {
        canvasGroup.Alpha = 0;
        OnAlphaComplete();
    }

    public void Show(float delay, bool isSave) => Run(ShowCoroutine(delay, isSave));

    public void Hide() => Run(HideCoroutine(false));

    public Steps ShowCoroutine(float delay, bool isSave)
    {
        refCount++;
        bool starts = refCount > 0 && !isShow;
        // Set before the fade is awaited, so a second show during the delay only counts.
        if (starts) isShow = true;
        if (isSave) saveImageObject.ActiveSelf = true;
        if (starts) yield return Wait.For(StartFadeCoroutine(1, DURATION, delay));
    }

    public Steps HideCoroutine(bool isSave)
    {
        refCount--;
        // With two users the first hide leaves 1, and the sign stays.
        bool ends = refCount <= 0 && isShow;
        if (ends) isShow = false;
        if (isSave) saveImageObject.ActiveSelf = false;
        if (ends) yield return Wait.For(StartFadeCoroutine(0, DURATION, 0));
    }

    public Steps StartFadeCoroutine(float alpha, float duration, float delay)
    {
        Tween.Stop(Object, TweenName);
        imageObject.ActiveSelf = true;
        // A hide during the delay of a show finds alpha still 0: the waiting tween is stopped and
        // the picture goes off at once.
        if (canvasGroup.Alpha == alpha)
        {
            OnAlphaComplete();
            yield break;
        }
        Tween.Value(Object, TweenName, canvasGroup.Alpha, alpha, duration, OnAlphaeUpdate, delay: delay, completed: OnAlphaComplete);
        yield return Wait.Seconds(delay + duration);
    }

    public void OnAlphaeUpdate(float alpha) => canvasGroup.Alpha = alpha;

    public void OnAlphaComplete()
    {
        if (canvasGroup.Alpha > 0) return;
        imageObject.ActiveSelf = false;
        // Hide passes false for isSave, so after it the save picture goes only here.
        saveImageObject.ActiveSelf = false;
    }

    protected override void OnWake()
    {
        if (!Only<WaitIcon>.Enter(this)) return;
        Init();
    }

    protected override void OnDestroy()
    {
        Only<WaitIcon>.Leave(this);
        loadInstanceOperationHandle?.Release();
    }
}
