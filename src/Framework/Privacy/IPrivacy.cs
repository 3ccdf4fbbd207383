using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Privacy;

public enum PrivacyAgreementType { TermsOfService, PrivacyPolicy }

/// <summary>The player's answer to the privacy policy, and the panel that shows the documents.</summary>
[API]
public interface IPrivacy
{
    /// <summary>A player who never answered counts as agreeing. Either answer is recorded for the current version.</summary>
    bool PrivacyIsRefused { get; set; }
    float PrivacyAgreedVersion { get; }
    float PrivacyVersion { get; }

    /// <summary>Whether the player has answered to the current version.</summary>
    bool PrivacyIsProcessed() => PrivacyAgreedVersion >= PrivacyVersion;

    IPrivacyWeb? LoadPrivacyWeb();
    IPrivacyWeb? OpenPrivacyWeb(PrivacyAgreementType privacyAgreementType);
    void ReleasePrivacyWeb();
}

/// <summary>How the player left the privacy panel.</summary>
public interface IPrivacyWeb
{
    event Action? OnCloseEvent;
    event Action? OnAgreeEvent;
    event Action? OnRefuseEvent;
}

public enum PrivacyType { DefaultAgree, AgreeOrRefused }

/// <summary>The privacy documents and how the player is asked about them. Raising the version asks everybody again.</summary>
public sealed class PrivacySetting
{
    public PrivacyType PrivacyType { get; set; }
    public float PrivacyVersion { get; set; } = 1;
    public string TermsOfServiceUrl { get; set; } = "terms.html";
    public string PrivacyPolicyUrl { get; set; } = "privacy.html";

    /// <summary>The address of the panel's template.</summary>
    public string PrivacyWebPanel { get; set; } = "Privacy/PrivacyWebPanel";
}
