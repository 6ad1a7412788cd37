namespace Zuvanta.Platform;

/// <summary>Something was asked for under an address or a label that the catalogue doesn't know.</summary>
public sealed class InvalidKeyException(string key) : Exception($"The catalogue knows no \"{key}\".")
{
    public string Key { get; } = key;
}
