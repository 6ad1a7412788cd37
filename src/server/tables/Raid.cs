namespace Zuvanta.Server.Tables;

/// <summary>An event in which players wear down one monster after the other.</summary>
/// <param name="Hp">What each monster stands.</param>
/// <param name="MostDamage">No match can do more; games tell the damage themselves.</param>
/// <param name="Opponents">By the number under which they are chosen.</param>
/// <param name="Reward">Item for each monster that falls.</param>
/// <param name="Coins">For every battle.</param>
sealed record Raid(int Hp, int MostDamage, Dictionary<string, Raid.Opponent> Opponents, string Reward, int Coins, DateTimeOffset? Start = null, DateTimeOffset? End = null)
{
    public bool IsOpen(DateTimeOffset now) => (Start == null || now >= Start) && (End == null || now < End);

    /// <param name="Damage">Multiplies the points of the match.</param>
    public sealed record Opponent(int ComputerLevel, float Damage, Price Price);
}
