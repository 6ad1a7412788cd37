using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>Keeps the best of the actions offered in order. Among equals the seat's very first action wins, then the last.</summary>
internal struct Choice
{
    readonly bool startsWithFirst;
    bool holdsFirst;
    int value;

    public ulong Action { get; private set; }

    /// <param name="startsWithFirst">Whether the first offer is the first action of the seat's list.</param>
    public Choice(bool startsWithFirst)
    {
        this.startsWithFirst = startsWithFirst;
        value = int.MinValue;
    }

    [MethodImpl(Hot.Core)]
    public void Offer(ulong action, int value)
    {
        if (value < this.value || value == this.value && holdsFirst) return;
        holdsFirst = startsWithFirst && Action == 0;
        Action = action;
        this.value = value;
    }
}
