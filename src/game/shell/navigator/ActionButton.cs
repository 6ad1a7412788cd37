namespace Zuvanta.Shell;

/// <summary>The places that tell when something new waits there.</summary>
public enum ActionButton
{
    mainMissionActionButton, mainPresentActionButton, mainStoryActionButton,
    homeActionButton, shopActionButton, menuActionButton, gachaActionButton, tamsuActionButton,

    // On the screen of the characters, for the main one.
    tamsuEffectActionButton, tamsuProfileActionButton, tamsuVariationActionButton, tamsuStoryActionButton, tamsuPresentActionButton,
}
