/*
 * Supplies the palette, the curves over a particle's life and the factory methods from which the
 * recipe tables build their layers. Flash, Ring and Rays make a single growing picture, while
 * Stars, Sparks, Streaks, Clouds and Shards all start from Scatter and override parts of it.
 * Scatter derives speed and drag from reach and life, so a caller gives a distance and a time
 * rather than physics. Each factory returns a style that callers refine further, and a later
 * setting replaces the one made here. Angles run anticlockwise from the right, y points up, and
 * positive gravity pulls down.
 */
using Vantrel.Content.Effects.Shapes;

namespace Vantrel.Content.Effects.Recipes;

/// <summary>The colours, curves and layers that the effects are put together from, which keeps them one family.</summary>
internal static class Motifs
{
    /// <summary>The shine of a light: bright on dark grounds, and still coloured on white ones.</summary>
    public const float Glowing = 0.6f;

    /// <summary>
    /// The colours have to stand above Party, because static fields are set in the order of the
    /// text and Party copies their values.
    /// </summary>
    public static readonly Color White = Color.White, Gold = Color.Hex(0xFFD84A), Amber = Color.Hex(0xFFB01C), Pale = Color.Hex(0xFFF3A8);
    public static readonly Color Pink = Color.Hex(0xFF7DBA), Violet = Color.Hex(0xB07CFF), Green = Color.Hex(0x8BEB4A);
    public static readonly Color Sky = Color.Hex(0x5CC8FF), Ice = Color.Hex(0xB5ECFF), Cream = Color.Hex(0xFFF1D6);
    public static readonly Color Orange = Color.Hex(0xFF8A1A), Red = Color.Hex(0xFF5468);
    /// <summary>
    /// Gathers colours already set above; moved higher up, it would be filled with unset ones.
    /// </summary>
    public static readonly Color[] Party = [Gold, Pink, Sky, Green, Violet, Red, White];

    /// <summary>
    /// The width and height that the full-screen effects are laid out in. Positions count from the
    /// middle, so the edges lie at 540 and 960. FrostPicture paints at 720 by 1280, the same 9:16
    /// shape, and a change of ratio here would distort its picture.
    /// </summary>
    public static readonly Vector2 View = new(1080, 1920);

    /// <summary>Snaps to full size, lingers, and shrinks away.</summary>
    public static readonly Curve Pop = new((0, 0.3f), (0.16f, 1, Ease.OutBack), (1, 0, Ease.InCubic));
    /// <summary>
    /// Starts at full size, so a row of particles left by a moving node is thickest at the node and
    /// thins out towards the oldest.
    /// </summary>
    public static readonly Curve Shrink = new((0, 1), (1, 0, Ease.InSine));
    /// <summary>
    /// Grows quickly at first and then eases into full size; paired with Fade, the picture is
    /// nearly gone by the time it stops growing.
    /// </summary>
    public static readonly Curve Open = new((0, 0.2f), (1, 1, Ease.OutCubic));
    /// <summary>
    /// Begins and ends at zero, so a particle that uses it for size or alpha neither appears nor
    /// vanishes with a jump.
    /// </summary>
    public static readonly Curve Swell = Curve.Smooth((0, 0), (0.4f, 1), (1, 0));
    /// <summary>
    /// Starts to fall after 15 percent of the life, which leaves a short moment at full strength.
    /// </summary>
    public static readonly Curve Fade = Curve.Smooth((0.15f, 1), (1, 0));
    /// <summary>
    /// Holds until the last quarter of the life, for shapes that should stay solid while they move.
    /// </summary>
    public static readonly Curve FadeLate = new((0.75f, 1), (1, 0));

    /// <summary>
    /// Grows from 55 percent to full size in the first 30 percent of its life, then only fades.
    /// Flash(300, 0.4f) goes from 165 to 300 within 0.12 seconds.
    /// </summary>
    public static ParticleStyle Flash(float size, float life, params Color[] colors) => new(Shape.Glow)
    {
        Burst = 1,
        Size = size,
        Life = life,
        Colors = colors,
        Shine = Glowing,
        SizeOverLife = new((0, 0.55f), (0.3f, 1, Ease.OutQuad)),
        AlphaOverLife = Fade,
    };

