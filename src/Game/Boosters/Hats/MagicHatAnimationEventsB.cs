/*
 * Holds the events that MagicHatAnimationBuilderB raises: three at fixed times, and a fall event
 * whenever a full set of balls has landed.
 */
namespace Vantrel.Game.Boosters.Hats;

/// <summary>The moments of the hat's show, to which its environment binds sounds.</summary>
public sealed class MagicHatAnimationEventsB
{
    public GameEvent HatEnterEvent { get; } = new();
    public GameEvent HatWorkEvent { get; } = new();
    public GameEvent HatExitEvent { get; } = new();
    public GameEvent HatGreenFallEvent { get; } = new();
    public GameEvent HatBlueFallEvent { get; } = new();
    public GameEvent HatPurpleFallEvent { get; } = new();

    /// <summary>
    /// Gives null for a level outside 1 to 3, and the builder then raises nothing.
    /// </summary>
    public GameEvent? FallEventOf(int level) => level switch
    {
        1 => HatGreenFallEvent,
        2 => HatBlueFallEvent,
        3 => HatPurpleFallEvent,
        _ => null,
    };
}
