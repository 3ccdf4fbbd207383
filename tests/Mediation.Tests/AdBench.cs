/*
 * Starts the mediation on a headless playthrough with a house plugin and a local consent service,
 * and offers what tests need to drive and observe it. With builds a configuration from sources,
 * puts it in place before the start and then initializes; a bench made by the constructor alone
 * still needs Initialize if the test wants a started mediation. Load runs frames until a result
 * arrives. Calls and Asked read what the plugin was told, Events and EventNames what went to the
 * analytics file.
 */
using Vantrel.Framework.Sdks;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Consent;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;
using Vantrel.Playtest;

namespace Vantrel.Mediation.Tests;

/// <summary>The mediation on the headless host, without a scene, with its stand-ins at hand.</summary>
internal sealed class AdBench : IDisposable
{
    /// <summary>
    /// The placement that ServerAnswer configures and Load asks for by default, so the two must
    /// agree.
    /// </summary>
    public const string Placement = "test";

    public AdBench(Action<AdBench>? prepare = null, bool isInternal = false) => Game = Playthrough.Start(new PlaytestOptions
    {
        FirstScene = null,
        IsInternal = isInternal,
        Prepare = () =>
        {
            // Plugin and Consent are set before the caller's prepare, which may therefore use
            // them. Game is assigned only when Start returns and is still null at this point.
            Devices.Install<IAdPlugin>(Plugin = new HouseAdPlugin());
            Devices.Install<IConsentService>(Consent = new LocalConsentService());
            prepare?.Invoke(this);
        },
    });

    public Playthrough Game { get; }
    public HouseAdPlugin Plugin { get; private set; } = null!;
    public LocalConsentService Consent { get; private set; } = null!;

    public static CorvaneMediation Corvane => CorvaneMediation.Instance;

    /// <summary>
    /// A started mediation with one placement. Its configuration is also the cached one, which may turn the Adx twins on.
    /// </summary>
    public static AdBench With(
        ConcurrentMode mode, PlatformMedium[] sources, string adxSwitch = "off", bool isInternal = false) => new AdBench(_ =>
    {
        var text = ServerAnswer(mode, sources, adxSwitch);
        Assets.Register(MediationResources.DefaultController, () => text);
        Files.WriteWhole(Files.PathOf("_cache_m"), text);
    }, isInternal).Initialize();

    /// <summary>
    /// Each source goes in twice, as a medium of the one controller and as a price in the global
    /// configuration.
    /// </summary>
    public static string ServerAnswer(ConcurrentMode mode, PlatformMedium[] sources, string adxSwitch = "off") =>
        MediationJson.Write(new Response
        {
            Status = "ok",
            Data = new ResponseData
            {
                AppId = "41001",
                IpCountry = "NZ",
                Controllers = [new MediationController { PlacementId = Placement, Concurrent = mode, Mediums = sources }],
                GlobalConfig = new AdsGlobalConfig
                {
                    AdxSwitchText = adxSwitch,
                    CsIdValues = [.. sources.Select(PriceOf)],
                },
            },
        });

    /// <summary>
    /// Pairs the unit with its configured ECpm as text, not with the price it returns: a source
    /// made with eCpm 1 and price 6 is listed with 1.
    /// </summary>
    private static AdsGlobalConfig.CsIdValue PriceOf(PlatformMedium source) => new(source.SdkUnitId, $"{source.ExtraData.ECpm}");

    /// <summary>A source that fills at the given price, or never if that price is null.</summary>
    public static PlatformMedium Source(Platform network, string unit, float eCpm, float? price, float seconds = 0.2f) => new()
    {
        Platform = network,
        SdkUnitId = unit,
        ExtraData = new MediumExtras
        {
            ECpm = eCpm,
            ReturnECpm = price ?? 0,
            MonitorSuccess = price is not null,
            LoadTime = seconds,
            BiddingLoadTime = 0.1f,
            BiddingMonitorSuccess = true,
            ShowSuccess = true,
        },
    };

    public AdBench Initialize()
    {
        // Not awaited, because the work goes on only while frames run. RunUntil supplies them
        // until the mediation says that it is complete.
        Corvane.InitializeAsync();
        Game.RunUntil(Corvane.IsInitialComplete);
        return this;
    }

    /// <summary>Runs one load to its end. Its ads go into the cache, as a loader would put them.</summary>
    public SessionResult Load(ADStyle style = ADStyle.Interstitial, string placement = Placement, double patience = 40)
    {
        var results = new List<SessionResult>();
        // A banner is passed no callback for its ad and stays out of the cache. The other formats
        // hand theirs to the holder of their style.
        if (style == ADStyle.Banner)
            Corvane.LoadBanner("scene", placement, null, ADPosition.Bottom, results.Add);
        else if (style == ADStyle.Reward)
            Corvane.LoadReward("scene", placement, AdCacheHolder.GetInstance(style).Put, results.Add);
        else
            Corvane.LoadInterstitial("scene", placement, AdCacheHolder.GetInstance(style).Put, results.Add);
        Game.RunUntil(() => results.Count > 0, patience);
        // Fails both when patience ran out without a result and when a load reported more than
        // one.
        return Assert.Single(results);
    }

    /// <summary>
    /// An empty prefix matches every unit. Calls keep the order in which the plugin recorded them.
    /// </summary>
    public PluginCall[] Calls(string method, string unitPrefix = "") =>
        [.. Plugin.Calls.Where(call => call.Method == method && call.UnitId.StartsWith(unitPrefix))];

    /// <summary>The units that were asked for, in order, separated by blanks.</summary>
    public string Asked(string unitPrefix = "") =>
        string.Join(' ', Calls(nameof(IAdPlugin.Client_Load), unitPrefix).Select(call => call.UnitId));

    /// <summary>
    /// Reads the whole file at each call, so names from earlier steps of a test are included;
    /// callers pick the last ones where that matters. Lines without a name are dropped.
    /// </summary>
    public static string[] EventNames(string prefix) =>
        [.. AnalyticsFile.Read().Select(line => line["name"].Text).OfType<string>().Where(name => name.StartsWith(prefix))];

    /// <summary>
    /// Gives only the parameters of the matching events, in the order in which they were written.
    /// </summary>
    public static JsonTree[] Events(string name) =>
        [.. AnalyticsFile.Read().Where(line => line["name"].Text == name).Select(line => line["params"])];

    public void Dispose() => Game.Dispose();
}