    /// <summary>
    /// The size is the one reached at the end, as Open starts at a fifth of it: a ring of 340
    /// begins at 68.
    /// </summary>
    public static ParticleStyle Ring(float size, float life, params Color[] colors) => new(Shape.Ring)
    {
        Burst = 1,
        Size = size,
        Life = life,
        Colors = colors,
        Shine = Glowing,
        SizeOverLife = Open,
        AlphaOverLife = Fade,
    };

    /// <summary>
    /// The picture's rays stand 30 degrees apart, so a start angle between 0 and 30 turns it by at
    /// most one ray and still varies it. The negative spin turns it slowly clockwise.
    /// </summary>
    public static ParticleStyle Rays(float size, float life, params Color[] colors) => new(Shape.Rays)
    {
        Burst = 1,
        Size = size,
        Life = life,
        Colors = colors,
        Shine = Glowing,
        Angle = (0, 30),
        Spin = -50,
        SizeOverLife = Open,
        AlphaOverLife = Fade,
    };

    /// <summary>Shapes that shoot out all round, slow down, and travel about as far as <paramref name="reach"/>.</summary>
    public static ParticleStyle Scatter(
        ParticleShape shape, int count, float reach, float size, float life, params Color[] colors) =>
        new(shape)
        {
            Burst = count,
            Life = (0.8f * life, 0.97f * life),
            Radius = 0.12f * reach,
            Speed = (2.1f * reach / life, 4.7f * reach / life),
            Drag = 3.6f / life,
            Size = (0.85f * size, 1.45f * size),
            SizeOverLife = Pop,
            Colors = colors,
        };

    /// <summary>
    /// A five-pointed star looks the same after 72 degrees, so angles from 0 to 72 already give
    /// every possible tilt.
    /// </summary>
    public static ParticleStyle Stars(int count, float reach, float size, float life, params Color[] colors) =>
        Scatter(Shape.Star, count, reach, size, life, colors) with { Angle = (0, 72), Spin = (-320, 320), Gravity = 420 };

    /// <summary>
    /// Keeps Scatter's motion and leaves the angle alone, so the four points stay upright while
    /// Twinkle varies the light.
    /// </summary>
    public static ParticleStyle Sparks(int count, float reach, float size, float life, params Color[] colors) =>
        Scatter(Shape.Spark, count, reach, size, life, colors) with { Twinkle = (4, 7) };

    /// <summary>
    /// The length goes in as Scatter's size, and Proportions makes the thickness 0.17 of it, about
    /// 12.6 for a length of 74. PointsAhead turns each streak along its flight, and the wider start
    /// radius keeps the long shapes from piling up in the centre. A count of 0 is used together
    /// with PerSecond, for a stream instead of a burst.
    /// </summary>
    public static ParticleStyle Streaks(int count, float reach, float length, float life, params Color[] colors) =>
        Scatter(Shape.Streak, count, reach, length, life, colors) with
        {
            PointsAhead = true,
            Proportions = new(1, 0.17f),
            Radius = 0.25f * reach,
        };

    /// <summary>
    /// Scatter varies size from 0.85 to 1.45 times, so the factor 0.85 brings the puffs to between
    /// 0.72 and 1.23 of the size asked for. The tilt stays within 30 degrees because the puff is
    /// painted with light from the upper left, which a full turn would put on the wrong side.
    /// </summary>
    public static ParticleStyle Clouds(int count, float reach, float size, float life, params Color[] colors) =>
        Scatter(Shape.Puff, count, reach, 0.85f * size, life, colors) with
        {
            Angle = (-30, 30),
            Spin = (-60, 60),
            AlphaOverLife = FadeLate,
        };

    /// <summary>
    /// Any start angle is allowed, since a shard has no symmetry to shorten the range, and the
    /// strong gravity makes the pieces drop soon after they fly out.
    /// </summary>
    public static ParticleStyle Shards(int count, float reach, float size, float life, params Color[] colors) =>
        Scatter(Shape.Shard, count, reach, size, life, colors) with { Angle = (0, 360), Spin = (-600, 600), Gravity = 1500 };

