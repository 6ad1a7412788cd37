/*
 * Keys matched against AssetInfo.Kind, under which Catalogue registers its readers and loaders.
 */
namespace Zuvanta.Platform;

/// <summary>The kinds of packed content.</summary>
public static class AssetKind
{
    public const string Picture = "picture";
    public const string Sheet = "sheet";
    public const string Sound = "sound";
    public const string Text = "text";
}
