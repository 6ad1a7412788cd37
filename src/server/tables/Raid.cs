namespace Zuvanta.Server.Tables;

/// <summary>A festival at which players calm one great one after the other.</summary>
/// <param name="Hp">What it takes to calm one.</param>
/// <param name="MostDamage">No match can do more; games tell the points of their matches themselves.</param>
/// <param name="Opponents">By the number under which they are chosen, from the weakest. Only matches against the last one may cost something in the end.</param>
/// <param name="Reward">Item for each one that is calmed.</param>
/// <param name="Coins">For every match that is played to its end.</param>
/// <param name="Support">The highest factor for players who support girls.</param>
sealed record Raid(int Hp, int MostDamage, Dictionary<string, Raid.Opponent> Opponents, string Reward, int Coins, float Support)
{
    /// <param name="Damage">Multiplies the points of the match.</param>
    public sealed record Opponent(string Name, int ComputerLevel, float Damage, Price Price);
}
