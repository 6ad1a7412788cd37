namespace Zuvanta.Shell;

// A place that is a scene of its own.
public sealed partial class SceneMenuButton
{
    /// <summary>Empty for a screen of the house.</summary>
    public string menuName { get; init; } = "";

    public void LoadMenu()
    {
        if (menuName.Length > 0) SceneAssetManager.ChangeScene(menuName, true);
    }
}
