namespace Zuvanta.Platform;

/// <summary>
/// Behaviour of a scene object. Its life: <see cref="OnWake"/> once, as soon as the object is active in a scene
/// (inside the call that put it there); <see cref="OnEnable"/> at every activation; <see cref="OnStart"/> once,
/// before the first <see cref="OnFrame"/> and never in the frame of its creation; <see cref="OnDisable"/> at every
/// deactivation; <see cref="OnDestroy"/> at the end.
/// </summary>
public abstract class Component
{
    bool isEnabled = true;
    SceneObject? sceneObject;

    /// <summary>The object this component belongs to.</summary>
    public SceneObject Object => sceneObject ?? throw new InvalidOperationException($"{GetType().Name} isn't on an object yet.");

    public Rect Rect => Object.Rect;

    public string Name => Object.Name;

    /// <summary>Switches the frame calls, drawing and tap handling of this component alone; its routines go on.</summary>
    public bool Enabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value) return;
            isEnabled = value;
            if (sceneObject is { IsActive: true }) SetOn(value);
        }
    }

    public bool IsDestroyed { get; private set; }

    /// <summary>Enabled, on an active object, in a scene.</summary>
    public bool IsOn { get; private set; }

    internal bool HasWoken { get; private set; }
    internal bool HasStarted { get; private set; }

    protected virtual void OnWake() { }
    protected virtual void OnEnable() { }
    protected virtual void OnStart() { }
    protected virtual void OnFrame() { }
    protected virtual void OnLateFrame() { }
    protected virtual void OnDisable() { }
    protected virtual void OnDestroy() { }

    /// <summary>Starts a routine of this component; it runs at once up to its first wait.</summary>
    public Routine Run(IEnumerator<Wait> steps)
    {
        if (sceneObject is not { IsActive: true } || IsDestroyed) return Routine.Ended(this, steps);
        return sceneObject.Routines.Start(this, steps);
    }

    /// <summary>Ends all routines that this component has started.</summary>
    public void StopRoutines() => sceneObject?.Routines.StopOf(this);

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Removes this component alone from its object.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        StopRoutines();
        sceneObject?.Remove(this);
        End();
    }

    internal void Join(SceneObject owner)
    {
        if (sceneObject != null) throw new InvalidOperationException($"{this} already belongs to an object.");
        sceneObject = owner;
    }

    internal void Wake()
    {
        if (HasWoken || IsDestroyed) return;
        HasWoken = true;
        Guard(OnWake);
    }

    internal void SetOn(bool on)
    {
        if (IsOn == on || IsDestroyed) return;
        IsOn = on;
        if (on)
        {
            Stage.Add(this);
            Guard(OnEnable);
        }
        else
        {
            Stage.Remove(this);
            Guard(OnDisable);
        }
    }

    internal void Start()
    {
        if (HasStarted) return;
        HasStarted = true;
        Guard(OnStart);
    }

    internal void Frame()
    {
        try { OnFrame(); }
        catch (Exception error) { Stage.Report(error, this); }
    }

    internal void LateFrame()
    {
        try { OnLateFrame(); }
        catch (Exception error) { Stage.Report(error, this); }
    }

    internal void End()
    {
        if (IsDestroyed) return;
        SetOn(false);
        IsDestroyed = true;
        if (HasWoken) Guard(OnDestroy);
    }

    void Guard(Action call)
    {
        try { call(); }
        catch (Exception error) { Stage.Report(error, this); }
    }

    public override string ToString() => $"{GetType().Name} on \"{sceneObject?.PathText}\"";
}
