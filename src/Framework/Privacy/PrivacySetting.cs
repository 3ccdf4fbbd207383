namespace Vantrel.Framework.Privacy;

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
