using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Ads.Results;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Styles;

namespace Vantrel.Mediation.Requests;

/// <summary>Runs one load of one placement: passes on every ad as it loads, and reports one result.</summary>
public interface IControllerLogic
{
    event Action<IMediationAd>? OnSingleLoadedEvent;
    event Action<SessionResult>? OnResultEvent;

    RequestParameter ReqParam { get; }
    IRequestTransformer ReqTransformer { get; }

    void Start();
}
