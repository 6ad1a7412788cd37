namespace Zuvanta.Shell;

/// <summary>The ground of the home screen.</summary>
public static class HomeEffect
{
    /// <summary>The ground that is shown; none before the home screen has chosen one.</summary>
    public static OutGameAPIDataManager.HomeBGItem? info { get; set; }
}
