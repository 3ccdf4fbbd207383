using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Groups;

/// <summary>The pauses that spread a load's work over several frames.</summary>
public static class TaskIntervalConfiguration
{
    public static Task Interval4ParallaxRequest() => MediationWaits.WaitForFrames(1);
}
