/*
 * Plays the ad plug-in inside the game, keeping its clients by handle and their units by id. A
 * client must be created before its loads and shows have any effect; Call notes each operation and
 * passes it to the HouseUnit, which does the work and reports back through Answer. How a unit
 * behaves is settled by TermsOf, which lays the unit's script over its entry in the built-in
 * configuration. The public switches and the list of calls let a caller steer the plug-in and
 * check what it was asked.
 */
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Plugin.House;

/// <summary>
/// Stands in for the ad plug-in and all networks behind it, and serves the game's own ads. Each unit's delays, fill and
/// price are the test values of the built-in configuration, unless a script says otherwise.
/// </summary>
public sealed class HouseAdPlugin : IAdPlugin
{
    private const int RememberedCalls = 2000;

    /// <summary>
    /// The terms of a unit that the built-in configuration does not list: it fills after 0.2
    /// seconds at a price of 5, so an unknown id still gets an ad.
    /// </summary>
    private static readonly MediumExtras _unlistedUnit = new()
    {
        BiddingLoadTime = 0.1f,
        BiddingMonitorSuccess = true,
        LoadTime = 0.2f,
        MonitorSuccess = true,
        ReturnECpm = 5,
        ShowSuccess = true,
    };

    private readonly Dictionary<long, HouseClient> _clients = [];
    /// <summary>
    /// Values set at run time. They take precedence over those of HouseParameters.
    /// </summary>
    private readonly Dictionary<(string Group, string Key), string> _parameters = [];
    private readonly Queue<PluginCall> _calls = [];
    private int _adsMade;

    /// <summary>The plug-in in use, if it is this one.</summary>
    public static HouseAdPlugin? Current => AndroidAdBridge.Plugin as HouseAdPlugin;

    /// <summary>For all units that have no script of their own.</summary>
    public HouseScript Script { get; set; } = HouseScript.Normal;

    /// <summary>
    /// A script found here replaces Script as a whole; the two are not merged.
    /// </summary>
    public Dictionary<string, HouseScript> UnitScripts { get; } = [];
    /// <summary>
    /// A network without an entry starts well, since Succeeds is the enum's default value.
    /// </summary>
    public Dictionary<Platform, NetworkStart> NetworkStarts { get; } = [];
    public bool RefusesClients { get; set; }
    public bool AnswersFromPool { get; set; }

    /// <summary>This is also the number of the next page, which chooses its picture.</summary>
    public int PagesShown { get; private set; }

    /// <summary>The latest calls that changed something, oldest first.</summary>
    public IReadOnlyCollection<PluginCall> Calls => _calls;

    /// <summary>
    /// Read at the first need and then kept, so the configuration is parsed once per plug-in.
    /// </summary>
    private ILookup<string, MediumExtras> Table => field ??= ReadTable();

    private static ILookup<string, MediumExtras> ReadTable()
    {
        var builtIn = MediationJson.Read<Response>(Assets.Text(MediationResources.DefaultController));
        // A lookup and not a dictionary, because a unit id may occur under several controllers and
        // would make a dictionary throw. Without any data the table is empty, and all units get
        // the unlisted terms.
        return (builtIn?.Data?.Controllers ?? [])
            .SelectMany(controller => controller.Mediums)
            .ToLookup(medium => medium.SdkUnitId, medium => medium.ExtraData);
    }

    public void Plugin_Initialize(bool testMode, bool debugMode, Action<bool> onInitialized)
    {
        Record(nameof(Plugin_Initialize));
        // The answer waits for a frame, so the caller has returned from this call before its
        // callback runs.
        AnswerNextFrame(() => onInitialized(true)).Detach();
    }

    public void Plugin_SetExtraParameter(string groupId, string key, string value) => _parameters[(groupId, key)] = value;

    public string? Plugin_GetExtraParameter(string groupId, string key) =>
        _parameters.GetValueOrDefault((groupId, key)) ?? HouseParameters.Read(groupId, key);

    public void Platform_Initialize(Platform platform, string appKey, Action<bool> onInitialized)
    {
        Record(nameof(Platform_Initialize), detail: $"{platform} {appKey}");
        var start = NetworkStarts.GetValueOrDefault(platform);
        // Throws reaches the caller at once and no callback follows, whereas Fails answers false
        // in the next frame.
        if (start == NetworkStart.Throws)
            throw new InvalidOperationException($"{platform} cannot be started.");
        AnswerNextFrame(() => onInitialized(start == NetworkStart.Succeeds)).Detach();
    }

    public bool Platform_CreateClient(long handle, Platform platform, ADStyle adStyle, IAdMappingCallback callback)
    {
        Record(nameof(Platform_CreateClient), detail: $"{platform} {adStyle}");
        // A handle that is already in use gives false and keeps its first client.
        return !RefusesClients && _clients.TryAdd(handle, new HouseClient(this, platform, adStyle, callback));
    }

