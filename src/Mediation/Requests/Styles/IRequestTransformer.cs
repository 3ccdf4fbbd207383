using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Tokens;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>Turns an ad source into the single request that fits the format and the network's kind of client.</summary>
public interface IRequestTransformer
{
    IRequest ToRequest(AdParameter adp, CancelToken? tokenSource);
}
