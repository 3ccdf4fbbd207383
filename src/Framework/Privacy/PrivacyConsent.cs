/*
 * Stores the player's privacy answer in the default preferences and connects the panel's agree and
 * refuse events to it, sending each answer to analytics as well. LoadPanel builds and subscribes a
 * panel, then reuses it while it is alive. OpenPanel goes through LoadPanel, and ReleasePanel
 * destroys the node, after which the next load builds a new one.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Reporting;

namespace Vantrel.Framework.Privacy;

/// <summary>Keeps the player's answer, and the one panel through which it can be given.</summary>
internal sealed class PrivacyConsent(PrivacySetting setting, IAnalysis analysis, ILogger logger)
{
    private const string AgreedKey = "privacyIsAgreed";
    private const string VersionKey = "privacyAgreedVersion";

    private PrivacyWebPanel? _panel;

    public float Version => setting.PrivacyVersion;
    public float AgreedVersion => Prefs.Default.GetFloat(VersionKey);

    public bool IsRefused
    {
        get => !Prefs.Default.GetBool(AgreedKey, fallback: true);
        set
        {
            Prefs.Default.SetBool(AgreedKey, !value);
            // A refusal stores the version too, so AgreedVersion is the last version answered, not
            // the last one agreed to.
            Prefs.Default.SetFloat(VersionKey, Version);
        }
    }

    public PrivacyWebPanel? LoadPanel()
    {
        // Returning early also keeps the subscriptions below to one set per panel; a second set
        // would record and report every answer twice.
        if (_panel.Alive())
            return _panel;
        _panel = Assets.Instantiate(setting.PrivacyWebPanel).Get<PrivacyWebPanel>();
        if (_panel is null)
        {
            logger.Error("预制体 PrivacySetting.PrivacyWebPanel 上没有组件 <PrivacyWebPanel>");
            return null;
        }
        _panel.Init(setting);
        _panel.OnRefuseEvent += () => Answer(refuses: true);
        _panel.OnAgreeEvent += () => Answer(refuses: false);
        return _panel;
    }

    private void Answer(bool refuses)
    {
        IsRefused = refuses;
        analysis.SendEvent(refuses ? "privacy_decline" : "privacy_agree");
    }

    public PrivacyWebPanel? OpenPanel(PrivacyAgreementType privacyAgreementType)
    {
        LoadPanel()?.Open(privacyAgreementType);
        return _panel;
    }

    public void ReleasePanel()
    {
        if (_panel.Alive())
            _panel.Node.Destroy();
    }
}
