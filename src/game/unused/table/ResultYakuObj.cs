/*
 * Fills a row with a yaku's picture and number, plays its entrance and can return it to its
 * resting clip.
 */
namespace Zuvanta.Table;

/// <summary>A yaku's row in the earlier result.</summary>
public sealed class ResultYakuObj : Component
{
    public int Point { get; private set; }

    public void SetValue(Sprite yakuSprite, int num, IReadOnlyList<Sprite> numSprites)
    {
        Point = num;
        if (Object.Find<Picture>("GameObject/YakuImage") is { } image)
        {
            image.Sprite = yakuSprite;
            image.SetNativeSize();
        }
        Object.Find<NumObj>("GameObject/NumObj")?.SetValue(num, numSprites);
    }

    public Steps ShowCoroutine(bool isPlaySE)
    {
        // The method has no yield of its own, so the sound starts with the call, before the
        // returned steps run.
        if (isPlaySE) CommonSE.PlaySE(SEType.s_yaku);
        return Tools.PlayClipAnimation(Get<ClipPlayer>()!, "Show");
    }

    public void ResetState() => Get<ClipPlayer>()!.Play("Default");
}
