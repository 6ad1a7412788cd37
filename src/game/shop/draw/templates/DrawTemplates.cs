/*
 * Binds the names under which the scenes of a draw are loaded to the code that builds them, with
 * the number of prizes, the rarity or the girl written into the name.
 */
namespace Zuvanta.Shop;

/// <summary>What a draw at the shrine is shown with.</summary>
static class DrawTemplates
{
    /// <summary>
    /// BellRack.For gives null for other numbers, so a new one needs a rack there too.
    /// </summary>
    static readonly int[] counts = [1, 3, 10];

    public static void Register()
    {
        // Gatya_zin_SR2 gets the ears, Gatya_zin_SR doesn't.
        foreach (string ceiling in (string[])["N", "R", "SR"])
            foreach (string omen in (string[])["", "2"])
                Template.Register($"Gatya_zin_{ceiling}{omen}", () => GreatBell.Build(ceiling, omen.Length > 0));
        foreach (int count in counts) Template.Register($"Gatya_{count}ren", () => BellRack.For(count)!.Build());
        for (int r = 1; r <= 5; r++)
        {
            // Lambdas share the variable of a for loop: without this copy, one that runs after the
            // loop would build rarity 6.
            int rare = r;
            foreach (int count in (int[])[1, 10])
            {
                Template.Register($"Gatya_Crystal_R{rare}_{count}ren", () => SmallBells.Hanging(rare));
                Template.Register($"itemR{rare}_{count}ren", () => SmallBells.Prize(rare, count));
            }
            Template.Register($"Gatya_Bell_R{rare}", () => SmallBells.CloseBy(rare));
            if (rare > 2) Template.Register($"Gatya/Prefabs/NEW_Catin/BGEffect/NEW_Catin_Particle{rare}", () => CutInCard.Particles(rare));
        }
        Catalogue.Register("Gatya_Girl_{v}", static values =>
        {
            var girl = CharacterTable.Shared.FindVariation(values["v"]) ?? throw new InvalidKeyException(values["v"]);
            return new Template(() => SmallBells.Girl(girl));
        });
        // Rarity 2 has an irregular key, space included, so the loop leaves it out.
        Template.Register("Gatya/Prefabs/NEW_Catin/BGEffect/NEW_Catin_Particle2_ 1", static () => CutInCard.Particles(2));
        Template.Register("Gatya/Prefabs/NEW_Catin/NEW_Catin", CutInCard.Build);
        Template.Register("Gatya/Prefabs/smoke/UIParticle_smoke_R", SmallBells.Smoke);
    }
}
