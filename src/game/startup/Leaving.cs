namespace Zuvanta.Startup;

/// <summary>Stands where the home screen will be: whoever leaves the table leaves the game.</summary>
sealed class Leaving : Component
{
    protected override void OnStart() => App.Quit();
}
