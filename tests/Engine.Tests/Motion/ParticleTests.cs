/*
 * Runs particle effects on a headless Host and checks how many particles live after given
 * stretches of time. The tests derive their styles from one shared dot style with "with", so each
 * states only the rates and lives it depends on. Control goes through the parent effect, whose
 * Pause, Resume, Play and IsAlive also take in the particles on child nodes.
 */
namespace Vantrel.Engine.Tests.Motion;

public sealed class ParticleTests : IDisposable
{
    private static readonly ParticleStyle _dots = new(new ParticleShape(new Lazy<Texture>(Texture.White), Area.Unit));

    private readonly Host _host = Host.Headless();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_paused_burst_resumes_where_it_stood_and_hiding_clears_it()
    {
        var effect = new Node("Effect").Add(new Particles(_dots) { Duration = 0.1f });
        var sparks = new Node("Sparks", effect.Node).Add(new Particles(_dots with { Burst = 5, Life = 1 }) { Duration = 0.1f });
        // The sparks live 1 s: 0.6 s pass here, the 5 paused seconds must not count, and 0.5 s
        // more take them past their end.
        _host.Step(0.6);
        effect.Pause();
        _host.Step(5);
        effect.Resume();
        Assert.Equal((5, true), (sparks.Count, effect.IsAlive));
        _host.Step(0.5);
        Assert.False(effect.IsAlive);
        effect.Play();
        _host.Step();
        Assert.Equal((5, true), (sparks.Count, sparks.IsEmitting));
        effect.Node.SetActive(false);
        Assert.False(effect.IsAlive);
    }

    /// <summary>
    /// At 30 per second, 0.24 s is worth 7.2 particles, so 7 show when they live 1 s. A life of
    /// 0.015 s is shorter than the 1/30 s between two births, so just the newest can be left.
    /// </summary>
    [Theory]
    [InlineData(0.015f, 1)]
    [InlineData(1, 7)]
    public void A_long_frame_shows_only_the_particles_that_would_still_live(float life, int shown)
    {
        var comet = new Node("Comet").Add(new Particles(_dots with { PerSecond = 30, Life = life }) { Loops = true });
        _host.Step();
        _host.Time.Advance(TimeSpan.FromSeconds(0.24));
        _host.RunFrame();
        Assert.Equal(shown, comet.Count);
    }

    [Fact]
    public void A_running_effect_allocates_nothing_and_leaves_the_games_chance_alone()
    {
        Rng.Seed(3);
        var expected = Rng.Value;
        // Seeding again rewinds the sequence, so the final Rng.Value equals expected only if the
        // effect drew nothing from Rng.
        Rng.Seed(3);
        var canvas = new Node("Canvas").Add(new Canvas());
        new Node("Fountain", canvas.Node).Add(new Particles(_dots with { PerSecond = 100, Speed = (10, 90) }) { Loops = true });
        // A first run before the measurement takes the one-time allocations, such as growing
        // buffers, out of the count.
        Run();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run();
        Assert.Equal((before, expected), (GC.GetAllocatedBytesForCurrentThread(), Rng.Value));

        void Run()
        {
            for (var frame = 0; frame < 120; frame++)
            {
                _host.Step();
                Scenery.Current.Compose();
            }
        }
    }
}
