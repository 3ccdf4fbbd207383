namespace Vantrel.Foundation.Archiving;

/// <summary>The archives' rule that everything but their file work happens on the main thread.</summary>
internal static class RuntimeChecker
{
    public static void CheckMainThread()
    {
        if (!MainThread.IsCurrent)
            throw new InvalidOperationException("Method Called required on main thread.");
    }
}
