/*
 * Keeps particles in one array whose first Count entries are alive. Particles moves the cloud
 * before it emits, so newborns are first painted at Age 0 and move from the next advance on. Clear
 * only resets Count, so the array is reused and the turn of colours goes on.
 */
namespace Vantrel.Engine.Effects;

/// <summary>The living particles of one system, oldest first.</summary>
internal sealed class ParticleCloud
{
    private const int Most = 512;

    // Effects have their own random generator. If they drew from the game's, a change of looks would change how a seed plays.
    private static readonly HostLocal<Random> _chance = new(() => new Random(1));

    private Particle[] _particles = [];
    private int _born;

    public int Count { get; private set; }
    /// <summary>
    /// Don't hold this span across Emit, which may replace the array.
    /// </summary>
    public Span<Particle> Living => _particles.AsSpan(0, Count);

    private static float Roll() => _chance.Value.NextSingle();

    private static float Roll(Spread spread) => spread.At(Roll());

    public void Clear() => Count = 0;

    public void Move(ParticleStyle style, float seconds)
    {
        var kept = 0;
        foreach (ref var particle in Living)
        {
            particle.Move(style, seconds);
            // Survivors are packed to the front in place. kept never passes the reading position,
            // so no unread particle is overwritten and the order by birth holds.
            if (particle.Age < particle.Life)
                _particles[kept++] = particle;
        }

        Count = kept;
    }

    /// <summary>Sends out particles evenly spread over the style's directions, as they stand at a time of the run.</summary>
    public void Emit(Particles source, int count, Vector3 birthplace, float time)
    {
        var style = source.Style;
        // Without sweep a random shift turns the whole fan: 4 particles over 0 to 360 with share
        // 0.5 leave at 45, 135, 225 and 315 degrees. With sweep, time alone turns it.
        var firstShare = style.Sweep == 0 ? Roll() : 0;
        for (var index = 0; index < count && Count < Most; index++)
        {
            if (Count == _particles.Length)
                Array.Resize(ref _particles, Math.Max(Math.Max(8, style.Burst), 2 * Count));
            var degrees = style.Direction.At((index + firstShare) / count) + style.Sweep * time;
            _particles[Count++] = Bear(source, style, degrees) with { Birthplace = birthplace };
            _born++;
        }
    }

    private Particle Bear(Particles source, ParticleStyle style, float degrees)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        var direction = new Vector2(cosine, sine);
        // At full squareness, reach is 1 along an axis and about 1.41 at 45 degrees, which puts
        // the births on a square's edge.
        var reach = float.Lerp(1, 1 / Math.Max(Math.Abs(sine), Math.Abs(cosine)), style.Squareness);
        // The product binds before the ??, so a set StartSizePerAxis replaces the style's size and
        // StartSize altogether.
        return new Particle
        {
            Place = direction * reach * Roll(style.Radius) + style.Box * new Vector2(Roll() - 0.5f, Roll() - 0.5f),
            Velocity = direction * Roll(style.Speed),
            Heading = direction,
            Size = source.StartSizePerAxis * Particles.NormalScale ?? style.Proportions * Roll(style.Size) * source.StartSize,
            Life = Roll(style.Life),
            Angle = Roll(style.Angle),
            Spin = Roll(style.Spin),
            Orbit = Roll(style.Orbit),
            Tumble = Roll(style.Tumble),
            Twinkle = Roll(style.Twinkle),
            Phase = Roll(),
            Color = style.Colors.Length == 0 ? source.StartColor : style.Colors[_born % style.Colors.Length],
            Shape = style.Shapes[_chance.Value.Next(style.Shapes.Length)],
        };
    }
}
