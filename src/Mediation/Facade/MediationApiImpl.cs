/*
 * Keeps the controllers and global settings of the current run and opens ad sessions from them. A
 * load first passes Admit, then gets its logic from CorvaneMediation.ProvideLogic, is wrapped in a
 * banner or full-screen session, and is started by Open. Results and refusals alike go through
 * LogOnSessionResultCallback, so they are logged before the game hears of them. Open also triggers
 * a refresh of the stored configuration when one is due, which leaves the session data untouched.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Configuration.Server;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Styles;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Facade;

/// <summary>Starts loads. Each ends in one session callback; a full-screen load also passes on every ad as it loads.</summary>
public interface IMediationApi
{
    void LoadBanner(BannerRequestParameter parameter, Action<SessionResult>? onSessionCallback);

    /// <summary>
    /// The returned popper is the session itself, or the empty one when the load is refused.
    /// </summary>
    IAdPopper LoadInterstitial(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback);

    IAdPopper LoadReward(RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback);
}

/// <summary>Holds the configuration of this run, and turns a load into a logic and a session.</summary>
public sealed class MediationApiImpl(MediationConfigManager configManager) : IMediationApi
{
    /// <summary>
    /// Empty until SetSessionData is called, so lookups before that give MediationController.Empty
    /// or null.
    /// </summary>
    private IReadOnlyList<MediationController> _sessionControllers = [];

    public AdsGlobalConfig SessionAdsGlobalConfig { get; private set; } = new();

    public void SetSessionData(ResponseData data)
    {
        // The spread builds the list at once, so InjectIndex runs one time per controller here and
        // not again on every lookup.
        _sessionControllers = [.. data.Controllers.Select(controller => controller.InjectIndex())];
        SessionAdsGlobalConfig = data.GlobalConfig;
    }

    /// <summary>
    /// Never null: an unknown placement gives MediationController.Empty. If two controllers share a
    /// placement id, the earlier one wins.
    /// </summary>
    public MediationController FindControllerForPlacementId(string placementId) =>
        _sessionControllers.FirstOrDefault(controller => controller.PlacementId == placementId) ?? MediationController.Empty;

    /// <summary>
    /// Takes the first medium of the platform in controller order. The result is null when there is
    /// no such medium, and also when that first one has no key, even if a later one does.
    /// </summary>
    public string? FindAppKeyForPlatform(Platform platform) =>
        _sessionControllers.SelectMany(controller => controller.Mediums).FirstOrDefault(medium => medium.Platform == platform)?.SdkAppID;

    public void LoadBanner(BannerRequestParameter parameter, Action<SessionResult>? onSessionCallback)
    {
        if (!Admit(parameter, onSessionCallback))
            return;
        var logic = CorvaneMediation.Instance.ProvideLogic(parameter, new BannerRequestTransformer(parameter));
        Open(new BannerSession(logic), onSessionCallback);
    }

    public IAdPopper LoadInterstitial(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback) =>
        LoadFullScreen(parameter, onSingleLoadedEvent, onSessionCallback);

    public IAdPopper LoadReward(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback) =>
        LoadFullScreen(parameter, onSingleLoadedEvent, onSessionCallback);

    /// <summary>
    /// Interstitials and rewards share this path; the style travels in the parameter.
    /// </summary>
    private IAdPopper LoadFullScreen(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback)
    {
        if (!Admit(parameter, onSessionCallback))
            return EmptyAdPopper.Instance;
        var session = new FullScreenSession(CorvaneMediation.Instance.ProvideLogic(parameter, new FullScreenRequestTransformer(parameter)));
        // Subscribed before Open, so an ad that loads at once is not missed.
        session.OnSingleLoadedEvent += onSingleLoadedEvent;
        Open(session, onSessionCallback);
        return session;
    }

    /// <summary>
    /// Refuses a load whose controller does not carry the requested placement id, which is how a
    /// placement absent from the configuration shows. The callback then runs before the load method
    /// returns.
    /// </summary>
    private static bool Admit(RequestParameter parameter, Action<SessionResult>? onSessionCallback)
    {
        if (parameter.Controller.PlacementId == parameter.PlacementId)
            return true;
        LogOnSessionResultCallback(SessionResult.WithFailed(MediationError.NoMatchedController, parameter), onSessionCallback);
        return false;
    }

    private void Open(MediationAdSession session, Action<SessionResult>? onSessionCallback)
    {
        // Added before the session opens, so that even an immediate result is logged and passed
        // on.
        session.OnSessionCallback += result => LogOnSessionResultCallback(result, onSessionCallback);
        session.Open();
        // Checked on each opened load, so a long run keeps the stored configuration fresh without
        // a timer. The load does not wait for the fetch.
        if (configManager.ShouldRefresh())
            RefreshMediationConfig().Detach();
    }

    private static void LogOnSessionResultCallback(SessionResult result, Action<SessionResult>? onSessionCallback)
    {
        var behavior = result.Success ? "onAdLoaded" : "onAdFailedToLoad";
        var winner = result.GetResult();
        // A failed result has no winner, so its value is logged as 0 and its ad parameter as null.
        L.Do(L.Out, behavior, result.ReqParam, winner?.AdParam, winner?.GetValue() ?? 0, null, result.GetError());
        onSessionCallback?.Invoke(result);
    }

    /// <summary>Fetches the configuration for the next start. This run keeps the one that it has.</summary>
    public async Task RefreshMediationConfig()
    {
        var start = GameTime.GetTimestamps();
        (ResponseData? Data, string Failure) outcome;
        try
        {
            // The text "null" is the reason reported when the fetch ends without an exception but
            // brings no data.
            outcome = (await configManager.RefreshControllerFromServer(), "null");
        }
        catch (Exception error)
        {
            // A failed fetch becomes a reported outcome and is not thrown on, since callers detach
            // this task and do not look at its result.
            outcome = (null, error.Message);
        }

        // The duration is the difference of two timestamps: a start of 5000 and an end of 5800
        // give 800. Failed fetches are timed as well.
        SendAdConfigStatistical(outcome.Data, GameTime.GetTimestamps() - start, outcome.Failure);
    }

    private static void SendAdConfigStatistical(ResponseData? response, long loadTime, string failureReason)
    {
        // The flag is read here, before it is set below, so firstSend is true for the first event
        // and false for later ones.
        var parameters = new AnalysisParamsBuilder
        {
            { "load_time", loadTime },
            { "firstSend", !AdPrefs.AdConfigStatisticalHasSend() },
            { "isSuccess", response is not null },
        };
        AdPrefs.SetAdConfigStatisticalSend();
        // Success and failure share one event name. A failure adds its reason, cut to the longest
        // text that analytics takes, and a success adds the country from the response.
        AnalysisModule.SendEvent("lib_ad_config_result", response is null
            ? parameters.AddUnlessEmpty("reason", failureReason.Cut(AnalysisModule.LongestText))
            : parameters.AddUnlessEmpty("cc", response.IpCountry));
    }
}
