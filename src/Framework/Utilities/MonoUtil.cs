/*
 * Drives the minute checks of the revenue events: Install attaches the component to its own node,
 * and OnCreate starts a timer that raises the event it was given.
 */
namespace Vantrel.Framework.Utilities;

/// <summary>Ticks after each minute of real time, in every scene.</summary>
public sealed class MonoUtil : Component
{
    private const double Minute = 60;

    public GameEvent EveryMinuteEvent { get; init; } = new();

    public static void Install(GameEvent everyMinute) =>
        new Node("UserValueEventUtil").Add(new MonoUtil { EveryMinuteEvent = everyMinute });

    protected override void OnCreate()
    {
        Node.KeepAcrossScenes();
        this.Every(Minute, Minute, CheckTime, realTime: true);
    }

    private void CheckTime() => EveryMinuteEvent.Invoke();
}
