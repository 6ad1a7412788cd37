/*
 * Opens the scenes made for testing. Open builds a scene straight from its template, while
 * OpenSignedIn enters the house at its home first and changes to the scene from there, for those
 * that need what the house has set up.
 */
using Zuvanta.Scenes.ShellScenes;

namespace Zuvanta.Scenes.DebugScenes;

/// <summary>Scenes that only developers open.</summary>
public static class DeveloperScenes
{
    [TestScene("story-test", "starts stories by their numbers")]
    public static SceneObject Stories() => Open(DebugOutCanvas.LauncherScene);

    [TestScene("fuda-test", "puts all cards into one picture and tells how long that takes")]
    public static SceneObject Cards() => Open(FudaCreateTest.SceneName);

    [TestScene("home-test", "opens screens of the house without the house")]
    public static SceneObject Home() => OpenSignedIn(nameof(OutGameHomeForTest));

    [TestScene("battle-test", "opens festivals, the practice hall and rankings without the house")]
    public static SceneObject Battle() => OpenSignedIn(nameof(OutGameBattleForTest));

    [TestScene("present-test", "what one does with a girl, without the house")]
    public static SceneObject Present() => OpenSignedIn(nameof(OutGamePresentForTest));

    static SceneObject OpenSignedIn(string scene) => House.At("home", () => Change(scene));

    /// <summary>
    /// The yield makes this a sequence of steps, so the scene changes when the house runs them and
    /// not while it is being built.
    /// </summary>
    static IEnumerator<Wait> Change(string scene)
    {
        SceneAssetManager.ChangeScene(scene, true);
        yield break;
    }

    /// <summary>
    /// Loads at once and builds in the same call; a name without a template fails here.
    /// </summary>
    static SceneObject Open(string scene) => Catalogue.LoadNow<Template>("Scenes/" + scene).Result!.Build();
}
