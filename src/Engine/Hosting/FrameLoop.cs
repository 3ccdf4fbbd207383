namespace Vantrel.Engine.Hosting;

/// <summary>What happens in one frame, in order.</summary>
public static class FrameLoop
{
    private static readonly HostLocal<GameEvent[]> _steps = new(() => [.. Enum.GetValues<FrameStep>().Select(_ => new GameEvent())]);

    /// <summary>Runs the action at that step of every frame, until the result is disposed or the host ends.</summary>
    public static IDisposable Add(FrameStep step, Action action) => _steps.Value[(int)step].AddListener(action);

    internal static void RunFrame(bool waitsForWorkers)
    {
        // What was made between two frames starts first, so that "next frame" always means "after its start".
        if (ComponentSchedule.Current.HasStarts)
            Settle();
        Clock.BeginFrame();
        Run(FrameStep.Window);
        Run(FrameStep.Pointer);
        while (Clock.TakeFixedStep())
            RunFixedStep();
        Update(waitsForWorkers);
        Animate();
        ComponentSchedule.Current.AfterUpdate();
        Run(FrameStep.AfterUpdateStreams);
        Settle();
        Run(FrameStep.Draw);
        Run(FrameStep.EndOfFrame);
        Clock.EndFrame();
    }

    private static void RunFixedStep()
    {
        ComponentSchedule.Current.FixedUpdate();
        Run(FrameStep.FixedStreams);
        Run(FrameStep.Physics);
    }

    private static void Update(bool waitsForWorkers)
    {
        ComponentSchedule.Current.Update();
        if (waitsForWorkers)
            Workers.WaitUntilIdle();
        MainThread.RunPosted();
        Scheduler.Update.Poll();
        Run(FrameStep.Watchers);
    }

    private static void Animate()
    {
        Run(FrameStep.Tweens);
        Run(FrameStep.Animation);
        Run(FrameStep.Effects);
        Run(FrameStep.Layout);
    }

    /// <summary>Nothing is drawn before its start, and no dialog flashes at full size before its tween has set it.</summary>
    internal static void Settle()
    {
        do
        {
            Run(FrameStep.Layout);
            ComponentSchedule.Current.Start();
            Run(FrameStep.Settle);
        }
        while (ComponentSchedule.Current.HasStarts);
        Run(FrameStep.Layout);
    }

    private static void Run(FrameStep step) => _steps.Value[(int)step].Invoke();
}
