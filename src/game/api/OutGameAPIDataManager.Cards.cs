namespace Zuvanta.Api;

// Card art.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Lets a card shine by the level of its art, after some seconds; level 0 doesn't.</summary>
    public void SetShinyCard(SceneObject targetCardObj, int level, bool outGame, float startDelay)
    {
        if (level > 0) Run(ShinyCardCoroutine(targetCardObj, level, outGame, startDelay));
    }

    static Steps ShinyCardCoroutine(SceneObject card, int level, bool outGame, float startDelay)
    {
        yield break;
    }
}
