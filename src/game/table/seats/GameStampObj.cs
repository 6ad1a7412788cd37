namespace Zuvanta.Table;

/// <summary>Shows the stamps of one seat, one at a time.</summary>
public sealed class GameStampObj : Component
{
    readonly Dictionary<string, AssetHandle<Template>> dicStamp = [];

    /// <summary>The balloon, whose animation is as long as a stamp stays.</summary>
    public required SceneObject targetObj;

    public required SceneObject stampParent;

    /// <summary>Lets no stamps through.</summary>
    public bool IsMute { get; set; }

    public bool IsShow { get; private set; }

    /// <summary>Shows a stamp; false if it is refused because of <see cref="IsMute"/> or because another one is up.</summary>
    public bool Show(string stampID, bool isPlaySE)
    {
        if (IsMute || IsShow) return false;
        Run(ShowCoroutine(stampID, isPlaySE));
        return true;
    }

    public Steps ShowCoroutine(string stampID, bool isPlaySE)
    {
        if (IsMute || IsShow) yield break;
        IsShow = true;
        try
        {
            ClearStamp();
            yield return Wait.Frame;
            if (!dicStamp.TryGetValue(stampID, out var load))
                dicStamp[stampID] = load = Catalogue.Load<Template>(GameStampSelect.GetStampFileName(stampID));
            yield return Wait.For(load);
            if (load.Result is not { } picture) yield break;
            picture.Place(stampParent);
            targetObj.ActiveSelf = true;
            if (isPlaySE) CommonSE.PlaySE(SEType.s_stamp);
            yield return Wait.Frame;
            if (targetObj.Get<Animator>() is { } animator) yield return new WaitForAnimation(animator);
            yield return Wait.Frame;
        }
        finally
        {
            // The seat must be free again also when the view around it has been closed half way.
            targetObj.ActiveSelf = false;
            IsShow = false;
        }
    }

    public void ClearStamp() => stampParent.DestroyChildren();

    protected override void OnWake() => targetObj.ActiveSelf = false;

    protected override void OnDestroy()
    {
        ClearStamp();
        foreach (var load in dicStamp.Values) load.Release();
    }
}
