namespace Zuvanta.Table;

/// <summary>Says why a deal doesn't count before the cards are dealt anew.</summary>
public sealed class CancelMessage : FadingView
{
    public const float FADE_DURATION = 0.4f, NEXT_DURATION = 2;

    /// <summary>By <see cref="MessageType"/>.</summary>
    public required SceneObject[] messageImageObjs;

    protected override bool TakesPointer => activeMode == Mode.Wait;

    public static CancelMessage? GetInstance() => Stage.Find<CancelMessage>();

    public void Show(MessageType type, Action listener) => Run(PlayCoroutine(ShowCoroutine(type), listener));

    /// <summary>Starts a load that is given back with the message.</summary>
    public AssetHandle<Sprite> LoadAssetAsync(string assetBundleName, string assetName) => LoadAssetAsync<Sprite>($"{assetBundleName}/{assetName}");

    Steps ShowCoroutine(MessageType type)
    {
        for (int i = 0; i < messageImageObjs.Length; i++) messageImageObjs[i].ActiveSelf = i == (int)type;
        GameJingle.GetInstance()?.Play(GameJingle.JingleType.j_draw, 1);
        yield return Wait.For(FadeIn(FADE_DURATION));
        yield return Wait.Seconds(NEXT_DURATION);
        yield return Wait.For(FadeOut(FADE_DURATION));
    }

    public enum MessageType
    {
        /// <summary>All four cards of a month lie on the table.</summary>
        SameMonth,

        /// <summary>Any other reason.</summary>
        SpecialYaku,
    }
}
