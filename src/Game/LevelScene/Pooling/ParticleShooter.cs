/*
 * Closes the generic shooter over Particles and inherits its renting and timed return unchanged.
 */
namespace Vantrel.Game.LevelScene.Pooling;

public sealed class ParticleShooter : ObjectShooter<Particles>;
