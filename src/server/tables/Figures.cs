using System.Text.Json;

namespace Zuvanta.Server.Tables;

/// <summary>The girls and their outfits as they are drawn, from the game's own table of figures.</summary>
sealed record Figures(JsonElement Views, Figures.Figure[] Characters) : ITable
{
    public static string Name => "figures";

    /// <param name="Variations">By the last four digits of the outfit's id: who wears it, and its name.</param>
    public sealed record Figure(string Id, string Name, string Sign, string Colour, Dictionary<string, string[]> Variations);
}
