namespace Zuvanta.Framework;

/// <summary>The sound of a message box's button.</summary>
public enum MsgBoxSEType
{
    None = -1,
    ok,
    cancel,
}
