/*
 * Raises a given event once a minute: Install puts the component on a new node, and OnCreate keeps
 * that node across scenes and starts the timer.
 */
namespace Vantrel.Framework.Utilities;

/// <summary>Ticks after each minute of real time, in every scene.</summary>
public sealed class MinuteTicker : Component
{
    private const double Minute = 60;

    public GameEvent EveryMinuteEvent { get; init; } = new();

    public static void Install(GameEvent everyMinute) => new Node("UserValueEventUtil").Add(new MinuteTicker { EveryMinuteEvent = everyMinute });

    protected override void OnCreate()
    {
        Node.KeepAcrossScenes();
        this.Every(Minute, Minute, EveryMinuteEvent.Invoke, realTime: true);
    }
}
