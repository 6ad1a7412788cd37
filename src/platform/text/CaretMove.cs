namespace Zuvanta.Platform;

/// <summary>What a cursor key does to the caret of a text field.</summary>
public enum CaretMove
{
    Back,
    Forward,
    Home,
    End,
}
