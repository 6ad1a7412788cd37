using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>All 48 card numbers; the cards still to be drawn come first, the next one last among them.</summary>
[InlineArray(48)]
internal struct DrawPile
{
    byte first;
}
