namespace Zuvanta.Platform;

/// <summary>Where copied text goes and pasted text comes from.</summary>
public interface IClipboard
{
    string Text { get; set; }
}
