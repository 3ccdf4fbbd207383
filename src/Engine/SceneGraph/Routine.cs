using System.Collections;

namespace Vantrel.Engine.SceneGraph;

/// <summary>
/// An enumerator that is stepped once a frame. It may yield null (next frame), a task, or another enumerator, which runs to its end first.
/// </summary>
public sealed class Routine : IPolled
{
    private readonly Stack<IEnumerator> _steps = [];
    private readonly Completion _end = new();
    private Task? _awaited;

    private Routine()
    {
    }

    public bool IsRunning => !_end.IsSet;

    /// <summary>Runs the first segment inside the call. A routine without a component, such as a service's, ends with the host.</summary>
    public static Routine Start(IEnumerator steps, Component? owner = null)
    {
        var routine = new Routine();
        routine._steps.Push(steps);
        if (owner is not null && !owner.Adopt(routine))
            routine.Stop();
        if (routine.Advance())
            Scheduler.Update.Add(routine);
        return routine;
    }

    public void Stop() => _end.TrySet();

    /// <summary>Completes when the routine has ended or was stopped.</summary>
    public Task End(CancellationToken token = default) => _end.Wait(token);

    bool IPolled.Poll() => _awaited is { IsCompleted: false } ? IsRunning : Advance();

    private bool Advance()
    {
        try
        {
            if (RunToNextPause())
                return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }

        Stop();
        return false;
    }

    private bool RunToNextPause()
    {
        while (IsRunning && _steps.TryPeek(out var steps))
        {
            if (!steps.MoveNext())
                _steps.Pop();
            else if (steps.Current is IEnumerator nested)
                _steps.Push(nested);
            else
            {
                _awaited = steps.Current as Task ?? (steps.Current as Routine)?.End();
                return true;
            }
        }

        return false;
    }
}
