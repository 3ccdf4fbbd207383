using Vantrel.Framework.Kernel.Markers;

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
