/*
 * Keeps a list of polled work and drops an entry once its Poll returns false or throws. Update is
 * the shared list of a host, while At makes a separate one driven by a frame step. Work from other
 * threads is posted to the main thread, so the list is changed only there.
 */
namespace Vantrel.Engine.Time;

/// <summary>Waits, timers and routines that are asked once a frame, in the order in which they began.</summary>
internal sealed class Scheduler
{
    private static readonly HostLocal<Scheduler> _update = new(() => new Scheduler());

    private readonly List<(IPolled? Work, long FirstFrame)> _waiting = [];

    public static Scheduler Update => _update.Value;

    public static Scheduler At(FrameStep step)
    {
        var scheduler = new Scheduler();
        FrameLoop.Add(step, scheduler.Poll);
        return scheduler;
    }

    public void Add(IPolled work, bool fromNextFrame = true)
    {
        if (MainThread.IsCurrent)
            _waiting.Add((work, fromNextFrame ? Clock.FrameCount + 1 : 0));
        else
            MainThread.Post(() => _waiting.Add((work, 0)));
    }

    public void Poll()
    {
        var frame = Clock.FrameCount;
        // The count is taken first, so work added by a poll waits for the next pass. Ended entries
        // are blanked and removed after the loop, which keeps the indexes valid.
        for (int i = 0, count = _waiting.Count; i < count; i++)
        {
            if (_waiting[i].FirstFrame <= frame && !GoesOn(_waiting[i].Work!))
                _waiting[i] = default;
        }

        _waiting.RemoveAll(static entry => entry.Work is null);
    }

    private static bool GoesOn(IPolled work)
    {
        try
        {
            return work.Poll();
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }
}
