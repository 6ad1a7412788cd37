namespace Zuvanta.Api;

// Card art.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Lets a card shine by the grade of its art, after some seconds. There is no graded art yet, so no card does.</summary>
    public void SetShinyCard(SceneObject targetCardObj, int level, bool outGame, float startDelay) { }
}
