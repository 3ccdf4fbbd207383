using Vantrel.Mediation.Configuration;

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

/// <summary>
/// Stands in for the consent service. House ads send nothing anywhere, so consent counts as given. Tests set the properties to
/// get the other outcomes.
/// </summary>
public sealed class LocalConsentService : IConsentService
{
    public ConsentStatus ConsentStatus { get; set; } = ConsentStatus.Obtained;

    /// <summary>Whether the player accepts the consent form when it is required.</summary>
    public bool Accepts { get; set; } = true;

    public FormError? UpdateError { get; set; }

    public bool CanRequestAds => ConsentStatus is ConsentStatus.Obtained or ConsentStatus.NotRequired;

    public PrivacyOptionsRequirement PrivacyOptions =>
        Machine.IsTestBuild ? PrivacyOptionsRequirement.Required : PrivacyOptionsRequirement.NotRequired;

    public void Update(Action<FormError?> onUpdated) => MainThread.Post(() => onUpdated(UpdateError));

    public void LoadAndShowConsentFormIfRequired(Action<FormError?> onDismissed) => MainThread.Post(() =>
    {
        if (Accepts && UpdateError is null && ConsentStatus == ConsentStatus.Required)
            ConsentStatus = ConsentStatus.Obtained;
        onDismissed(UpdateError);
    });

    public void ShowPrivacyOptionsForm(Action<FormError?> onDismissed)
    {
        var form = Assets.Instantiate(MediationResources.PrivacyOptions);
        form.KeepAcrossScenes();
        form.GetBelow<Button>()!.Clicked.AddListener(() =>
        {
            form.Destroy();
            onDismissed(null);
        });
    }
}

public enum ConsentStatus { Unknown, NotRequired, Required, Obtained }

public enum PrivacyOptionsRequirement { Unknown, NotRequired, Required }

public sealed record FormError(int ErrorCode, string? Message);
