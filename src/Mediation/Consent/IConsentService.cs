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
