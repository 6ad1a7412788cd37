/*
 * Puts a girl's level, name and sign on three labels and keeps the same values in properties, so
 * that other code can read back what is shown. Both change together in UpdateDisplay; before its
 * first call the properties hold 0 and empty strings.
 */
namespace Zuvanta.Collection;

/// <summary>Tells in a small place who a girl is.</summary>
public sealed class MiniCharacterDisplay : Component
{
    public required Label selectedCharTamsuText { get; init; }

    public required Label selectedCharNameText { get; init; }

    public required Label selectedCharLevelValText { get; init; }

    public int levelNum { get; private set; }

    public string charName { get; private set; } = "";

    /// <summary>Her sign of the zodiac.</summary>
    public string tamsu { get; private set; } = "";

    public void UpdateDisplay(int levelNum, string charName, string tamsu)
    {
        (this.levelNum, this.charName, this.tamsu) = (levelNum, charName, tamsu);
        selectedCharTamsuText.Text = tamsu;
        selectedCharNameText.Text = charName;
        selectedCharLevelValText.Text = levelNum.ToString();
    }
}
