/*
 * Builds the recipes for the magic tiles out of Motifs and three templates of its own: a crackle,
 * flames and a whirl. Each template is used as it is or copied with changes, so an edit to one
 * reaches every recipe that copies it. AlongTheEdges wraps the layers that run round the border of
 * the view. In the recipes that don't loop, delay or emitting time plus the longest life stays
 * within the recipe's length.
 */
using Vantrel.Content.Effects.Shapes;
using static Vantrel.Content.Effects.Recipes.Motifs;

namespace Vantrel.Content.Effects.Recipes;

/// <summary>What the magic tiles set off: lightning, fire, frost, wind, the broom and the extra place.</summary>
internal static class SkillEffects
{
    /// <summary>
    /// Colours used only by these recipes; they stand first because the templates and the table
    /// below read them while being set.
    /// </summary>
    private static readonly Color _ember = Color.Hex(0xC4261A), _smoke = Color.Hex(0xA79FB8), _teal = Color.Hex(0xA8F5E4);

    /// <summary>
    /// With 36 sparks per second living 0.09 seconds, about three show at a time, which reads as
    /// flicker. The burst of 1 gives a spark at once instead of after the first interval. A spark
    /// looks the same after a quarter turn, so 0 to 90 degrees covers every tilt. The template has
    /// no end of its own: users set EmitFor.
    /// </summary>
    private static readonly ParticleStyle _crackle = new(Shape.Spark)
    {
        Burst = 1,
        PerSecond = 36,
        Life = 0.09f,
        Size = (150, 270),
        Angle = (0, 90),
        Colors = [White, Pale, White],
    };

    /// <summary>
    /// PerSecond keeps the fire burning while its node rests, and Spacing adds flames along the way
    /// when it moves fast, so the trail has no holes. StaysBehind leaves them where they were lit.
    /// The flame is painted pointing right, and PointsAhead turns its tip along the upward flight.
    /// Effects/Flames adds a smaller, paler and shorter-lived copy as the hot core.
    /// </summary>
    private static readonly ParticleStyle _flames = new(Shape.Flame)
    {
        PerSecond = 40,
        Spacing = 32,
        StaysBehind = true,
        Box = new(70, 50),
        Direction = (78, 102),
        Speed = (260, 480),
        Life = (0.3f, 0.48f),
        Size = (130, 190),
        PointsAhead = true,
        SizeOverLife = Shrink,
        Colors = [Orange],
        EndColor = _ember,
    };

    /// <summary>
    /// The arc is painted bulging downwards, and the negative height flips it: at the top of a
    /// clockwise orbit it heads right and bulges up, so it bends round the centre. Without the
    /// minus it would curve against its path. Emission ends at 1.35 seconds and the longest life is
    /// 0.62, which makes 1.97 of Gust's 2. The leaves copy these times, but have to reset
    /// Proportions, or they would come out flat and flipped.
    /// </summary>
    private static readonly ParticleStyle _whirl = new(Shape.Arc)
    {
        Burst = 5,
        PerSecond = 36,
        EmitFor = 1.35f,
        Radius = (150, 440),
        Orbit = (-520, -380),
        Life = (0.45f, 0.62f),
        Size = (220, 380),
        Proportions = new(1, -0.26f),
        PointsAhead = true,
        AlphaOverLife = Swell,
        Colors = [White, _teal],
    };

