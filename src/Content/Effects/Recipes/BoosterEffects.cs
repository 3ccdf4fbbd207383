/*
 * Describes the booster and slot machine effects as data, built from ready-made motifs and a few
 * custom layers. EffectCatalog joins this list with the others and registers each recipe's Build
 * under its address. Build puts the first layer on the effect's root and the rest on children, so
 * the order of layers decides both drawing and which system callers get.
 */
using Vantrel.Content.Effects.Shapes;
using static Vantrel.Content.Effects.Recipes.Motifs;

namespace Vantrel.Content.Effects.Recipes;

/// <summary>Magic items, the saucer, the wizard hat and the slot machine.</summary>
internal static class BoosterEffects
{
    /// <summary>
    /// In BeamDots, a ring starts 300 below the centre and rises at 480 for 1.2 seconds, so it
    /// covers 576 and ends about 276 above. Meanwhile its width shrinks from 480 to 168. The
    /// recipe's Color reaches layers without colours of their own, and AddEffect can replace it.
    /// </summary>
    public static readonly EffectRecipe[] All =
    [
        // The effect is drawn over its item, so the halo is hollow to leave the item in sight.
        new("Effects/MainParticle", 1.2f,
        [
            Steady(Shape.Halo, 230, 1.2f) with { Opacity = 0.9f, Shine = 0.15f },
            .. Circling(3, 76, 1.2f, 52, White),
        ]) { Loops = true, Color = Gold },

        new("Effects/BuriedGlint", 1.2f,
            Glitter(7, new(130, 130), 72, White, Pale),
            Rising(Shape.Dot, 6, new(110, 90), 80, 22, 0.9f, Pale, Gold)) { Loops = true },
        new("Effects/edge", 1.2f,
            Steady(Shape.Halo, 240, 1.2f, Pale) with { Shine = 1, Opacity = 0.7f },
            Steady(Shape.Ring, 160, 1.2f, White)) { Loops = true },

        new("Effects/BeamDots", 1.3f,
            new(Shape.Ring)
            {
                Burst = 1,
                PerSecond = 2.3f,
                Offset = new(0, -300),
                Direction = 90,
                Speed = 480,
                Life = 1.2f,
                Size = 480,
                Proportions = new(1, 0.22f),
                SizeOverLife = new((0, 1), (1, 0.35f)),
                AlphaOverLife = Swell,
                Shine = Glowing,
                Colors = [Pale],
            },
            Rising(Shape.Dot, 26, new(320, 260), 440, 28, 1.1f, Pale, Green) with { Offset = new(0, -200) },
            Rising(Shape.Spark, 8, new(280, 260), 440, 52, 1, White) with { Offset = new(0, -200) }) { Loops = true },

        new("Effects/HatPuff", 0.5f,
            Clouds(10, 220, 170, 0.5f),
            Clouds(8, 130, 170, 0.46f, White),
            Stars(9, 330, 58, 0.5f, Gold, White)) { Color = Violet },

        new("Effects/SymbolAppear", 0.5f,
            Rays(480, 0.5f, Gold),
            Streaks(12, 200, 80, 0.36f, White),
            Sparks(8, 190, 60, 0.5f, Gold, White)),

        new("Effects/SymbolHit", 0.6f,
            Flash(340, 0.3f, Pale),
            Ring(320, 0.42f, Gold),
            Sparks(8, 190, 72, 0.6f, White, Gold),
            Sparks(1, 0, 280, 0.22f, White)),
    ];
}
