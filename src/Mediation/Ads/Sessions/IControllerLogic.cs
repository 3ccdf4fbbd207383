using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>Runs one load of one placement: passes on every ad as it loads, and reports one result.</summary>
public interface IControllerLogic
{
    event Action<IMediationAd>? OnSingleLoadedEvent;
    event Action<SessionResult>? OnResultEvent;

    RequestParameter ReqParam { get; }
    IRequestTransformer ReqTransformer { get; }

    void Start();
}
