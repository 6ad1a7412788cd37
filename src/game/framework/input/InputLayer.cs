namespace Zuvanta.Framework;

/// <summary>Something that lies over a table and can shut out what is below it, if a <see cref="GameInputTarget"/> stands beside it.</summary>
public abstract class InputLayer : InputTargetBase
{
    protected GameInput? gameInput;
    protected GameInputTarget? gameInputTarget;

    protected override void OnWake()
    {
        base.OnWake();
        gameInput = GameInput.GetInstance();
        gameInputTarget = Get<GameInputTarget>();
        inputTarget = Object;
        Claim(false, false);
    }

    /// <summary>Shuts the windows below out, and takes input itself or not yet.</summary>
    protected void Claim(bool target, bool input)
    {
        if (gameInputTarget == null) return;
        gameInputTarget.targetEnable = target;
        gameInputTarget.inputEnable = input;
    }
}
