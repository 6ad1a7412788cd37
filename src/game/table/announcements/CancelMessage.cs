namespace Zuvanta.Table;

/// <summary>Says why a deal doesn't count before the cards are dealt anew.</summary>
public sealed class CancelMessage : StagedView
{
    public const float FADE_DURATION = 0.4f, NEXT_DURATION = 2;

    public required SceneObject allParent;

    /// <summary>By <see cref="MessageType"/>.</summary>
    public required SceneObject[] messageImageObjs;

    readonly AssetHandles handleList = new();

    public Mode activeMode { get; private set; } = Mode.None;

    protected override bool TakesPointer => activeMode == Mode.Wait;

    public static CancelMessage? GetInstance() => Stage.Find<CancelMessage>();

    public void Show(MessageType type, Action listener) => Run(ShowCoroutine(type, listener));

    /// <summary>Starts a load that is given back with the message.</summary>
    public AssetHandle<Sprite> LoadAssetAsync(string assetBundleName, string assetName) => handleList.Load<Sprite>($"{assetBundleName}/{assetName}");

    protected override void OnWake()
    {
        base.OnWake();
        SetAlpha(allParent, 0);
        SetCatching(allParent, false);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        handleList.Release();
    }

    Steps ShowCoroutine(MessageType type, Action listener)
    {
        onClose = listener;
        Claim(true, false);
        SetCatching(allParent, true);
        for (int i = 0; i < messageImageObjs.Length; i++) messageImageObjs[i].ActiveSelf = i == (int)type;
        GameJingle.GetInstance()?.Play(GameJingle.JingleType.j_draw, 1);
        Fade(0, 1);
        yield return Wait.Seconds(FADE_DURATION);
        Claim(true, true);
        activeMode = Mode.Wait;
        yield return Wait.Seconds(NEXT_DURATION);
        activeMode = Mode.None;
        Claim(true, false);
        Fade(1, 0);
        yield return Wait.Seconds(FADE_DURATION);
        SetCatching(allParent, false);
        Close();
    }

    void Fade(float from, float to) => allParent.Require<Group>().FadeTo("alpha", from, to, FADE_DURATION);

    public enum Mode { None = -1, Wait, Max }

    public enum MessageType
    {
        /// <summary>All four cards of a month lie on the table.</summary>
        SameMonth,

        /// <summary>Any other reason.</summary>
        SpecialYaku,
    }
}
