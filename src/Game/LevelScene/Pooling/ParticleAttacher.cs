/*
 * Starts the rented effect before the base class first places it on its target.
 */
namespace Vantrel.Game.LevelScene.Pooling;

public sealed class ParticleAttacher : ObjectAttacher<Particles>
{
    protected override void AfterRent(Particles instance) => instance.Play();
}