    /// <summary>
    /// Must stay below the templates. FrostBorder shows how its times interlock: the frost lives
    /// all 10 seconds and starts to fade at 0.92 of them, 9.2 seconds, which is when the glitter
    /// stops. Its flakes live up to 1.8 seconds and so stop at 8.1, to be gone by 9.9. That EmitFor
    /// is set after AlongTheEdges, which would otherwise overwrite it with 9.2.
    /// </summary>
    public static readonly EffectRecipe[] All =
    [
        new("Effects/BoltStart", 0.5f,
            Flash(360, 0.5f, Violet),
            Streaks(0, 130, 80, 0.2f, Violet, Gold) with { PerSecond = 50, EmitFor = 0.3f },
            _crackle with { EmitFor = 0.4f }),

        // The cloud comes late, to hide the moment at which the struck item vanishes.
        new("Effects/BoltEnd", 0.9f,
            Clouds(7, 70, 115, 0.5f, Color.Hex(0xD9C7FF), White) with { Delay = 0.38f },
            Flash(400, 0.5f, Violet),
            Ring(320, 0.35f, Pale),
            Streaks(14, 260, 70, 0.5f, Gold, White, Violet) with { Direction = (-10, 190), Gravity = 2600 },
            _crackle with { EmitFor = 0.3f }),

        new("Effects/Flames", 0.5f,
            _flames,
            _flames with { Size = (70, 110), Box = new(40, 30), Life = (0.16f, 0.3f), Colors = [White, Pale], EndColor = Amber },
            Wake(Shape.Dot, 60, 22, 0.5f, Gold, Orange) with { PerSecond = 12, Radius = (30, 80), Gravity = -700 }) { Loops = true },

        new("Effects/FireBurst", 1,
            Clouds(8, 130, 150, 0.88f, _smoke) with { Delay = 0.1f, Gravity = -900, Opacity = 0.7f, AlphaOverLife = Fade },
            Flash(560, 0.4f, Orange),
            Ring(460, 0.35f, Pale),
            Clouds(10, 135, 170, 0.6f, Amber, Orange) with { EndColor = _ember },
            Clouds(6, 60, 150, 0.42f, White, Pale) with { EndColor = Amber },
            Scatter(Shape.Dot, 16, 310, 28, 0.9f, Gold, Orange) with { Gravity = 600, Twinkle = (5, 9), EndColor = _ember }),

        new("Effects/TrailsSnow", 0.2f,
            Tail(110, 0.22f, Ice),
            Wake(Shape.Flake, 42, 62, 0.55f, White, Ice) with { PerSecond = 10, Gravity = 260 },
            Steady(Shape.Spark, 130, 0.2f, White)) { Loops = true },

        new("Effects/IceExplosion", 0.8f,
            Flash(460, 0.45f, Ice),
            Ring(470, 0.55f, White),
            Shards(12, 270, 74, 0.7f, Ice, White, Sky),
            Scatter(Shape.Flake, 9, 200, 58, 0.8f, White) with { Spin = (-160, 160), Gravity = 200 }),

        new("Effects/FrostBorder", 10,
            new(Shape.Frost)
            {
                Burst = 1,
                Life = 10,
                SizeOverLife = new((0, 1.22f), (0.04f, 1, Ease.OutCubic), (0.92f, 1), (1, 1.1f, Ease.InQuad)),
                AlphaOverLife = new((0, 0), (0.03f, 1), (0.92f, 1), (1, 0)),
            },
            AlongTheEdges(Glitter(22, default, 66, White)),
            AlongTheEdges(Rising(Shape.Flake, 7, default, -130, 50, 1.8f, White, Ice)) with
            {
                Direction = (0, 360),
                Speed = 0,
                Gravity = 110,
                Spin = (-50, 50),
                EmitFor = 8.1f,
            }) { ViewSize = View },

        new("Effects/Gust", 2,
            _whirl,
            _whirl with
            {
                Shapes = [Shape.Leaf],
                Burst = 4,
                PerSecond = 18,
                Size = (60, 88),
                Proportions = Vector2.One,
                Orbit = (-400, -280),
                Speed = (30, 120),
                Tumble = (1, 2),
                SizeOverLife = Pop,
                AlphaOverLife = FadeLate,
                Colors = [Green, _teal, Green],
            }),

        new("Effects/Sweep", 0.6f,
            Wake(Shape.Puff, 34, 112, 0.58f, Cream, White) with
            {
                PerSecond = 5,
                Direction = (60, 170),
                Speed = (60, 220),
                Drag = 3,
                SizeOverLife = Pop,
            },
            Wake(Shape.Star, 80, 46, 0.58f, Pink, Gold) with
            {
                Direction = (50, 130),
                Speed = (320, 620),
                Gravity = 1300,
                SizeOverLife = Pop,
            }) { Loops = true },

        new("Effects/TrailsParticle", 0.6f,
            Tail(100, 0.4f, Color.Hex(0x35BA33)) with { Shine = 0 },
            Wake(Shape.Spark, 26, 64, 0.5f, Gold, Green, White),
            new(Shape.Plus) { Burst = 1, Life = 0.6f, Size = 110, Spin = -600, Colors = [Green] }) { Loops = true },

        new("Effects/AdderParticle", 1,
            Flash(340, 0.5f, Green),
            Ring(330, 0.5f, Gold),
            Sparks(9, 170, 56, 0.8f, Gold, White),
            Rising(Shape.Plus, 14, new(220, 120), 280, 56, 0.68f, Green) with { Offset = new(-30, 0), Burst = 2, EmitFor = 0.3f }),
    ];

    /// <summary>
    /// Replaces the empty box of the given style with a frame. The radius of 460 to 535 stays just
    /// inside the half width of 540, and Stretch multiplies the height by 1920 / 1080, so 535
    /// becomes about 951 of 960. EmitFor is fixed here to suit FrostBorder's 10 seconds.
    /// </summary>
    private static ParticleStyle AlongTheEdges(ParticleStyle style) =>
        style with { Radius = (460, 535), Squareness = 1, Stretch = new(1, View.Y / View.X), EmitFor = 9.2f };
}
