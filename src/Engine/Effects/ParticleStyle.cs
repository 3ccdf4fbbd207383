namespace Vantrel.Engine.Effects;

/// <summary>
/// What a <see cref="Particles"/> sends out. Particles move in the plane of the screen, on a canvas and in the world alike:
/// lengths are design units, y is up, angles are degrees anticlockwise from the right.
/// </summary>
public sealed record ParticleStyle(params ParticleShape[] Shapes)
{
    private static readonly Curve _whole = Curve.Constant(1);

    /// <summary>How many are sent out at once, at the start of each run.</summary>
    public int Burst { get; init; }

    public float PerSecond { get; init; }

    /// <summary>One more is sent out whenever the node has moved this far.</summary>
    public float Spacing { get; init; }

    /// <summary>How many leave together at each emission after the burst, evenly spread over the directions.</summary>
    public int Arms { get; init; } = 1;

    public float Delay { get; init; }

    /// <summary>Ends the emission before the run is over.</summary>
    public float EmitFor { get; init; } = float.MaxValue;

    public Spread Life { get; init; } = 0.5f;
    public Vector2 Offset { get; init; }

    /// <summary>The size of the rectangle in which they are born.</summary>
    public Vector2 Box { get; init; }

    /// <summary>The range of directions. A burst is spread evenly over it; a single particle takes one at random.</summary>
    public Spread Direction { get; init; } = (0, 360);

    /// <summary>Turns all directions by this many degrees a second, like a lawn sprinkler.</summary>
    public float Sweep { get; init; }

    /// <summary>How far along its direction a particle is born.</summary>
    public Spread Radius { get; init; }

    /// <summary>Presses the circle of birthplaces towards a square, from 0 to 1.</summary>
    public float Squareness { get; init; }

    /// <summary>Stretches the particles' paths along x and y, so that a circle becomes an ellipse.</summary>
    public Vector2 Stretch { get; init; } = Vector2.One;

    public Spread Speed { get; init; }

    /// <summary>Pulls down; below 0 it lifts.</summary>
    public float Gravity { get; init; }

    /// <summary>The rate at which speed is lost: a particle travels its speed divided by this before it rests.</summary>
    public float Drag { get; init; }

    /// <summary>Circles round the source, in degrees a second.</summary>
    public Spread Orbit { get; init; }

    /// <summary>Swings this far from side to side.</summary>
    public float Sway { get; init; }

    /// <summary>Particles stay where they were born when the node moves on.</summary>
    public bool StaysBehind { get; init; }

    public Spread Size { get; init; } = 40;

    /// <summary>Width and height as shares of the size.</summary>
    public Vector2 Proportions { get; init; } = Vector2.One;

    public Curve SizeOverLife { get; init; } = _whole;
    public Spread Angle { get; init; }
    public Spread Spin { get; init; }

    /// <summary>Adds the heading to the angle.</summary>
    public bool PointsAhead { get; init; }

    /// <summary>Turns over like paper, this many times a second.</summary>
    public Spread Tumble { get; init; }

    /// <summary>Flickers in size, this many times a second.</summary>
    public Spread Twinkle { get; init; }

    /// <summary>The particles take these in turn. Without any they take <see cref="Particles.StartColor"/>.</summary>
    public Color[] Colors { get; init; } = [];

    /// <summary>The colour that each turns into over its life.</summary>
    public Color? EndColor { get; init; }

    public float Opacity { get; init; } = 1;
    public Curve AlphaOverLife { get; init; } = _whole;

    /// <summary>From 0, paint that covers, to 1, light that is added. Thin yellow paint turns grey on blue; light does not.</summary>
    public float Shine { get; init; }
}
