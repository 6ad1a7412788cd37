namespace Zuvanta.Framework;

/// <summary>Fades whole branches of a screen.</summary>
public static class GroupFades
{
    /// <summary>Fades evenly, in place of a running fade of the same name; 0 seconds set the opacity at once.</summary>
    public static void FadeTo(this Group group, string name, float from, float to, float seconds)
    {
        Tween.Stop(group.Object, name);
        Tween.Value(group.Object, name, from, to, seconds, alpha => group.Alpha = alpha);
    }
}
