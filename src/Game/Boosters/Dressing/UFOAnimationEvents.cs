/*
 * Gives the saucer's environment a component type for the inherited events.
 */
namespace Vantrel.Game.Boosters.Dressing;

public sealed class UFOAnimationEvents : BoosterAnimationEvents;
