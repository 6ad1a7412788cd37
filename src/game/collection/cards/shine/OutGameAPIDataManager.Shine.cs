namespace Zuvanta.Api;

// Art of a high level shines.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Lets a card shine by the grade of its art, from 1 to 4; nothing for 0.</summary>
    /// <param name="outGame">The card lies in an album and not on a table, where it has its rim already.</param>
    /// <param name="startDelay">Seconds until light runs over it for the first time.</param>
    public void SetShinyCard(SceneObject targetCardObj, int level, bool outGame, float startDelay)
    {
        if (level > 0 && targetCardObj.Find(outGame ? "Image_Fuda/Center" : "FaceImage") is { } face) Run(Shine(face, level, outGame, startDelay));
    }

    Steps Shine(SceneObject face, int level, bool outGame, float startDelay)
    {
        var holder = Stage.Place(new SceneObject(outGame ? "StretchRectTransform" : "Shiny") { Place = Platform.Place.Fill() }, face);
        holder.SetAsFirstSibling();
        var status = new OutGameAPIRequestStatus<SceneObject>();
        InstantiateSceneObject($"custom_fuda/Rarity{level}{(outGame ? "CardScale" : "Card")}", holder, 1, status);
        yield return status;
        status.returnData?.Get<RareCard>()?.SetDelayTimer(startDelay);
    }
}
