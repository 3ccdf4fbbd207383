/*
 * Holds one particle's state and turns it into a textured quad. ParticleCloud fills it in, calls
 * Move as time passes and drops it once Age reaches Life; Particles calls Paint with the origin
 * already projected to the screen. Place and Velocity stay relative to that origin and
 * unstretched: offset, stretch and sway enter only in Paint, so they don't feed back into the
 * motion.
 */
namespace Vantrel.Engine.Effects;

/// <summary>One living particle. Its place is an offset, in design units, from a point of the world.</summary>
internal struct Particle
{
    private const float SwaysPerSecond = 0.9f;

    public Vector3 Birthplace;
    public Vector2 Place, Velocity, Heading, Size;
    public float Age, Life, Angle, Spin, Orbit, Tumble, Twinkle, Phase;
    public Color Color;
    public ParticleShape Shape;

    public void Move(ParticleStyle style, float seconds)
    {
        Age += seconds;
        Angle += Spin * seconds;
        // Drag is an exponential factor, so it can't reverse the velocity however long the frame:
        // Drag 2 over 0.5 s leaves about 0.37 of it.
        Velocity = (Velocity - Vector2.UnitY * style.Gravity * seconds) * MathF.Exp(-style.Drag * seconds);
        var before = Place;
        Place += Velocity * seconds;
        if (Orbit != 0)
        {
            var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(Orbit * seconds));
            Place = Vector2.Transform(Place, turn);
            Velocity = Vector2.Transform(Velocity, turn);
        }

        // A resting particle keeps its last heading, since a zero step has no direction.
        if (Place != before)
            Heading = Place - before;
    }

    /// <summary>Paints it round a screen point, with so many pixels to a design unit.</summary>
    public readonly void Paint(Brush brush, ParticleStyle style, Vector2 origin, float pixels, float alpha)
    {
        var share = Age / Life;
        var flip = Tumble == 0 ? 1 : MathF.Cos(MathF.Tau * (Tumble * Age + Phase));
        var flicker = Twinkle == 0 ? 1 : 0.75f + 0.25f * MathF.Sin(MathF.Tau * (Twinkle * Age + Phase));
        var half = Size * new Vector2(1, flip) * (style.SizeOverLife.Evaluate(share) * flicker * pixels / 2);
        // The swing grows in over the first third of a second, so a newborn doesn't jump sideways
        // from its birthplace.
        var sway = style.Sway * Math.Min(1, 3 * Age) * MathF.Sin(MathF.Tau * (SwaysPerSecond * Age + 3 * Phase));
        var center = origin + (style.Offset + Place * style.Stretch + Vector2.UnitX * sway) * pixels;
        // The heading is stretched like the path, so the picture follows the drawn curve: (1, 1)
        // under stretch (1, 0.5) points at about 27 degrees, not 45.
        var heading = style.PointsAhead ? MathF.Atan2(Heading.Y * style.Stretch.Y, Heading.X * style.Stretch.X) : 0;
        var (sine, cosine) = MathF.SinCos(heading + float.DegreesToRadians(Angle));
        var right = new Vector2(cosine, sine) * half.X;
        var up = new Vector2(-sine, cosine) * half.Y;
        var color = Tint(style, share, flip, alpha);
        // A negative flip mirrors the quad and makes this product negative, hence the absolute
        // value.
        var uv = Shape.UvFor(Math.Abs(4 * half.X * half.Y));
        brush.Quad(
            new Paint(Shape.Sheet.Value, style.Shine),
            new Corner(center - right - up, new Vector2(uv.Min.X, uv.Max.Y), color),
            new Corner(center + right - up, uv.Max, color),
            new Corner(center + right + up, new Vector2(uv.Max.X, uv.Min.Y), color),
            new Corner(center - right + up, uv.Min, color));
    }

    private readonly Color Tint(ParticleStyle style, float share, float flip, float alpha)
    {
        var color = style.EndColor is { } end ? Color.Lerp(Color, end, share) : Color;

        // A tumbling particle darkens as it turns edge-on, as a scrap of paper does.
        var light = 0.75f + 0.25f * Math.Abs(flip);
        var opacity = color.A * alpha * style.Opacity * style.AlphaOverLife.Evaluate(share);
        return new Color(color.R * light, color.G * light, color.B * light, opacity);
    }
}
