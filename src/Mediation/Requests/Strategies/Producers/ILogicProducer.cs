using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

/// <summary>Offers a logic for a load, or none when the load's mode is not its own.</summary>
public interface ILogicProducer
{
    IControllerLogic? ProductLogic(RequestParameter parameter, IRequestTransformer transformer);
}
