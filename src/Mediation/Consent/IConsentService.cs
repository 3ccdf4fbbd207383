using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Consent;

/// <summary>
/// The service that knows, and asks for, the player's consent to ads. It answers on the main thread, never inside the call.
/// </summary>
public interface IConsentService
{
    ConsentStatus ConsentStatus { get; }
    PrivacyOptionsRequirement PrivacyOptions { get; }
    bool CanRequestAds { get; }

    void Update(Action<FormError?> onUpdated);
    void LoadAndShowConsentFormIfRequired(Action<FormError?> onDismissed);
    void ShowPrivacyOptionsForm(Action<FormError?> onDismissed);
}

public enum ConsentStatus { Unknown, NotRequired, Required, Obtained }

public enum PrivacyOptionsRequirement { Unknown, NotRequired, Required }

public sealed record FormError(int ErrorCode, string? Message);

/// <summary>The parameters of the consent events.</summary>
internal static class ConsentParameters
{
    extension(AnalysisParamsBuilder parameters)
    {
        public AnalysisParamsBuilder ConsentStatus(ConsentStatus status) => parameters.Add("consent_status", (int)status);

        public AnalysisParamsBuilder LastConsent(int status) => parameters.Add("last_consent", status);

        public AnalysisParamsBuilder Update(bool succeeded) => parameters.Add("update", succeeded);

        public AnalysisParamsBuilder TimeConsuming(long seconds) => parameters.Add("time_consuming", seconds);

        public AnalysisParamsBuilder RetryCount(int count) => parameters.Add("retry_count", count);

        public AnalysisParamsBuilder Error(string? message) => parameters.AddUnlessEmpty("error", message);
    }
}
