namespace Zuvanta.Shell;

/// <summary>A screen of the house. It opens whenever its object is switched on; the navigator does that.</summary>
public interface IPanel
{
    /// <summary>The screen is on its way out.</summary>
    bool isHideBusy { get; }

    /// <summary>Leaves, and then switches the screen's object off. Does nothing while it is off or leaving already.</summary>
    void hide();

    /// <summary>Back to how the screen begins; called each time the player asks for it, before it is switched on.</summary>
    void ResetDisplay() { }

    /// <summary>Closes what lies over the screen itself.</summary>
    void CloseSubPanels() { }

    /// <summary>Chooses the page that the screen shows next.</summary>
    void changeCategory(string category) { }

    /// <summary>Drops what the screen was asked to show, and where it leads back.</summary>
    void Forget() { }
}
