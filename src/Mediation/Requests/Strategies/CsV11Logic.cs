using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>Differs from its base only inside the price ladder, which skips the tiers whose ads are cached.</summary>
public sealed class CsV11Logic(RequestParameter reqParam, IRequestTransformer transformer) : CsV10Logic(reqParam, transformer);