    /// <summary>Sparks that light up here and there in a rectangle.</summary>
    public static ParticleStyle Glitter(float perSecond, Vector2 box, float size, params Color[] colors) => new(Shape.Spark)
    {
        PerSecond = perSecond,
        Box = box,
        Life = (0.35f, 0.55f),
        Size = (0.55f * size, size),
        Spin = (-70, 70),
        SizeOverLife = Swell,
        Colors = colors,
    };

    /// <summary>Shapes that float up from a rectangle.</summary>
    public static ParticleStyle Rising(
        ParticleShape shape, float perSecond, Vector2 box, float height, float size, float life, params Color[] colors) =>
        new(shape)
        {
            PerSecond = perSecond,
            Box = box,
            Direction = (82, 98),
            Speed = (0.6f * height / life, 1.2f * height / life),
            Life = (0.7f * life, life),
            Sway = size / 4,
            Size = (0.75f * size, 1.3f * size),
            SizeOverLife = Pop,
            Colors = colors,
        };

    /// <summary>Shapes that a moving node leaves on its way.</summary>
    public static ParticleStyle Wake(ParticleShape shape, float spacing, float size, float life, params Color[] colors) => new(shape)
    {
        Spacing = spacing,
        StaysBehind = true,
        Radius = (0, 0.5f * size),
        Speed = (10, 90),
        Life = (0.6f * life, life),
        Size = (0.65f * size, 1.2f * size),
        Spin = (-140, 140),
        SizeOverLife = Shrink,
        Colors = colors,
    };

    /// <summary>The smooth, tapering tail of a moving node.</summary>
    public static ParticleStyle Tail(float width, float life, params Color[] colors) => new(Shape.Glow)
    {
        Spacing = width / 7,
        StaysBehind = true,
        Life = life,
        Size = width,
        Opacity = 0.5f,
        Shine = Glowing / 2,
        SizeOverLife = Shrink,
        Colors = colors,
    };

    /// <summary>A light that stays on while its effect loops: each loop's particle fades out as the next one's fades in.</summary>
    public static ParticleStyle Steady(ParticleShape shape, float size, float loopSeconds, params Color[] colors) => new(shape)
    {
        Burst = 1,
        Size = size,
        Life = loopSeconds * 1.25f,
        Shine = Glowing,
        SizeOverLife = Curve.Smooth((0.1f, 0.92f), (0.5f, 1.06f), (0.9f, 0.92f)),
        AlphaOverLife = new((0, 0), (0.2f, 1, Ease.OutQuad), (0.8f, 1), (1, 0, Ease.InQuad)),
        Colors = colors,
    };

    /// <summary>Comets that run clockwise round a circle: their tails, and the sparks that lead them.</summary>
    public static ParticleStyle[] Circling(int comets, float radius, float secondsPerTurn, float size, Color tail)
    {
        // Both layers share this source, which keeps the sparks at the head of the tails. The
        // sweep is negative for clockwise: 1.6 seconds per turn gives -225 degrees per second.
        var source = new ParticleStyle(Shape.Glow) { Arms = comets, Sweep = -360 / secondsPerTurn, Radius = radius };
        // A tail particle lives 0.4 of the time a comet needs to reach the place of the next one,
        // so tails fill 40 percent of the gap whatever the count. With 2 comets and 1.6 seconds
        // that is 0.32 seconds, or 72 of 180 degrees. A spark lives 0.015 seconds, just over the
        // 1/70 second between emissions, so it is replaced as it goes out and leaves no trail.
        return
        [
            source with
            {
                PerSecond = 90,
                Life = 0.4f * secondsPerTurn / comets,
                Size = 0.6f * size,
                SizeOverLife = Shrink,
                Colors = [tail],
            },
            source with { Shapes = [Shape.Spark], PerSecond = 70, Life = 0.015f, Size = size, Colors = [White] },
        ];
    }
}
