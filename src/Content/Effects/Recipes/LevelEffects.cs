/*
 * Builds a fixed table of recipes, each made of a name, a length in seconds and particle layers
 * that come from Motifs and are then adjusted. EdgeLight and RoundTheButton shape the layers of
 * the two looping effects. The table is filled once, when the class is first used, and only
 * describes effects without drawing them.
 */
using Vantrel.Content.Effects.Shapes;
using static Vantrel.Content.Effects.Recipes.Motifs;

namespace Vantrel.Content.Effects.Recipes;

/// <summary>Collecting, merging and combos.</summary>
internal static class LevelEffects
{
    /// <summary>
    /// Layers made without colours hold an empty list, and the recipes here that have such layers
    /// name a Color, as ComboText does with Gold. Where a recipe doesn't loop, emitting time plus
    /// the longest life fits into its length: ComboText's glitter needs 0.5 + 0.55 = 1.05 of 1.1
    /// seconds.
    /// </summary>
    public static readonly EffectRecipe[] All =
    [
        new("Effects/Trail", 0.5f,
            Tail(70, 0.2f, Pale) with { Opacity = 0.3f },
            Wake(Shape.Spark, 30, 62, 0.42f, White, Pale, Gold)),

        // The slot bar's wells are nearly white, so a violet ring lies under the white one to make it visible.
        new("UI/LandingMarker", 0.35f,
            Ring(200, 0.34f, Violet) with { Shine = 0 },
            Ring(186, 0.34f, White)),

        new("UI/MergeGlow", 0.3f,
            Flash(290, 0.3f, Gold) with { AlphaOverLife = Swell, Shine = 0.2f },
            Flash(190, 0.3f, Pale) with { AlphaOverLife = Swell }),

        new("UI/MergeBurst", 0.5f,
            Flash(300, 0.24f, Gold) with { Shine = 0.2f, Opacity = 0.85f },
            Ring(340, 0.38f, Gold),
            Streaks(10, 190, 74, 0.3f, White),
            Stars(10, 185, 58, 0.5f, Gold, White, Gold, Pink),
            Sparks(1, 0, 250, 0.2f, White)),

        new("UI/StarBurst", 0.5f,
            Flash(210, 0.25f, Pale) with { Opacity = 0.8f },
            Stars(12, 135, 40, 0.5f, Gold) with { EndColor = Pale },
            Sparks(5, 80, 46, 0.35f, White)),

        new("UI/ComboText", 1.1f,
            Sparks(12, 110, 60, 0.75f) with { Stretch = new(1.6f, 0.9f), Radius = 50 },
            Glitter(22, new(340, 170), 80, White) with { EmitFor = 0.5f }) { Color = Gold },

        new("UI/ComboExplosion", 0.8f,
            Flash(300, 0.4f) with { Proportions = new(2.4f, 1) },
            Streaks(20, 190, 110, 0.45f) with { Stretch = new(1.9f, 0.9f) },
            Scatter(Shape.Paper, 16, 200, 34, 0.8f) with
            {
                Stretch = new(1.8f, 0.9f),
                Proportions = new(1, 0.65f),
                Angle = (0, 360),
                Spin = (-300, 300),
                Tumble = (1.5f, 3),
                Gravity = 700,
            },
            Sparks(8, 150, 54, 0.6f, White) with { Stretch = new(1.9f, 0.8f) }) { Color = Gold },

        new("Effects/ComboEdge", 1, [.. EdgeLight(-1), .. EdgeLight(1)]) { Loops = true, Color = Orange },

        new("Effects/FreeUse", 1.6f, [.. Circling(2, 1, 1.6f, 76, Gold).Select(RoundTheButton)]) { Loops = true },
    ];

    /// <summary>
    /// The side is -1 for left and 1 for right, which puts the band's bright middle at x = -540 or
    /// 540, on the edge of the view. Steady's 1 second must equal the length of ComboEdge, or its
    /// loops no longer cross-fade evenly.
    /// </summary>
    private static ParticleStyle[] EdgeLight(int side) =>
    [
        Steady(Shape.Band, 1, 1) with
        {
            Offset = new(side * View.X / 2, 0),
            Proportions = new(260, 2 * View.Y),
            Shine = 0.25f,
            SizeOverLife = Curve.Smooth((0.1f, 0.6f), (0.5f, 1), (0.9f, 0.6f)),
        },
        Rising(Shape.Dot, 16, new(110, View.Y), 380, 26, 1.2f) with { Offset = new(side * (View.X / 2 - 70), -100), Shine = Glowing },
        Rising(Shape.Spark, 6, new(60, View.Y), 460, 46, 1, White) with { Offset = new(side * (View.X / 2 - 36), -100) },
    ];

    /// <summary>
    /// Works on comets made with radius 1, so that Stretch alone sets the size of the path. Tails
    /// and sparks both go through here and thus stay on the same path.
    /// </summary>
    private static ParticleStyle RoundTheButton(ParticleStyle comets) => comets with { Stretch = new(116, 54), Squareness = 0.5f };
}
