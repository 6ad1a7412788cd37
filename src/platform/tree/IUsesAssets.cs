namespace Zuvanta.Platform;

/// <summary>Something that shows content by address and can have it loaded before it appears.</summary>
public interface IUsesAssets
{
    /// <summary>Starts all loads; the handles belong to the caller.</summary>
    IEnumerable<AssetHandle> LoadAssets();
}
