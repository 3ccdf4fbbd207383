using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Analytics;

/// <summary>Keeps the player's answer, and the one panel that asks for it. The welcome dialog takes the answer too.</summary>
internal sealed class PrivacyConsent(PrivacySetting setting, IAnalysis analysis, ILogger logger)
{
    private readonly IProvider<bool> _privacyIsAgreed = new PrefsProvider("privacyIsAgreed") { DefaultBool = true };
    private readonly IProvider<float> _privacyAgreedVersion = new PrefsProvider("privacyAgreedVersion");

    private PrivacyWebPanel? _panel;

    public float Version => setting.PrivacyVersion;
    public float AgreedVersion => _privacyAgreedVersion.Data;

    public bool IsRefused
    {
        get => !_privacyIsAgreed.Data;
        set
        {
            _privacyIsAgreed.Data = !value;
            _privacyAgreedVersion.Data = Version;
        }
    }

    public PrivacyWebPanel? LoadPanel()
    {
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
