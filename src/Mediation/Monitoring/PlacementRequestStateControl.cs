/*
 * Keeps a gate for each placement, which loads pass through WaitForRelease. A placement without an
 * entry counts as released, so only those a tester has paused are held.
 */
using System.Collections.Concurrent;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Monitoring;

/// <summary>Lets a tester hold the loads of a placement, and release one or all of them.</summary>
public static class PlacementRequestStateControl
{
    private static readonly HostLocal<ConcurrentDictionary<string, State>> _states = new(() => new());

    /// <summary>
    /// ResumeOnce lets a waiting load through and then turns back into Pause; ResumeForever stays
    /// open until it is changed.
    /// </summary>
    private enum State { Pause, ResumeOnce, ResumeForever }

    public static void ChangeToPauseState(string placementId) => _states.Value[placementId] = State.Pause;

    public static void ChangeToResumeState(string placementId, bool forever) =>
        _states.Value[placementId] = forever ? State.ResumeForever : State.ResumeOnce;

    public static bool IsPauseState(string placementId) => _states.Value.TryGetValue(placementId, out var state) && state == State.Pause;

    public static bool IsResumeState(string placementId) => !IsPauseState(placementId);

    public static bool IsResumeOnceState(string placementId) =>
        _states.Value.TryGetValue(placementId, out var state) && state == State.ResumeOnce;

    public static async Task WaitForRelease(string placementId)
    {
        await MediationWaits.Until(() => IsResumeState(placementId));
        // After a single release the gate shuts again: Pause, ResumeOnce, one load passes, Pause,
        // and the next load waits.
        if (IsResumeOnceState(placementId))
            ChangeToPauseState(placementId);
    }
}
