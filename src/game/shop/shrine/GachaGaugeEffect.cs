namespace Zuvanta.Shop;

/// <summary>The bell above a full rope rings: a wish may be made.</summary>
public sealed class GachaGaugeEffect : ControllerBase
{
    /// <summary>The sound begins before there is anything to see.</summary>
    const float SoundAhead = 0.3f;

    readonly SceneObject?[] gameObjects = new SceneObject?[1];
    InputBlocker? inputBlocker;

    /// <summary>Only outfits of three stars are left.</summary>
    bool hosi3;

    public static GachaGaugeEffect start(bool hosi3)
    {
        var effect = start<GachaGaugeEffect>(getSafeArea().Parent);
        effect.hosi3 = hosi3;
        return effect;
    }

    protected override void OnStart()
    {
        inputBlocker = InputBlocker.start(true, m_root);
        Run(Play());
    }

    protected override void OnDestroy()
    {
        stopController(ref inputBlocker);
        base.OnDestroy();
    }

    Steps Play()
    {
        m_root!.ActiveSelf = false;
        yield return Wait.For(loadPrefabsAsync(["Gacha_ogami/gacha_gauge_animation" + (hosi3 ? "_hosi3" : "")], gameObjects));
        CommonSE.PlaySE(SEType.s_gatyaGauge);
        yield return Wait.Seconds(SoundAhead);
        m_root.ActiveSelf = true;
        if (gameObjects[0]?.Get<Animator>() is { } animator) yield return new WaitForAnimation(animator);
        stopController(ref inputBlocker);
        yield return Wait.For(fadeAnimAsync(Object, -1, 0, FADE_SECONDS));
        done();
    }
}
