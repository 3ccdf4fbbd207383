/*
 * Compares the time since the app was resumed with a fixed quiet period; a caller that gets false
 * reports the shared Refusal as its error.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Loaders;

/// <summary>Keeps an interstitial from greeting a player who has only just come back to the game.</summary>
public static class BackgroundTriggerChecker
{
    private const int QuietSeconds = 5;

    public static readonly SimpleErrorClient Refusal =
        new((int)MediationError.MayBeTriggeredFromBackground, "The time to return to the foreground is too short and Trigger fails");

    /// <summary>
    /// The comparison is strict: after a resume at 100, a trigger at 105 is refused and one at 106
    /// passes.
    /// </summary>
    public static bool CanTrigger(ADStyle adStyle, TriggerParams triggerParams) => adStyle != ADStyle.Interstitial
        || triggerParams.IgnoreBackgroundTriggerCheck
        || GameTime.GetTimeSeconds() - PluginManagerHelper.GetAppResumedTime() > QuietSeconds;
}

public readonly record struct TriggerParams(bool IgnoreBackgroundTriggerCheck);
