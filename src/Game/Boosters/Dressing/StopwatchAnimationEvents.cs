/*
 * Gives the stopwatch's environment a component type for the inherited events.
 */
namespace Vantrel.Game.Boosters.Dressing;

public sealed class StopwatchAnimationEvents : BoosterAnimationEvents;
