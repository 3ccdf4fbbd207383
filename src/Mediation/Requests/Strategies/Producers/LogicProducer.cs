using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

/// <summary>Creates the logic of one mode, for the loads that are configured with that mode.</summary>
public abstract class LogicProducer(ConcurrentMode mode, Func<RequestParameter, IRequestTransformer, IControllerLogic> create)
    : ILogicProducer
{
    public IControllerLogic? ProductLogic(RequestParameter parameter, IRequestTransformer transformer) =>
        parameter.Controller.Concurrent == mode ? create(parameter, transformer) : null;
}
