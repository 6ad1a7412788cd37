namespace Zuvanta.Platform;

/// <summary>What a provider keeps for a bundle while the catalogue uses it.</summary>
public interface IBundleResource
{
    BundleFile? GetAssetBundle();
}
