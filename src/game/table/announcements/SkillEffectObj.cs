namespace Zuvanta.Table;

/// <summary>Holds the effects that play around a girl while she announces a yaku. Each player may have another one for each yaku and round.</summary>
public sealed class SkillEffectObj : Component
{
    public const string SKILL_FILENAME_BASE = "SkillEffect/Skill_eff_{0}";

    /// <summary>A second holder that is emptied together with this one.</summary>
    public required SceneObject effect3DParent;

    /// <summary>Where the layers of an effect are seen: behind the girl, and before her.</summary>
    public required SceneObject effect3DTargetImage, effect3DTargetImage_front;

    readonly AssetHandles handleList = new();

    /// <summary>By player, yaku and round.</summary>
    Template?[,,] effectPrefabs = new Template?[0, 0, 0];

    SceneObject[] Holders => [Object, effect3DParent, effect3DTargetImage, effect3DTargetImage_front];

    /// <summary>Loads all effects of the match. The first one that is missing ends the loading; later ones stay empty.</summary>
    public Steps LoadCoroutine()
    {
        int rounds = GameKoikoi2.GetRuleSetting().GetRounds(true);
        effectPrefabs = new Template?[GameKoikoi2.PLAYER_MAX, (int)Yakus.Yakus, rounds];
        for (int player = 0; player < GameKoikoi2.PLAYER_MAX; player++)
        {
            for (int yaku = 0; yaku < (int)Yakus.Yakus; yaku++)
            {
                for (int round = 1; round <= rounds; round++)
                {
                    string id = GameKoikoi2.GetEffectID(player, (Yakus)yaku, round);
                    if (id.Length == 0) continue;
                    var load = handleList.Load<Template>(string.Format(SKILL_FILENAME_BASE, id));
                    yield return Wait.For(load);
                    if (load.Result == null) yield break;
                    effectPrefabs[player, yaku, round - 1] = load.Result;
                }
            }
        }
    }

    /// <summary>Gets the effect of a player's yaku in this round ready.</summary>
    public Steps SetYakuCoroutine(int player, Yakus yaku)
    {
        Clear();
        yield return Wait.Frame;
        effect3DTargetImage.ActiveSelf = effect3DTargetImage_front.ActiveSelf = false;
        int round = GlobalStates.think.m_currentRound - 1;
        if (round < 0 || round >= effectPrefabs.GetLength(2) || effectPrefabs[player, (int)yaku, round] is not { } template) yield break;
        var cameras = template.Place(Object).GetAllInChildren<EffectCamera>();
        foreach (var camera in cameras)
            camera.ShowIn(cameras.Count > 1 && camera.Name == EffectCamera.FrontName ? effect3DTargetImage_front : effect3DTargetImage);
    }

    public void SetAlpha(float alpha)
    {
        foreach (var holder in Holders) holder.GetOrAdd<Group>().Alpha = alpha;
    }

    public void Clear()
    {
        foreach (var holder in Holders) holder.DestroyChildren();
    }

    protected override void OnDestroy() => handleList.Release();
}
