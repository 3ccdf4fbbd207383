/*
 * Runs one load of a placement from its configured sources to a single result. Start launches Run,
 * which has the generators split the sources into groups, sets the floor price where it applies,
 * builds the extension and then starts the groups without waiting for one another. Group events go
 * to outside listeners and to the extension, and a loaded ad may also shorten the serial groups.
 * When all groups have reported, the best ad or a failure goes out through OnResultEvent.
 */
using Vantrel.Foundation.Dispatch;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Reporting;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>Holds what every logic needs: the load's parameters, the maker of its single requests and its cancellation.</summary>
public abstract class AbsControllerLogic(RequestParameter reqParam, IRequestTransformer transformer) : IControllerLogic
{
    public abstract event Action<IMediationAd>? OnSingleLoadedEvent;

    public abstract event Action<SessionResult>? OnResultEvent;

    /// <summary>Cancelling it stops every group of the load.</summary>
    public CancelToken Cancellation { get; } = new();

    public RequestParameter ReqParam => reqParam;

    public IRequestTransformer ReqTransformer => transformer;

    public abstract void Start();
}

/// <summary>Splits a placement's sources into groups, starts them together, waits for all and picks the best ad.</summary>
public abstract class BaseLogic(RequestParameter reqParam, IRequestTransformer transformer) : AbsControllerLogic(reqParam, transformer)
{
    /// <summary>
    /// Filled in generator order before any group starts; RunGroups uses a group's index here as
    /// the index of its result.
    /// </summary>
    private readonly List<BasicGroupRequest> _groupRequestList = [];

    public event Action<IRequest>? OnSingleRequestEvent;

    public override event Action<IMediationAd>? OnSingleLoadedEvent;

    public override event Action<SessionResult>? OnResultEvent;

    protected AdsLogEventHandler AdsLog { get; } = new(reqParam);

    /// <summary>The sources of all groups; empty before the start.</summary>
    public AdParameter[] GetAdParameterList() => [.. _groupRequestList.SelectMany(group => group.GetRequests())];

    /// <summary>The generators take their sources in this order.</summary>
    protected abstract IGroupRequestGenerator[] ProvideGroupRequestGenerators();

    protected virtual void BeforeGroupRequestListCreated()
    {
    }

    /// <summary>
    /// Called before the group joins the list and before it starts, so an override can still attach
    /// handlers to it.
    /// </summary>
    protected virtual void AfterGroupRequestCreated(BasicGroupRequest group)
    {
    }

    public sealed override void Start()
    {
        MainThread.Check();
        // Run goes on synchronously up to its first pending await, so listeners have to subscribe
        // before Start.
        Run().Detach();
    }

    private async Task Run()
    {
        BeforeGroupRequestListCreated();
        GenerateGroupRequestList(ProvideGroupRequestGenerators());
        var sources = GetAdParameterList();
        // The floor is stored before any group starts, because BiddingWinRateOptimization takes it
        // as the least that an Applovin source still loading will bring.
        if (ReqParam.Controller.Concurrent.IsCsV10Plus() && sources.Any(source => source.Platform == Platform.Applovin))
            ReqParam.FloorPrice = await DataLayer.FindHighestValueAdFillRecordFromRecent20Async(ReqParam.Style);

        // Needs the filled group list: BiddingWinRateOptimization counts its bidders and rivals
        // from it in its constructor.
        var logicExt = new LogicExt(this);
        AdCacheHolder.GetInstance(ReqParam.Style).NotifyBeforeGroupRequestListStart(ReqParam, sources);
        AdsLog.BeforeGroupRequestListStart(_groupRequestList);
        var best = AdFinder.FindBestAd(await RunGroups(logicExt));
        OnResultEvent?.Invoke(best is null ? SessionResult.WithFailed(Failure(), ReqParam) : SessionResult.WithSuccess(best, ReqParam));
    }

    private void GenerateGroupRequestList(IGroupRequestGenerator[] generators)
    {
        var remaining = ReqParam.Controller.Mediums.Where(medium => CorvaneMediation.Instance.Valid(medium.Platform)).ToList();
        foreach (var generator in generators)
        {
            var matched = generator.FindMatchedPlatformMediums(remaining);
            // A generator that gives null or an empty group uses nothing up, so its matches stay
            // open to the generators after it.
            if (generator.CreateGroupRequest(matched) is not { Count: > 0 } group)
                continue;
            AfterGroupRequestCreated(group);
            _groupRequestList.Add(group);

            // Tiers that the group left out are used up too; they must not fall through to the serial group.
            remaining.RemoveAll(matched.Contains);
        }
    }

    private async Task<GroupResult[]> RunGroups(LogicExt logicExt)
    {
        var results = new GroupResult[_groupRequestList.Count];
        var running = new CountOperation(results.Length);
        foreach (var (index, group) in _groupRequestList.Index())
        {
            Follow(group, logicExt);
            // The result is stored before the count goes on, so the slot is filled when the last
            // group ends the wait. Both handlers precede Start, because a cancelled group reports
            // within it.
            group.OnResultEvent += result => results[index] = result;
            group.OnResultEvent += _ => running.Sync();
            group.Start();
        }

        await running;
        return results;
    }

    private void Follow(BasicGroupRequest group, LogicExt logicExt)
    {
        group.OnSingleRequestEvent += request => OnSingleRequestEvent?.Invoke(request);
        group.OnSingleRequestEvent += logicExt.OnSingleAdRequest;
        group.OnSingleBiddingSuccessEvent += logicExt.OnSingleAdBiddingSuccess;
        group.OnSingleBiddingFailureEvent += logicExt.OnSingleAdBiddingFailure;
        // Handlers run in the order they are added, so a loaded ad reaches the listeners and the
        // extension before it shortens the serial groups.
        group.OnSingleLoadedEvent += ad => OnSingleLoadedEvent?.Invoke(ad);
        group.OnSingleLoadedEvent += logicExt.OnSingleAdLoaded;
        group.OnSingleLoadedEvent += TryCheckSequence;
        group.OnSingleFailToLoadEvent += logicExt.OnSingleAdFailToLoad;
    }

    // Cuts each serial group short, so that it does not go on to sources that rank below the ad that has just loaded.
    private void TryCheckSequence(IMediationAd ad)
    {
        // With serial sources at 10, 6 and 3, an ad worth 7 ranks at position 1: the source at 10
        // may finish, but if the one at 6 is already running the group is stopped. Position -1
        // changes nothing.
        foreach (var serial in _groupRequestList.OfType<SerialRequest>())
            serial.CancelWithSequence(GroupCore.FindTargetPosition(ReqParam.Controller.Mediums, serial, ad));
    }

    private MediationError Failure()
    {
        // Without a single group nothing was requested, so this counts as a configuration failure
        // even if the load was also cancelled.
        if (_groupRequestList.Count == 0)
            return MediationError.ByEmptyAdConfig;
        return Cancellation.IsCancellationRequested ? MediationError.ByStopLoadInvalidated : MediationError.ByAllPlatformFailed;
    }
}
