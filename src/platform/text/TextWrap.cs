namespace Zuvanta.Platform;

/// <summary>Where a line that is too long may be broken.</summary>
public enum TextWrap
{
    /// <summary>Only at the breaks in the text itself.</summary>
    Off,

    /// <summary>At every Japanese character and between Western words.</summary>
    Plain,

    /// <summary>As Plain, but no line starts with a closing mark or a small kana, or ends with an opening bracket.</summary>
    Kinsoku,
}
