using System.Globalization;

namespace Zuvanta.Table;

/// <summary>Holds the effects that play behind and before a girl when she announces a yaku.</summary>
public sealed class SkillEffectObj : Component
{
    public const string SKILL_FILENAME_BASE = "SkillEffect/Skill_eff_{0}";

    /// <summary>By player, yaku and round.</summary>
    Template?[,,] effectPrefabs = new Template?[0, 0, 0];

    readonly List<AssetHandle> handleList = [];

    /// <summary>A second holder that is emptied together with this one.</summary>
    public required SceneObject effect3DParent;

    /// <summary>Where the effect is seen: behind the girl, and before her.</summary>
    public required SceneObject effect3DTargetImage, effect3DTargetImage_front;

    public Steps LoadCoroutine()
    {
        yield break;
    }

    public Steps SetYakuCoroutine(int player, Yakus yaku)
    {
        yield break;
    }

    public void Clear() { }
}
