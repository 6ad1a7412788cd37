using System.Globalization;

namespace Zuvanta.Collection;

public sealed partial class UnlockedTamsuCharacterBlock
{
    /// <summary>Asks the server to let this girl play, without waiting for its answer.</summary>
    public void ChangeCharacter()
    {
        DebugLogger.Log("Changing to ID: " + int.Parse(charID, CultureInfo.InvariantCulture).ToString());
        Client?.Run(Client.PostCharacterChange(charID, null));
    }
}
