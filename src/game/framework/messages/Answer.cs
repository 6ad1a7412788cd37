namespace Zuvanta.Framework;

/// <summary>What the player says to a message box: a routine waits for it with <c>yield return</c>.</summary>
public sealed class Answer : IWaitable
{
    readonly MsgBox3? box;

    /// <summary>The index of the pressed button; −1 if the box has gone without one, as with its scene.</summary>
    public int Choice { get; private set; } = -1;

    public bool IsDone => Choice >= 0 || !box.Exists();

    internal Answer(string title, string text, string[] buttonTexts) => box = MsgBox3.Open(title, text, buttonTexts, choice => Choice = choice);

    public static implicit operator Wait(Answer answer) => Wait.For(answer);
}
