using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>One value for each seat at the table.</summary>
[InlineArray(CRules.MaxPlayers)]
internal struct Seats<T>
{
    T first;
}
