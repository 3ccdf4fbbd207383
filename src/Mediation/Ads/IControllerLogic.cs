using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Ads;

/// <summary>Runs one load of one placement: passes on every ad as it loads, and reports one result.</summary>
public interface IControllerLogic
{
    event Action<IMediationAd>? OnSingleLoadedEvent;
    event Action<SessionResult>? OnResultEvent;

    RequestParameter ReqParam { get; }
    IRequestTransformer ReqTransformer { get; }

    void Start();
}

/// <summary>Turns an ad source into the single request that fits the format and the network's kind of client.</summary>
public interface IRequestTransformer
{
    IRequest ToRequest(AdParameter adp, CancelToken? tokenSource);
}
