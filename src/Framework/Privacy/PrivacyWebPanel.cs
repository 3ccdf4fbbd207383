namespace Vantrel.Framework.Privacy;

// INTERIM
public sealed class PrivacyWebPanel : Component, IPrivacyWeb
{
    public event Action? OnCloseEvent { add { } remove { } }
    public event Action? OnAgreeEvent { add { } remove { } }
    public event Action? OnRefuseEvent { add { } remove { } }

    public void Init(PrivacySetting setting) { }

    public void Open(PrivacyAgreementType privacyAgreementType) { }
}
