namespace Zuvanta.Server.Battle;

/// <summary>
/// Matches under a number of their own, such as those of a festival. A new kind needs nothing but a class; what they bring is the work of
/// an <see cref="IMatchFollower"/>.
/// </summary>
abstract class Contest
{
    static readonly Contest[] all = OneOfEach.Of<Contest>();

    /// <summary>The one that is open now under a number; none if there isn't any.</summary>
    public static Contest? Find(Work work, string id) => all.FirstOrDefault(contest => contest.IsOpen(work, id));

    protected abstract bool IsOpen(Work work, string id);

    /// <summary>Whether the player may begin such a match now.</summary>
    public virtual bool Admits(Work work, Player player) => true;

    /// <summary>Called for each player in the change that makes the match, to take what it costs and to set it up.</summary>
    public virtual void Begin(Work work, Player player, RoomRecord room) { }

    /// <summary>In which outfit a girl plays here for the player; none for the one who is chosen anyway.</summary>
    public virtual string? FindOutfit(Work work, Player player) => null;

    /// <summary>How strong a computer player is here; none to go by the player's rank.</summary>
    public virtual int? FindComputerLevel(Work work, Player player) => null;
}
