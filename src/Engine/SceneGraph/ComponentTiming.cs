/*
 * Timers here are bound to the owner's token, so they end when it is destroyed but keep running
 * while it is disabled or its node is inactive, whereas a routine from Run also stops once the
 * node goes inactive.
 */
using System.Collections;
using R3;

namespace Vantrel.Engine.SceneGraph;

/// <summary>Delays, repeats and watchers that belong to a component and end with it.</summary>
public static class ComponentTiming
{
    public static Routine Run(this Component owner, IEnumerator steps) => Routine.Start(steps, owner);

    public static IDisposable After(this Component owner, double seconds, Action action, bool realTime = false) =>
        Observable.Timer(Span(seconds), Timer(realTime), owner.Token).Subscribe(action, static (_, call) => call());

    public static IDisposable Every(this Component owner, double first, double period, Action action, bool realTime = false) =>
        Observable.Timer(Span(first), Span(period), Timer(realTime), owner.Token).Subscribe(action, static (_, call) => call());

    /// <inheritdoc cref="Frames.Watch"/>
    public static Observable<T> Watch<T>(this Component owner, Func<T> read) => Frames.Watch(read, owner.Token);

    /// <summary>
    /// A negative tick count is raised to 0, so no timer is given a negative span.
    /// </summary>
    private static TimeSpan Span(double seconds) => TimeSpan.FromTicks(Math.Max(0, Clock.ToTicks(seconds)));

    private static TimeProvider Timer(bool realTime) => realTime ? Clock.RealTimer : Clock.GameTimer;
}
