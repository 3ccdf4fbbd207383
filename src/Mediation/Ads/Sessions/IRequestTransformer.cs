using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>Turns an ad source into the single request that fits the format and the network's kind of client.</summary>
public interface IRequestTransformer
{
    IRequest ToRequest(AdParameter adp, CancelToken? tokenSource);
}
