namespace Vantrel.Game.Boosters.Dressing;

/// <summary>The three moments of a booster's animation, to which its environment binds sounds and effects.</summary>
public abstract class BoosterAnimationEvents : Component
{
    public GameEvent EnterEvent { get; } = new();
    public GameEvent WorkEvent { get; } = new();
    public GameEvent ExitEvent { get; } = new();

    public void RaiseEnterEvent() => EnterEvent.Invoke();

    public void RaiseWorkEvent() => WorkEvent.Invoke();

    public void RaiseExitEvent() => ExitEvent.Invoke();
}

public sealed class StopwatchAnimationEvents : BoosterAnimationEvents;

public sealed class UFOAnimationEvents : BoosterAnimationEvents;
