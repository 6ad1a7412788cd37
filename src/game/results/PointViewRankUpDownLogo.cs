namespace Zuvanta.Results;

/// <summary>Celebrates a new rank, or takes leave of one: the old badge gives way to the new one.</summary>
public sealed class PointViewRankUpDownLogo : Component
{
    const float FADE_DURATION = 0.2f, ANIME_DURATION = 1.5f;

    // The sheet of each change and the two badges on it, by the rank that is left and the one that is reached.
    const string RANKUP_RANKIMAGE_FILENAME_BASE = "Result/result_icon_rankUp_{0:00}to{1:00}", RANKDOWN_RANKIMAGE_FILENAME_BASE = "Result/result_icon_rankDown_{0:00}to{1:00}";
    const string RANKUP_BEFOREIMAGE_NAME_BASE = "result_icon_rankUp_{0:00}to{1:00}_before", RANKDOWN_BEFOREIMAGE_NAME_BASE = "result_icon_rankDown_{0:00}to{1:00}_before";
    const string RANKUP_AFTERIMAGE_NAME_BASE = "result_icon_rankUp_{0:00}to{1:00}_after", RANKDOWN_AFTERIMAGE_NAME_BASE = "result_icon_rankDown_{0:00}to{1:00}_after";

    readonly AssetHandles handleList = new();

    public required Type type;

    /// <summary>Its animator shows the change.</summary>
    public required SceneObject logoTarget;

    public required Picture beforeImage, afterImage;

    /// <param name="beforeRank">The rank that is left.</param>
    public Steps PlayCoroutine(int beforeRank)
    {
        var group = logoTarget.GetOrAdd<Group>();
        if (logoTarget.ActiveSelf)
        {
            group.FadeTo("alpha", 1, 0, FADE_DURATION);
            yield return Wait.Seconds(FADE_DURATION);
            logoTarget.ActiveSelf = false;
        }
        var pictures = handleList.Load<SpriteSheet>(Of(RANKUP_RANKIMAGE_FILENAME_BASE, RANKDOWN_RANKIMAGE_FILENAME_BASE));
        yield return Wait.For(pictures);
        if (pictures.Result is not { } found) yield break;

        beforeImage.Sprite = found.Find(Of(RANKUP_BEFOREIMAGE_NAME_BASE, RANKDOWN_BEFOREIMAGE_NAME_BASE));
        afterImage.Sprite = found.Find(Of(RANKUP_AFTERIMAGE_NAME_BASE, RANKDOWN_AFTERIMAGE_NAME_BASE));
        CommonSE.PlaySE(type == Type.RankUp ? SEType.s_koikoi : SEType.s_cancel);
        group.Alpha = 1;
        logoTarget.ActiveSelf = true;
        yield return Wait.Seconds(ANIME_DURATION);

        string Of(string up, string down) => type == Type.RankUp
            ? string.Format(up, beforeRank, beforeRank + 1)
            : string.Format(down, beforeRank, beforeRank - 1);
    }

    protected override void OnWake() => logoTarget.ActiveSelf = false;

    protected override void OnDestroy() => handleList.Release();

    public enum Type { RankUp, RankDown }
}
