namespace Zuvanta.Server.Players;

/// <summary>The girls who play for the player, and how close they have become.</summary>
sealed class Companions : IPlayerState
{
    public static string Name => "companions";

    /// <summary>Owned outfits in the order in which they came.</summary>
    public List<string> outfits = [];

    /// <summary>The outfit in which the main character appears.</summary>
    public string main = "";

    public Dictionary<string, Bond> bonds = [];

    public string MainGirl => GirlOf(main);

    public Bond MainBond => bonds[MainGirl];

    public static string GirlOf(string outfit) => outfit.Substring(1, 3);

    /// <summary>False if the player has the outfit already.</summary>
    public bool Add(string outfit)
    {
        if (outfits.Contains(outfit)) return false;
        outfits.Add(outfit);
        bonds.TryAdd(GirlOf(outfit), new());
        return true;
    }

    public sealed class Bond
    {
        public int exp;

        /// <summary>How often her highest level was raised, and the experience gathered towards the next time.</summary>
        public int breaks, break_exp;
    }
}
