namespace Zuvanta.Framework;

/// <summary>The message boxes there are; <see cref="Len"/> is their number.</summary>
public enum MsgBoxType
{
    NonTitle_0Button,
    NonTitle_1Button,
    NonTitle_2Buttons,
    Title_0Button,
    Title_1Button,
    Title_2Buttons,
    Len,
}
