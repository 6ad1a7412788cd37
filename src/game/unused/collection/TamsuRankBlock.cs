/*
 * Shows one place of a ranking from the public fields nameText and filled. OnStart draws them
 * once; after a later change to the fields, UpdateData has to be called for it to be seen.
 */
namespace Zuvanta.Collection;

/// <summary>A place in an earlier ranking of the girls.</summary>
public sealed class TamsuRankBlock : Component
{
    public string nameText = "";
    public bool filled;

    public required Label textObj { get; init; }

    public required SceneObject filledBG { get; init; }

    public required SceneObject unfilledBG { get; init; }

    public required Picture displayedCharacterImage { get; init; }

    public Sprite? mouseImg { get; init; }

    public void UpdateData()
    {
        UpdateBG(filled);
        UpdateCharImg();
    }

    public void UpdateBG(bool status)
    {
        // Stores the status too, so that a later UpdateData repeats it instead of going back to
        // the old value.
        filled = filledBG.ActiveSelf = status;
        unfilledBG.ActiveSelf = !status;
    }

    public void UpdateCharImg()
    {
        textObj.Text = nameText;
        // Only the exact name "mouse" gets a picture; any other hides the picture's object.
        if (nameText == "mouse") displayedCharacterImage.Sprite = mouseImg;
        else displayedCharacterImage.Object.ActiveSelf = false;
    }

    protected override void OnStart() => UpdateData();
}
