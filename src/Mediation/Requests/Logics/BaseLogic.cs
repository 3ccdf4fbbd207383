using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Reporting.AdsLog;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Styles;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>Splits a placement's sources into groups, starts them together, waits for all and picks the best ad.</summary>
public class BaseLogic(RequestParameter reqParam, IRequestTransformer transformer, IReadOnlyList<GroupRequestGenerator> generators) : IControllerLogic
{
    private readonly List<BasicGroupRequest> _groupRequestList = [];

    public event Action<IMediationAd>? OnSingleLoadedEvent;
    public event Action<SessionResult>? OnResultEvent;

    public RequestParameter ReqParam => reqParam;
    public IRequestTransformer ReqTransformer => transformer;

    /// <summary>Cancelling it stops every group of the load.</summary>
    public CancelToken Cancellation { get; } = new();

    public void Start()
    {
        MainThread.Check();
        Run().Detach();
    }

    private async Task Run()
    {
        GenerateGroupRequestList(ProvideMediums());
        AdParameter[] sources = [.. _groupRequestList.SelectMany(group => group.Requests)];
        var logicExt = await Prepare(sources);
        AdCacheHolder.GetInstance(ReqParam.Style).NotifyBeforeGroupRequestListStart(ReqParam, sources);
        AdsLogEventHandler.BeforeGroupRequestListStart(ReqParam, _groupRequestList);
        var best = AdFinder.FindBestAd(await RunGroups(logicExt));
        OnResultEvent?.Invoke(best is null ? SessionResult.WithFailed(Failure(), ReqParam) : SessionResult.WithSuccess(best, ReqParam));
    }

    protected virtual IReadOnlyList<PlatformMedium> ProvideMediums() => ReqParam.Controller.Mediums;

    private void GenerateGroupRequestList(IEnumerable<PlatformMedium> mediums)
    {
        var remaining = mediums.Where(medium => CorvaneMediation.Instance.Valid(medium.Platform)).ToList();
        foreach (var generator in generators)
        {
            var matched = generator.FindMatchedPlatformMediums(remaining);
            if (generator.CreateGroupRequest(this, matched, Cancellation) is not { Requests.Count: > 0 } group)
                continue;
            _groupRequestList.Add(group);
            // Tiers that the group left out are used up too; they must not fall through to the serial group.
            remaining.RemoveAll(matched.Contains);
        }
    }

    /// <summary>Runs before any group starts, and may give an extension that watches the single requests.</summary>
    protected virtual Task<ILogicExt?> Prepare(IReadOnlyList<AdParameter> sources) => Task.FromResult<ILogicExt?>(null);

    private async Task<GroupResult[]> RunGroups(ILogicExt? logicExt)
    {
        var results = new GroupResult[_groupRequestList.Count];
        var running = new Latch(results.Length);
        foreach (var (index, group) in _groupRequestList.Index())
        {
            group.OnSingleLoadedEvent += ad => OnSingleLoadedEvent?.Invoke(ad);
            logicExt?.Watch(group);
            group.OnSingleLoadedEvent += TryCheckSequence;
            group.OnResultEvent += result => results[index] = result;
            group.OnResultEvent += _ => running.Arrive();
            group.Start();
        }

        await running.Wait();
        return results;
    }

    // The serial cut: no serial group goes on to a source that ranks below an ad in hand.
    private void TryCheckSequence(IMediationAd ad)
    {
        foreach (var serial in _groupRequestList.OfType<SerialRequest>())
            serial.CancelWithSequence(GroupCore.FindTargetPosition(ReqParam.Controller.Mediums, serial, ad));
    }

    private MediationError Failure() => _groupRequestList.Count == 0 ? MediationError.ByEmptyAdConfig
        : Cancellation.IsCancellationRequested ? MediationError.ByStopLoadInvalidated
        : MediationError.ByAllPlatformFailed;
}
