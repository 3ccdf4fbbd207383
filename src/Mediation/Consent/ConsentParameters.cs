/*
 * Adds the consent events' values to an AnalysisParamsBuilder under fixed keys, through extension
 * methods that return a builder so that calls can be chained.
 */
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Consent;

/// <summary>The parameters of the consent events.</summary>
internal static class ConsentParameters
{
    extension(AnalysisParamsBuilder parameters)
    {
        // The status is sent as its number, from 0 for Unknown to 3 for Obtained, so reordering
        // the enum would change what the events report.
        public AnalysisParamsBuilder ConsentStatus(ConsentStatus status) => parameters.Add("consent_status", (int)status);

        public AnalysisParamsBuilder LastConsent(int status) => parameters.Add("last_consent", status);

        public AnalysisParamsBuilder Update(bool succeeded) => parameters.Add("update", succeeded);

        public AnalysisParamsBuilder TimeConsuming(long seconds) => parameters.Add("time_consuming", seconds);

        public AnalysisParamsBuilder RetryCount(int count) => parameters.Add("retry_count", count);

        public AnalysisParamsBuilder Error(string? message) => parameters.AddUnlessEmpty("error", message);
    }
}
