/*
 * Describes the particle effects for home screen celebrations, chests, the piggy bank and coins as
 * a list of recipes, which EffectCatalog registers as templates. Layers are motifs adjusted with
 * "with" expressions, which copy a style and leave the source unchanged. The layers of one effect
 * are timed against each other by Delay and EmitFor, and PigBursts is the shared moment at which
 * the pig breaks.
 */
using Vantrel.Content.Effects.Shapes;
using static Vantrel.Content.Effects.Recipes.Motifs;

namespace Vantrel.Content.Effects.Recipes;

/// <summary>Celebrations on the home screen, the race and the piggy bank.</summary>
internal static class HomeEffects
{
    /// <summary>The pig swells for this long before it bursts.</summary>
    public const float PigBursts = 0.4f;

    /// <summary>
    /// Holds the look of a coin; PigBurst and CoinsEnter add the amount, direction, speed and life.
    /// It has to stay above All, because static fields are initialised in textual order and the
    /// recipes would otherwise copy a style that isn't set yet.
    /// </summary>
    private static readonly ParticleStyle _coins = new(Shape.Coin)
    {
        Size = (62, 88),
        Angle = (60, 120),
        Spin = (-90, 90),
        Tumble = (1, 2.2f),
        AlphaOverLife = FadeLate,
    };

    /// <summary>
    /// The layers of PigBurst must end within its 1.2 seconds: coins start at 0.4, are emitted for
    /// 0.14 and live up to 0.64, which makes 1.18. Its flash peaks at 0.53 of 0.75 seconds, about
    /// 0.4, so that fraction has to follow PigBursts. In CoinsEnter a coin falls 200 × 0.42 + 3000
    /// × 0.42² / 2, about 349, which brings it from its offset of 340 down to the effect's origin
    /// as its life ends.
    /// </summary>
    public static readonly EffectRecipe[] All =
    [
        new("Effects/BarHead", 0.5f,
            Steady(Shape.Glow, 120, 0.5f),
            Wake(Shape.Spark, 22, 40, 0.45f, White) with { PerSecond = 12 },
            Steady(Shape.Spark, 76, 0.5f, White)) { Loops = true, Color = Gold },

        new("Effects/ChestLight", 1.2f,
            Flash(520, 1.2f, Pale),
            new(Shape.Beam)
            {
                Burst = 7,
                Direction = (32, 148),
                Radius = 290,
                Life = (0.9f, 1.2f),
                Size = (620, 720),
                Proportions = new(1, 0.13f),
                PointsAhead = true,
                Shine = Glowing,
                AlphaOverLife = Swell,
                Colors = [Pale],
            },
            Rising(Shape.Dot, 40, new(300, 40), 460, 28, 0.75f, Pale, Gold) with { EmitFor = 0.42f, Direction = (65, 115) },
            Rising(Shape.Spark, 18, new(300, 40), 500, 66, 0.75f, White) with { EmitFor = 0.42f, Direction = (65, 115) }),

        new("Effects/ItemChange", 0.5f,
            Ring(360, 0.42f, White),
            Sparks(10, 200, 60, 0.5f, White, Gold)),

        new("Effects/ItemNew", 0.5f,
            Ring(380, 0.42f, Gold),
            Sparks(8, 150, 56, 0.42f, White),
            Stars(10, 230, 52, 0.5f, Gold, White)),

        new("Effects/Landing", 0.4f,
            Ring(340, 0.36f, Cream) with { Proportions = new(1, 0.3f) },
            Clouds(12, 135, 60, 0.4f, Cream, White) with { Stretch = new(1, 0.28f), Radius = 55 }),

        new("Effects/MedalBurst", 0.6f,
            Flash(280, 0.3f, Pale),
            Shards(8, 170, 54, 0.6f, Gold, Amber),
            Sparks(1, 0, 220, 0.22f, White)),

        new("Effects/PigBurst", 1.2f,
            Flash(760, 0.75f, Pale) with { SizeOverLife = Open, AlphaOverLife = new((0, 0), (0.53f, 1, Ease.InCubic), (1, 0)) },
            Ring(820, 0.4f, White) with { Delay = PigBursts },
            Clouds(9, 210, 190, 0.45f, White, Cream) with { Delay = PigBursts },
            Shards(14, 440, 110, 0.75f, Pink, Color.Hex(0xFFB3D6)) with { Delay = PigBursts },
            _coins with
            {
                Delay = PigBursts,
                Burst = 12,
                PerSecond = 80,
                EmitFor = 0.14f,
                Direction = (40, 140),
                Speed = (900, 2000),
                Gravity = 4200,
                Life = (0.55f, 0.64f),
            },
            Sparks(10, 400, 80, 0.7f, White, Gold) with { Delay = PigBursts }),

        new("Effects/CoinsEnter", 1.2f,
            _coins with
            {
                Burst = 1,
                PerSecond = 7,
                EmitFor = 0.3f,
                Offset = new(0, 340),
                Box = new(60, 20),
                Direction = 270,
                Speed = 200,
                Gravity = 3000,
                Life = 0.42f,
                SizeOverLife = new((0, 0), (0.25f, 1, Ease.OutBack), (1, 0.7f, Ease.InCubic)),
            },
            Glitter(16, new(170, 70), 60, White, Pale) with { Delay = 0.35f, EmitFor = 0.3f }),
    ];
}
