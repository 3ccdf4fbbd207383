using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

/// <summary>The producer of one mode. Each stands with its logic.</summary>
public abstract class LogicProducer(ConcurrentMode mode, Func<RequestParameter, IRequestTransformer, IControllerLogic> create) : ILogicProducer
{
    public IControllerLogic? ProductLogic(RequestParameter parameter, IRequestTransformer transformer) =>
        parameter.Controller.Concurrent == mode ? create(parameter, transformer) : null;
}
