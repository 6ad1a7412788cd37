using System.Numerics;

namespace Zuvanta.Table;

/// <summary>
/// Something that is played over the table. It keeps the pointer from the cards meanwhile, gives back what it has loaded,
/// and tells its listener when it is over. What can't be loaded is logged and left out; the view plays on without it.
/// </summary>
public abstract class StagedView : InputLayer
{
    /// <summary>The girl of an outfit, who can move.</summary>
    const string FigureFile = "Chara_{0}/Skill_{0}_01";

    const float CoverSeconds = 0.2f;

    readonly AssetHandles handleList = new();

    /// <summary>Called once, when the view has gone; each show sets it anew.</summary>
    public Action? onClose { get; protected set; }

    /// <summary>Whether presses end at this view now.</summary>
    protected virtual bool TakesPointer => true;

    public override bool OnMousePush(Vector2 position) => TakesPointer;

    public override bool OnMouseMove(Vector2 position) => TakesPointer;

    public override bool OnMousePull(Vector2 position) => TakesPointer;

    public override bool OnMouseCancel(Vector2 position) => TakesPointer;

    public override bool OnMouseHover(Vector2 position) => TakesPointer;

    /// <summary>Presses a button as a finger would; nothing if a finger couldn't reach it. Nothing on the present table needs it.</summary>
    public static Steps EnterSelectCoroutine(SceneObject obj)
    {
        if (obj.Get<Button>() is not { } button || BackKeyManager.captureCurrentEventData(button) is not { } press) yield break;
        Pointers.Hold(obj, press);
        yield return Wait.Seconds(CustomButtonBase.QUICKPRESS_DURATION_DEFAULT);
        Pointers.LetGo(obj, press, clicks: true);
    }

    /// <summary>Starts a load that is given back with the view.</summary>
    public AssetHandle<T> LoadAssetAsync<T>(string address) => handleList.Load<T>(address);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        GiveBackAssets();
    }

    /// <summary>Gives back all that was loaded, for a view that shows something else the next time.</summary>
    protected void GiveBackAssets() => handleList.Release();

    /// <summary>Gives the pointer back and calls the listener.</summary>
    protected void Close()
    {
        Claim(false, false);
        var listener = onClose;
        onClose = null;
        listener?.Invoke();
    }

    /// <summary>Covers the whole screen, so that the view can go unseen.</summary>
    protected static Steps CoverScreen()
    {
        if (Fade3.GetInstance() is not { } fade) yield break;
        fade.StartFadeOut(CoverSeconds, true);
        yield return Wait.Frame;
        yield return Wait.Until(() => !fade.isFadeActive);
    }

    /// <summary>Puts a player's girl into a holder.</summary>
    protected Steps LoadFigureCoroutine(int teban, SceneObject holder)
    {
        var load = LoadFigure(teban);
        yield return Wait.For(load);
        load.Result?.Place(holder);
    }

    protected AssetHandle<Template> LoadFigure(int teban) =>
        LoadAssetAsync<Template>(string.Format(FigureFile, GameKoikoi2.GetVariationID(teban)));

    /// <summary>Lets the girl in a holder move, once; nothing if there is none.</summary>
    protected static FigureEntry? PlayFigure(SceneObject holder, string animation) =>
        holder.GetInChildren<FigureView>()?.Player?.SetAnimation(0, animation, false);

    /// <summary>Lets the girl in a holder do something in her own manner besides what she plays.</summary>
    protected static void AddToFigure(SceneObject holder, string movement, bool loop) => holder.GetInChildren<FigureView>()?.Player?.Add(movement, loop);

    /// <summary>Lets a layer catch taps, or lets them through.</summary>
    protected static void SetCatching(SceneObject layer, bool on)
    {
        var group = layer.GetOrAdd<Group>();
        group.Interactable = on;
        group.CatchesTaps = on;
    }

    protected static void SetAlpha(SceneObject layer, float alpha) => layer.GetOrAdd<Group>().Alpha = alpha;

    protected static void Vanish(SceneObject layer)
    {
        SetAlpha(layer, 0);
        SetCatching(layer, false);
    }
}
