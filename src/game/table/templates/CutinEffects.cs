/*
 * Registers three full-screen effect scenes under fixed keys, each as a factory, so nothing is
 * built until a lambda is called. The two smiles share one recipe and differ in tint, flake and
 * rate; the sad one is rain alone.
 */
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>What glows behind a smiling girl and falls before a sad one.</summary>
static class CutinEffects
{
    public static void Register()
    {
        Template.Register("Chara/eff_smile1_b", static () => Smile("eff_smile1_b", new SKColor(0xFF, 0xC8, 0xD8), "fx/petal", 18));
        Template.Register("Chara/eff_smile2_b", static () => Smile("eff_smile2_b", new SKColor(0xFF, 0xE4, 0x9C), "fx/spark", 14));
        Template.Register(CharaCutinObj.FRONTEFFECT_FILENAME_BASE, static () => new("eff_sad_f") { Place = Place.Fill(), Children = { Flakes.Rain(40) } });
    }

    /// <summary>
    /// The light tints glow and flakes alike, but only the glow is thinned to alpha 170.
    /// </summary>
    static SceneObject Smile(string name, SKColor light, string flake, float rate) => new(name)
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Icon("glow", "fx/glow", Place.Centre(1900, 1900, 0, 260), color: light.WithAlpha(170)),
            Flakes.Rising(flake, rate, 1, light),
        },
    };
}
