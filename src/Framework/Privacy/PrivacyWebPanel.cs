/*
 * Presents a privacy document in the shared web view, with a button row left free beneath it. Init
 * must come before Open, since it supplies the setting and connects the buttons. Open picks the
 * row, loads the document, fits the margin and enters the panel. Every button ends in Leave, which
 * closes the view, hides the panel and raises the matching event.
 */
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

    public PrivacyType PrivacyType => _setting.PrivacyType;

    public Button? CloseButton => PrivacyType switch
    {
        PrivacyType.AgreeOrRefused => AgreeOrRefusedCloseButton,
        PrivacyType.DefaultAgree => DefaultAgreeCloseButton,
        _ => null,
    };

    private Rect ButtonRow => AgreeOrRefuseButtonContainer.Node.ActiveSelf ? AgreeOrRefuseButtonContainer : DefaultAgreeButtonContainer;

    /// <summary>
    /// Call it once per panel: listeners are added and never removed here, so a second call would
    /// add them again.
    /// </summary>
    public void Init(PrivacySetting setting)
    {
        _setting = setting;
        DefaultAgreeCloseButton.Clicked.AddListener(OnCloseButtonClick);
        AgreeOrRefusedCloseButton.Clicked.AddListener(OnCloseButtonClick);
        AgreeButton.Clicked.AddListener(OnAgreeButtonClick);
        RefuseButton.Clicked.AddListener(OnRefuseButtonClick);
    }

    public void Open(PrivacyAgreementType privacyAgreementType)
    {
        // The row must be chosen first, because ButtonRow below measures whichever one is active.
        ChangeStyle(privacyAgreementType);
        var url = privacyAgreementType switch
        {
            PrivacyAgreementType.TermsOfService => _setting.TermsOfServiceUrl,
            PrivacyAgreementType.PrivacyPolicy => _setting.PrivacyPolicyUrl,
            _ => throw new ArgumentOutOfRangeException(nameof(privacyAgreementType)),
        };
        WebUtil.OpenUrl(url, OpenMode.Inner);
        // Converts the row's height from canvas units to screen pixels, dropping the fraction: a
        // height of 200 on a screen 1080 wide with a reference width of 720 gives 300. It has to
        // follow OpenUrl, which sets a margin of a quarter of the screen.
        WebUtil.SetMargins(new Edges(0, 0, 0, (int)(ButtonRow.Size.Y * Screen.Width / CanvasMetrics.ReferenceSize.X)));
        Enter();
    }

    public void ChangeStyle(PrivacyAgreementType privacyAgreementType)
    {
        if (!Enum.IsDefined(PrivacyType))
            throw new ArgumentOutOfRangeException(nameof(PrivacyType));
        // The terms get the row with only a close button even when the setting asks for agreement
        // or refusal.
        if (PrivacyType == PrivacyType.AgreeOrRefused && privacyAgreementType == PrivacyAgreementType.PrivacyPolicy)
            ToStyleAgreeOrRefuse();
        else
            ToStyleDefaultAgree();
    }

    public void ToStyleAgreeOrRefuse() => ShowRow(AgreeOrRefuseButtonContainer, insteadOf: DefaultAgreeButtonContainer);

    public void ToStyleDefaultAgree() => ShowRow(DefaultAgreeButtonContainer, insteadOf: AgreeOrRefuseButtonContainer);

    private static void ShowRow(Rect row, Rect insteadOf)
    {
        insteadOf.Node.SetActive(false);
        row.Node.SetActive(true);
    }

    private void OnAgreeButtonClick() => Leave(OnAgreeEvent);

    private void OnRefuseButtonClick() => Leave(OnRefuseEvent);

    private void OnCloseButtonClick() => Leave(OnCloseEvent);

    /// <summary>
    /// The event is raised last, so a handler that enters the panel again is not undone by the Exit
    /// here. It is null when nobody subscribed.
    /// </summary>
    private void Leave(Action? answer)
    {
        WebUtil.Close();
        Exit();
        answer?.Invoke();
    }

    /// <summary>
    /// Covers a panel destroyed without a button click, which would otherwise leave the web view
    /// open.
    /// </summary>
    protected override void OnDestroy() => WebUtil.Close();
}
