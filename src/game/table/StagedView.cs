using System.Numerics;

namespace Zuvanta.Table;

/// <summary>Something that is played over the table. It keeps the pointer from the cards meanwhile, and tells its listener when it is over.</summary>
public abstract class StagedView : InputLayer
{
    /// <summary>Called once, when the view has gone; each show sets it anew.</summary>
    public Action? onClose { get; protected set; }

    /// <summary>Whether presses end at this view now.</summary>
    protected virtual bool TakesPointer => true;

    public override bool OnMousePush(Vector2 position) => TakesPointer;

    public override bool OnMouseMove(Vector2 position) => TakesPointer;

    public override bool OnMousePull(Vector2 position) => TakesPointer;

    public override bool OnMouseCancel(Vector2 position) => TakesPointer;

    /// <summary>Presses a button as a finger would; nothing if a finger couldn't reach it. Nothing on the present table needs it.</summary>
    public static Steps EnterSelectCoroutine(SceneObject obj)
    {
        if (obj.Get<Button>() is not { } button || BackKeyManager.captureCurrentEventData(button) is not { } press) yield break;
        Pointers.Hold(obj, press);
        yield return Wait.Seconds(CustomButtonBase.QUICKPRESS_DURATION_DEFAULT);
        Pointers.LetGo(obj, press, clicks: true);
    }

    /// <summary>Gives the pointer back and calls the listener.</summary>
    protected void Close()
    {
        Claim(false, false);
        var listener = onClose;
        onClose = null;
        listener?.Invoke();
    }

    /// <summary>Lets a layer catch taps, or lets them through.</summary>
    protected static void SetCatching(SceneObject layer, bool on)
    {
        var group = layer.Require<Group>();
        group.Interactable = on;
        group.CatchesTaps = on;
    }

    protected static void SetAlpha(SceneObject layer, float alpha) => layer.Require<Group>().Alpha = alpha;
}
