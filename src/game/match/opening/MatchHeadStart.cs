using System.Globalization;

namespace Zuvanta.Match;

/// <summary>
/// Loads what every match shows while the player still sees the screen before it. The match loads the same and so finds it there;
/// what fails here is tried again and reported by the match.
/// </summary>
public static class MatchHeadStart
{
    static readonly AssetHandles held = new();

    static bool isUnderWay;

    public static void Begin()
    {
        if (isUnderWay) return;
        isUnderWay = true;
        held.Load<Template>(MatchScene.Address);
        held.Load<Template>(ScreenBG.GetScreenBGFileName(GameKoikoi2.stageID));
        for (int card = 0; card < CardManager.CARD_BACK_NO; card++) held.Load<Sprite>(CardManager.GetDefaultFace(card));
        foreach (string name in GameJingle.audioFileNames) held.Load<SoundClip>(string.Format(CultureInfo.InvariantCulture, GameJingle.FILENAME_BASE, name));
    }

    /// <summary>The match has begun to load everything itself, or there will be none.</summary>
    public static void End()
    {
        isUnderWay = false;
        held.Release();
    }
}
