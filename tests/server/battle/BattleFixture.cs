using Zuvanta.Server.Battle;

namespace Zuvanta.Server.Tests.Battle;

/// <summary>A server whose battle rooms don't wait long.</summary>
public abstract class BattleFixture : ServerFixture
{
    private protected static readonly Pace quick = new()
    {
        Opponent = TimeSpan.FromMilliseconds(300),
        Return = TimeSpan.FromMilliseconds(300),
        Friend = TimeSpan.FromMilliseconds(300),
    };

    private protected override void Adjust(ServerSettings settings) => settings.Pace = quick;
}
