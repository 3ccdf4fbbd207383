/*
 * Runs one consent gathering at a time and reports it through the callback held in _onComplete.
 * GatherConsent asks the service for an update, OnUpdated shows the form if ads are still not
 * allowed, and Complete ends the round. With ads not allowed and the network down, Complete
 * instead waits and starts another round for the same callback. The analytics events along the way
 * carry counters and flags that live as long as the instance.
 */
using Vantrel.Framework.Utilities;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Consent;

/// <summary>
/// Gathers the player's consent: updates what is known, shows the form when it is needed,
/// and waits for the network when there is none.
/// </summary>
public sealed class UmpController
{
    private const float NetworkTestSeconds = 1;

    private static readonly HostLocal<UmpController> _instance = new(() => new UmpController());

    private readonly IConsentService _service = Devices.Get<IConsentService>(static () => new LocalConsentService());
    /// <summary>
    /// Non-null marks a gathering as pending, which is what makes GatherConsent drop a second
    /// caller.
    /// </summary>
    private Action<FormError?>? _onComplete;
    private bool _firstOpen;
    private bool _firstUpdate = true;
    private int _updateInfoRetryCount;
    private int _showFormRetryCount;
    /// <summary>
    /// True from the request for the form until its dismissal, so an update that arrives meanwhile
    /// opens no second form.
    /// </summary>
    private bool _showing;
    /// <summary>
    /// Once set it stays set, so UMP_SDK_init is sent at most once by this instance.
    /// </summary>
    private bool _consentObtained;

    public static UmpController Instance => _instance.Value;

    public ConsentStatus ConsentStatus => _service.ConsentStatus;
    public bool CanRequestAds => _service.CanRequestAds;
    public bool PrivacyOptionsRequired => _service.PrivacyOptions == PrivacyOptionsRequirement.Required;

    /// <summary>
    /// The cast drops the fraction, so a clock reading of 12.9 is reported as 12.
    /// </summary>
    private static long Seconds => (long)Clock.RealTime;

    /// <summary>While a gathering is pending, a second caller is dropped. The outcome is read from <see cref="CanRequestAds"/>.</summary>
    public void GatherConsent(bool firstOpen, Action<FormError?> onComplete)
    {
        MainThread.Check();
        L.I("Gathering consent.");
        _firstOpen = firstOpen;
        if (_onComplete is not null)
            return;
        _onComplete = onComplete;
        InnerGatherConsent();
    }

    private void InnerGatherConsent()
    {
        _service.Update(OnUpdated);
        // Sent for the first round only. On a first open there is no earlier consent to report, so
        // -1 stands in for the status.
        if (_firstUpdate)
            AnalysisModule.SendEvent("UMP_status_app_open", new AnalysisParamsBuilder().LastConsent(_firstOpen ? -1 : (int)ConsentStatus));
        _firstUpdate = false;
        // The service answers later, so where ads are already allowed the caller is served here
        // without waiting. OnUpdated then completes a second time and finds _onComplete already
        // null.
        if (CanRequestAds)
            Complete(null).Detach();
    }

    private void OnUpdated(FormError? error)
    {
        // The count is raised after it is read, so the first update reports 0 and the next one 1.
        var parameters = Status().Update(error is null).TimeConsuming(Seconds).RetryCount(_updateInfoRetryCount++).Error(error?.Message);
        AnalysisModule.SendEvent("UMP_status_update", parameters);
        if (CanRequestAds)
            Complete(null).Detach();
        else if (!_showing)
            ShowForm();
    }

    private void ShowForm()
    {
        _showing = true;
        // Read before the form opens, because the result event is sent only when the form itself
        // moved the status from Required to Obtained.
        var before = ConsentStatus;
        SendFormEvent("UMP_show_dialog");
        _service.LoadAndShowConsentFormIfRequired(error =>
        {
            _showing = false;
            if (before == ConsentStatus.Required && ConsentStatus == ConsentStatus.Obtained)
                SendFormEvent("UMP_dialog_result");
            // Raised after the result event, so both events of one form carry the same count.
            _showFormRetryCount++;
            Complete(error).Detach();
        });
    }

    private void SendFormEvent(string name) =>
        AnalysisModule.SendEvent(name, Status().RetryCount(_showFormRetryCount).TimeConsuming(Seconds));

    private async Task Complete(FormError? error)
    {
        if (!CanRequestAds && !NetworkUtils.NetAvailable())
        {
            L.I("Wait until net available");
            // _onComplete is kept during the wait, so the gathering remains pending and the new
            // round answers the same caller.
            await MediationWaits.WaitUntilWithInterval(NetworkUtils.NetAvailable, NetworkTestSeconds);
            InnerGatherConsent();
            return;
        }

        if (CanRequestAds && !_consentObtained)
            AnalysisModule.SendEvent("UMP_SDK_init", Status().TimeConsuming(Seconds));
        _consentObtained |= CanRequestAds;
        UpdateConsentMode();
        _onComplete?.Invoke(error);
        _onComplete = null;
    }

    public void ShowPrivacyOptionsForm(Action<FormError?> onComplete)
    {
        L.I("Showing privacy options form.");
        _service.ShowPrivacyOptionsForm(error =>
        {
            UpdateConsentMode();
            onComplete(error);
        });
    }

    // The analytics backend reads the consent when it starts.
    private static void UpdateConsentMode() => FirebaseUtil.Init().Detach();

    private AnalysisParamsBuilder Status() => new AnalysisParamsBuilder().ConsentStatus(ConsentStatus);
}

/// <summary>The parameters of the consent events.</summary>
internal static class ConsentParameters
{
    extension(AnalysisParamsBuilder parameters)
    {
        public AnalysisParamsBuilder ConsentStatus(ConsentStatus status) => parameters.Add("consent_status", (int)status);

        public AnalysisParamsBuilder LastConsent(int status) => parameters.Add("last_consent", status);

        public AnalysisParamsBuilder Update(bool succeeded) => parameters.Add("update", succeeded);

        public AnalysisParamsBuilder TimeConsuming(long seconds) => parameters.Add("time_consuming", seconds);

        public AnalysisParamsBuilder RetryCount(int count) => parameters.Add("retry_count", count);

        public AnalysisParamsBuilder Error(string? message) => parameters.AddUnlessEmpty("error", message);
    }
}
