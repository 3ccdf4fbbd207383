using Vantrel.Framework.Panels;

namespace Vantrel.Framework.Privacy;

/// <summary>Shows one of the privacy documents above a row of buttons. Only the policy can be agreed to or refused.</summary>
public sealed class PrivacyWebPanel : BasePanel, IPrivacyWeb
{
    private PrivacySetting _setting = new();

    public event Action? OnCloseEvent;
    public event Action? OnAgreeEvent;
    public event Action? OnRefuseEvent;

    public required Rect DefaultAgreeButtonContainer { get; init; }
    public required Button DefaultAgreeCloseButton { get; init; }
    public required Rect AgreeOrRefuseButtonContainer { get; init; }
    public required Button AgreeButton { get; init; }
    public required Button RefuseButton { get; init; }
    public required Button AgreeOrRefusedCloseButton { get; init; }

    public void Init(PrivacySetting setting)
    {
        _setting = setting;
        DefaultAgreeCloseButton.Clicked.AddListener(() => Leave(OnCloseEvent));
        AgreeOrRefusedCloseButton.Clicked.AddListener(() => Leave(OnCloseEvent));
        AgreeButton.Clicked.AddListener(() => Leave(OnAgreeEvent));
        RefuseButton.Clicked.AddListener(() => Leave(OnRefuseEvent));
    }

    public void Open(PrivacyAgreementType privacyAgreementType)
    {
        var (url, asks) = privacyAgreementType switch
        {
            PrivacyAgreementType.TermsOfService => (_setting.TermsOfServiceUrl, false),
            PrivacyAgreementType.PrivacyPolicy => (_setting.PrivacyPolicyUrl, _setting.PrivacyType == PrivacyType.AgreeOrRefused),
            _ => throw new ArgumentOutOfRangeException(nameof(privacyAgreementType)),
        };
        DefaultAgreeButtonContainer.Node.SetActive(!asks);
        AgreeOrRefuseButtonContainer.Node.SetActive(asks);
        var buttonRow = asks ? AgreeOrRefuseButtonContainer : DefaultAgreeButtonContainer;
        WebUtil.OpenUrl(url, OpenMode.Inner);
        WebUtil.SetMargins(new Edges(0, 0, 0, (int)(buttonRow.Size.Y * Screen.Width / CanvasMetrics.ReferenceSize.X)));
        Enter();
    }

    private void Leave(Action? answer)
    {
        WebUtil.Close();
        Exit();
        answer?.Invoke();
    }

    protected override void OnDestroy() => WebUtil.Close();
}
