using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>Something that knows how large it would like to be.</summary>
public interface IPreferredSize
{
    Vector2 GetPreferredSize();
}
