/*
 * Loads the effect of an announcement ahead of time and takes the calls that announce yaku.
 * LoadCoroutine waits for skillEffectObj and then raises isLoaded, so a caller can start it early
 * and check the flag later. The Show for one yaku goes through the one for a list, which calls its
 * listener before it returns.
 */
namespace Zuvanta.Table;

/// <summary>Announces the yaku that a player has made: her girl, her effect, and each yaku with its name, cards and voice.</summary>
public sealed class YakuAnime2 : StagedView
{
    public enum Mode { None = -1, Wait, Max }

    public const float FADE_DURATION = 0.4f, CHARA_ANIME_WAIT = 0.5f, YAKU_ANIME_WAIT = 0.56666666f, YAKU_WAIT = 2;
    public const string yakuLogoFilePathBase = "SkillEffect/{0}";

    public required SceneObject[] fadeTargets;
    public required SceneObject bgObj;
    public required YakuCardGroup yakuCardGroup;
    public required Template yakuCardObjPrefab;
    public required CharaCutinObj charaCutinObj;
    public required SkillEffectObj skillEffectObj;
    public required SceneObject yakuParent;

    public Mode activeMode { get; private set; } = Mode.None;
    public bool isLoaded { get; private set; }

    protected override bool TakesPointer => activeMode == Mode.Wait;

    public static YakuAnime2? GetInstance() => Stage.Find<YakuAnime2>();

    public Steps LoadCoroutine()
    {
        yield return Wait.For(skillEffectObj.LoadCoroutine());
        // Set only after the wait, so true means that the effect's own load has ended.
        isLoaded = true;
    }

    public void Show(int player, Yakus yaku, ulong captured, Action listener) => Show(player, [yaku], captured, listener);

    public void Show(int player, IReadOnlyList<Yakus> yakuList, ulong captured, Action listener) => listener();

    public void Hide() { }
}
