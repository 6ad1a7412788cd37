namespace Zuvanta.Server.Tables;

/// <summary>One of the girls, as characters.json tells about her.</summary>
/// <param name="Birthday">Month and day.</param>
/// <param name="Voice">The instrument that she speaks with.</param>
/// <param name="Ending">What she adds to the name of a yaku when she knows the player better.</param>
/// <param name="Presents">The five items that she likes best.</param>
/// <param name="Profile">Texts about her by the level from which the player may read them.</param>
sealed record Girl(string Kana, int[] Birthday, string Voice, string Ending, string[] Presents, SortedDictionary<int, string> Profile);
