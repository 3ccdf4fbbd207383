using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime.Tokens;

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
