namespace Vantrel.Game.Home.Flows;

/// <summary>
/// Holds a timeline in a loop until it is deactivated: pass <see cref="Statement"/> to <see cref="Timeline.Loop"/>.
/// Nothing in the game uses it.
/// </summary>
public sealed class TimeMachineCondition : Component
{
    private bool _value = true;

    public bool Statement() => _value;

    public void Activate() => _value = true;

    public void DeActivate() => _value = false;
}
