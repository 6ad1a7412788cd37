/*
 * Plays a month's title once and then tells the listener. Show starts a routine that claims the
 * pointer, loads the pictures, opens the window and plays the animation, then has Hide called. A
 * touch or key can call Hide sooner, once the window is in Mode.Wait. HideCoroutine fades the
 * window out and calls onClose last, when the routine of Show has ended too.
 */
using System.Numerics;

namespace Zuvanta.Table;

/// <summary>The title of a month in eight pictures; it goes by itself or at a touch. Nothing on the present table opens it.</summary>
public sealed class MonthAnime : PopWindow
{
    public const int MONTH_IMAGE_NUM_MIN = 2, MONTH_IMAGE_NUM_MAX = 9;
    public const string MONTH_IMAGE_NAME = "img_anim_month_{0:00}_{1:00}";
    public const string MONTH_IMAGE_OBJ_NAME = "GameObject/MonthImage{0:00}";
    public const float FADE_DURATION = 0.4f;

    /// <summary>
    /// Keeps the loaded pictures until the window is destroyed, as the scene goes on using them
    /// after Show has ended.
    /// </summary>
    readonly AssetHandles handleList = new();
    Routine? coStart;

    public Action? onClose { get; private set; }

    public bool isShow { get; private set; }

    protected override float FadeSeconds => FADE_DURATION;

    public static MonthAnime? GetInstance() => Stage.Find<MonthAnime>();

    /// <param name="month">From 1 to 12.</param>
    public void Show(int month, Action listener)
    {
        isShow = true;
        onClose = listener;
        coStart = Run(ShowCoroutine(month));
    }

    public void Hide()
    {
        // HideCoroutine clears isShow, so the call that ShowCoroutine arranges does nothing if the
        // player has closed the title already.
        if (isShow) Run(HideCoroutine());
    }

    public override bool OnMousePush(Vector2 position) => activeMode == Mode.Wait;

    public override bool OnMouseMove(Vector2 position) => activeMode == Mode.Wait;

    public override bool OnMouseCancel(Vector2 position) => activeMode == Mode.Wait;

    public override bool OnMousePull(Vector2 position)
    {
        if (activeMode != Mode.Wait) return false;
        Hide();
        return true;
    }

    protected override void OnFrame()
    {
        if (activeMode == Mode.Wait && (IsDown(GameInput.BUTTON_ENTER) || IsDown(GameInput.BUTTON_CANCEL))) Hide();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        handleList.Release();
    }

    Steps ShowCoroutine(int month)
    {
        Claim(true);
        for (int i = MONTH_IMAGE_NUM_MIN; i <= MONTH_IMAGE_NUM_MAX; i++)
        {
            // Names count months from 0 and pictures from 2: month 1 begins with
            // img_anim_month_00_02, month 12 with img_anim_month_11_02.
            var load = handleList.Load<Sprite>("etc_common/" + string.Format(MONTH_IMAGE_NAME, month - 1, i));
            yield return Wait.For(load);
            string path = string.Format(MONTH_IMAGE_OBJ_NAME, i);
            if (Object.Find<Picture>(path) is not { } image) Log.Error("Object not found: " + path);
            else if (load.Result is { } sprite) image.Sprite = sprite;
        }
        yield return Wait.For(OpenCoroutine());
        yield return Wait.Seconds(FADE_DURATION);
        if (Get<Animator>() is { } animator)
        {
            animator.SetTrigger("Disp");
            yield return Wait.Frame;
            yield return new WaitForAnimation(animator);
        }
        Run(Tools.DelayMethodCoroutine(1, Hide));
    }

    Steps HideCoroutine()
    {
        isShow = false;
        yield return Wait.For(CloseCoroutine());
        // Touches are taken while the animation still plays, so the routine of Show may not be
        // over. Waiting for it keeps the pointer claimed and the listener uncalled until nothing
        // more of it runs.
        if (coStart != null) yield return coStart;
        Claim(false);
        Get<Animator>()?.SetTrigger("Default");
        onClose?.Invoke();
    }
}
