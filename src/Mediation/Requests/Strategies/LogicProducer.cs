using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Styles;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>Offers a logic for a load, or none when the load's mode is not its own.</summary>
public interface ILogicProducer
{
    IControllerLogic? ProductLogic(RequestParameter parameter, IRequestTransformer transformer);
}

/// <summary>The producer of one mode. Each stands with its logic.</summary>
public abstract class LogicProducer(ConcurrentMode mode, Func<RequestParameter, IRequestTransformer, IControllerLogic> create) : ILogicProducer
{
    public IControllerLogic? ProductLogic(RequestParameter parameter, IRequestTransformer transformer) =>
        parameter.Controller.Concurrent == mode ? create(parameter, transformer) : null;
}