    public void Client_SetExtraParameter(long handle, string unitId, string key, string? value) =>
        Call(nameof(Client_SetExtraParameter), handle, unitId, $"{key}={value}")?.Extras[key] = value;

    public bool Client_IsReady(long handle, string unitId) => Unit(handle, unitId)?.IsReady ?? false;

    public void Client_Load(long handle, string unitId, int width, int height, ADPosition position)
    {
        // The place is stored before the load starts, because showing a banner takes no place of
        // its own and reads this one.
        Unit(handle, unitId)?.BannerPlace = (new ADSize(width, height), position);
        Call(nameof(Client_Load), handle, unitId, $"{width}x{height} {position}")?.Load().Detach();
    }

    public void Client_Load(long handle, string unitId) => Call(nameof(Client_Load), handle, unitId)?.Load().Detach();

    public void Client_Show(long handle, string unitId) => Call(nameof(Client_Show), handle, unitId)?.Show().Detach();

    public void Client_Hide(long handle, string unitId) => Call(nameof(Client_Hide), handle, unitId)?.Hide();

    public void Client_Destroy(long handle, string unitId)
    {
        // The unit drops its ad and its strip, and then the handle is given up. Later calls under
        // it are still recorded but reach no unit.
        Call(nameof(Client_Destroy), handle, unitId)?.Destroy();
        _clients.Remove(handle);
    }

    /// <summary>
    /// House ads hold no auction, so the result is only recorded.
    /// </summary>
    public void Client_NotifyWinOrLoss(long handle, string unitId, bool win) => Record(nameof(Client_NotifyWinOrLoss), unitId, $"{win}");

    public void Client_SetInterceptAdCreativeRequest(long handle, string unitId, bool isIntercept) =>
        Call(nameof(Client_SetInterceptAdCreativeRequest), handle, unitId, $"{isIntercept}")?.Intercepts = isIntercept;

    public bool Client_IsInterceptAdCreativeRequest(long handle, string unitId) => Unit(handle, unitId)?.Intercepts ?? false;

    /// <summary>
    /// Completes the verdict for which an intercepting unit's Bid is waiting.
    /// </summary>
    public void Client_NotifyLoadAdCreativeOrNot(long handle, string unitId, bool isLoad) =>
        Call(nameof(Client_NotifyLoadAdCreativeOrNot), handle, unitId, $"{isLoad}")?.Verdict.TrySet(isLoad);

    /// <summary>
    /// Records first and looks up afterwards, so a call with an unknown handle shows in Calls too.
    /// It then gives null, and the callers skip their work.
    /// </summary>
    private HouseUnit? Call(string method, long handle, string unitId, string detail = "")
    {
        Record(method, unitId, detail);
        return Unit(handle, unitId);
    }

    private HouseUnit? Unit(long handle, string unitId) => _clients.GetValueOrDefault(handle)?.Unit(unitId);

    private void Record(string method, string unitId = "", string detail = "")
    {
        _calls.Enqueue(new PluginCall(method, unitId, detail, Clock.RealTime));
        // One call goes in at a time, so dropping one is enough to hold the limit.
        if (_calls.Count > RememberedCalls)
            _calls.Dequeue();
    }

    internal HouseScript ScriptOf(string unitId) => UnitScripts.GetValueOrDefault(unitId, Script);

    /// <summary>
    /// For example, an unlisted unit under HouseScript.Slow loads after 3 seconds instead of 0.2,
    /// and keeps its price of 5.
    /// </summary>
    internal MediumExtras TermsOf(string unitId) => ScriptOf(unitId).ApplyTo(Table[unitId].FirstOrDefault(_unlistedUnit));

    internal string NextAdId() => $"house-{++_adsMade}";

    /// <summary>
    /// Gives the count before it is raised, so the first page is number 0. With three slides, pages
    /// 0 to 3 show slides 0, 1, 2 and 0.
    /// </summary>
    internal int NextPageNumber() => PagesShown++;

    private async Task AnswerNextFrame(Action answer)
    {
        await Wait.NextFrame(MediationWaits.Lifetime);
        Answer(answer);
    }

    /// <summary>Gives an answer on this thread or from a worker. The worker is waited for, so that the answers stay in order.</summary>
    internal void Answer(Action answer)
    {
        if (AnswersFromPool)
            Workers.Run(answer).Wait();
        else
            answer();
    }
}

/// <summary>One call that the plug-in got, with its real time in seconds.</summary>
public sealed record PluginCall(string Method, string UnitId, string Detail, double Time);
