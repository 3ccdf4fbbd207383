namespace Vantrel.Engine.Input;

/// <summary>
/// Tells the game of every completed click, at the release and after the interface has had its turn.
/// Whoever listens asks <see cref="Selection"/> whether the click was meant for the interface.
/// </summary>
public sealed class ClickAction
{
    private static readonly HostLocal<List<ClickAction>> _enabled = new(() => []);

    public GameEvent Performed { get; } = new();

    public void Enable()
    {
        if (!_enabled.Value.Contains(this))
            _enabled.Value.Add(this);
    }

    public void Disable() => _enabled.Value.Remove(this);

    internal static void PerformAll()
    {
        foreach (var action in _enabled.Value.ToArray())
            action.Performed.Invoke();
    }
}
