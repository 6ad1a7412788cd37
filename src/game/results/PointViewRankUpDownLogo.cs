using System.Globalization;

namespace Zuvanta.Results;

/// <summary>Celebrates a new rank, or takes leave of one: the old badge gives way to the new one.</summary>
public sealed class PointViewRankUpDownLogo : Component
{
    const float FADE_DURATION = 0.2f, ANIME_DURATION = 1.5f;

    readonly AssetHandles handleList = new();

    public required Type type;

    /// <summary>Its animator shows the change.</summary>
    public required SceneObject logoTarget;

    public required Picture beforeImage, afterImage;

    /// <param name="beforeRank">The rank that is left.</param>
    public Steps PlayCoroutine(int beforeRank)
    {
        var group = logoTarget.Require<Group>();
        if (logoTarget.ActiveSelf)
        {
            group.FadeTo("alpha", 1, 0, FADE_DURATION);
            yield return Wait.Seconds(FADE_DURATION);
            logoTarget.ActiveSelf = false;
        }
        string change = string.Create(CultureInfo.InvariantCulture, $"result_icon_rank{(type == Type.RankUp ? "Up" : "Down")}_{beforeRank:00}to{beforeRank + (type == Type.RankUp ? 1 : -1):00}");
        var pictures = handleList.Load<SpriteSheet>("Result/" + change);
        yield return Wait.For(pictures);
        if (pictures.Result is not { } found) yield break;

        beforeImage.Sprite = found.Find(change + "_before");
        afterImage.Sprite = found.Find(change + "_after");
        CommonSE.PlaySE(type == Type.RankUp ? SEType.s_koikoi : SEType.s_cancel);
        group.Alpha = 1;
        logoTarget.ActiveSelf = true;
        yield return Wait.Seconds(ANIME_DURATION);
    }

    protected override void OnWake() => logoTarget.ActiveSelf = false;

    protected override void OnDestroy() => handleList.Release();

    public enum Type { RankUp, RankDown }
}
