namespace Vantrel.Engine.Hosting;

/// <summary>What happens in one frame, in order.</summary>
internal static class Frame
{
    public static void Run(bool waitsForWorkers)
    {
        // What was made between two frames starts first, so that "next frame" always means "after its start".
        if (ComponentSchedule.Current.HasStarts)
            Settle();
        Clock.BeginFrame();
        FrameLoop.Run(FrameStep.Window);
        FrameLoop.Run(FrameStep.Pointer);
        while (Clock.TakeFixedStep())
            RunFixedStep();
        Update(waitsForWorkers);
        Animate();
        ComponentSchedule.Current.AfterUpdate();
        FrameLoop.Run(FrameStep.AfterUpdateStreams);
        Settle();
        FrameLoop.Run(FrameStep.Draw);
        FrameLoop.Run(FrameStep.EndOfFrame);
        SavedFile.RetryWhenDue();
        Clock.EndFrame();

        // Whoever looks at the files between two frames must not find a save half written.
        if (waitsForWorkers)
            Workers.WaitUntilIdle();
    }

    private static void RunFixedStep()
    {
        ComponentSchedule.Current.FixedUpdate();
        FrameLoop.Run(FrameStep.FixedStreams);
        FrameLoop.Run(FrameStep.Physics);
    }

    private static void Update(bool waitsForWorkers)
    {
        ComponentSchedule.Current.Update();
        if (waitsForWorkers)
            Workers.WaitUntilIdle();
        MainThread.RunPosted();
        Scheduler.Update.Poll();
        FrameLoop.Run(FrameStep.Watchers);
    }

    private static void Animate()
    {
        FrameLoop.Run(FrameStep.Tweens);
        FrameLoop.Run(FrameStep.Animation);
        FrameLoop.Run(FrameStep.Effects);
        FrameLoop.Run(FrameStep.Layout);
    }

    /// <summary>Nothing is drawn before its start, and no dialog flashes at full size before its tween has set it.</summary>
    public static void Settle()
    {
        do
        {
            FrameLoop.Run(FrameStep.Layout);
            ComponentSchedule.Current.Start();
            FrameLoop.Run(FrameStep.Settle);
        }
        while (ComponentSchedule.Current.HasStarts);
        FrameLoop.Run(FrameStep.Layout);
    }
}
