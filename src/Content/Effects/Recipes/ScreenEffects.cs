/*
 * Builds the recipes for the victory, dialogs and the shop from a few paper templates and from
 * Motifs. The paper style gives rise to a falling and a shot-up variant, which Curled and
 * FromTheSide then change for single layers. The templates depend on each other and on their order
 * in the text, since static fields are set from top to bottom.
 */
using Vantrel.Content.Effects.Shapes;
using static Vantrel.Content.Effects.Recipes.Motifs;

namespace Vantrel.Content.Effects.Recipes;

/// <summary>The victory, dialogs and the shop.</summary>
internal static class ScreenEffects
{
    /// <summary>
    /// Holds only the look and flutter of the paper; the styles derived from it add place, speed
    /// and life.
    /// </summary>
    private static readonly ParticleStyle _paper = new(Shape.Paper)
    {
        Size = (30, 48),
        Proportions = new(1, 0.62f),
        Angle = (0, 360),
        Spin = (-240, 240),
        Tumble = (1.2f, 3),
        Sway = 26,
        Colors = Party,
        AlphaOverLife = FadeLate,
    };

    /// <summary>
    /// Starts around y = 1000, above the top edge at 960, so the paper falls into view instead of
    /// appearing in it. The last piece is gone after 0.42 + 1.55 = 1.97 seconds, within Confetti's
    /// 2.
    /// </summary>
    private static readonly ParticleStyle _rain = _paper with
    {
        Offset = new(0, View.Y / 2 + 40),
        Box = new(View.X, 40),
        Direction = (255, 285),
        Speed = (500, 2300),
        Drag = 1.7f,
        Gravity = 1150,
        Life = (1.2f, 1.55f),
        EmitFor = 0.42f,
    };

    /// <summary>
    /// Shoots upwards, 32 degrees to either side of straight up. It sets no Burst, so each use has
    /// to give its own count.
    /// </summary>
    private static readonly ParticleStyle _cannon = _paper with
    {
        Direction = (58, 122),
        Speed = (900, 2500),
        Drag = 3.2f,
        Gravity = 1100,
        Life = (1.1f, 1.48f),
    };

    /// <summary>
    /// Must stay below the paper templates, which it reads while it is being set.
    /// </summary>
    public static readonly EffectRecipe[] All =
    [
        new("UI/Confetti", 2,
            _rain with { Burst = 50, PerSecond = 220 },
            Curled(_rain) with { Burst = 6, PerSecond = 30 },
            FromTheSide(-1, (48, 80)),
            FromTheSide(1, (100, 132))),

        new("Effects/VictoryBurst", 0.6f,
            Flash(820, 0.35f, Pale) with { Opacity = 0.8f },
            Ring(860, 0.36f, Pale),
            Streaks(12, 420, 170, 0.36f, White),
            Stars(24, 440, 70, 0.6f, Gold, Amber, Gold, Pale)),

        new("Effects/VictoryStars", 2,
            Rising(Shape.Star, 9, new(760, 380), 420, 66, 2, Gold, Pale) with
            {
                Burst = 4,
                Offset = new(0, -100),
                Angle = (0, 72),
                Spin = (-70, 70),
            },
            Glitter(7, new(780, 620), 62, White, Pale)) { Loops = true },

        new("Effects/Ribbons", 1.5f,
            Curled(_cannon) with { Burst = 14 },
            _cannon with { Burst = 34 }),

        new("Effects/HatSparkle", 1.5f,
            Rising(Shape.Spark, 7, new(280, 30), 260, 58, 1.4f) with { Burst = 2, Offset = new(0, -70), Twinkle = (2, 4) },
            Rising(Shape.Spark, 7, new(280, 30), 240, 50, 1.3f, Gold, Pale) with
            {
                Burst = 2,
                Offset = new(0, -70),
                Twinkle = (2, 4),
            }) { Loops = true, Color = Violet },

        // The gleam is taller than any card and travels beyond both its sides, so the card must clip it.
        new("Effects/CardGleam", 4,
            Gleam(190, start: -640),
            Gleam(60, start: -780)) { Loops = true },
    ];

    /// <summary>
    /// Changes the picture, size and tumbling only, so ribbons keep the motion of the paper they
    /// fly with.
    /// </summary>
    private static ParticleStyle Curled(ParticleStyle paper) => paper with
    {
        Shapes = [Shape.Ribbon],
        Size = (70, 104),
        Proportions = new(1, 0.55f),
        Tumble = (0.6f, 1.4f),
    };

    /// <summary>
    /// The direction isn't mirrored from the side, so the caller passes both: 48 to 80 on the left
    /// becomes 180 - 80 = 100 to 180 - 48 = 132 on the right.
    /// </summary>
    private static ParticleStyle FromTheSide(int side, Spread direction) => _cannon with
    {
        Burst = 36,
        Offset = new(side * View.X / 2, -420),
        Direction = direction,
        Speed = (1200, 4000),
        Life = (1.5f, 1.97f),
    };

    /// <summary>
    /// Travels 1800 * 0.8 = 1440 units, so a start of -640 ends at 800 and one of -780 at 660. The
    /// narrow band thus follows 140 units behind the wide one. With one particle per loop of 4
    /// seconds, the card rests for 3.2 seconds.
    /// </summary>
    private static ParticleStyle Gleam(float width, float start) => new(Shape.Band)
    {
        Burst = 1,
        Offset = new(start, 0),
        Direction = 0,
        Speed = 1800,
        Life = 0.8f,
        Size = 1,
        Proportions = new(width, 720),
        Angle = -22,
        Opacity = 0.4f,
    };
}
