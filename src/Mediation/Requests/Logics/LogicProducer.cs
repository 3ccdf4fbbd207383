/*
 * Maps a load's concurrent mode to a logic and the ordered group generators it works with.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Styles;
using static Vantrel.Mediation.Requests.Groups.GroupRequestGenerator;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>The strategy table: for each mode, the groups that take their sources in turn.</summary>
public static class LogicProducer
{
    /// <summary>
    /// The order in each list matters, because an earlier group takes its sources first; Serial,
    /// where present, comes last and gets the rest. CsV10 and CsV11 share one arm. An unlisted mode
    /// falls through to Bidding and Serial, so the switch has no null result.
    /// </summary>
    public static IControllerLogic ProductLogic(RequestParameter parameter, IRequestTransformer transformer) => parameter.Controller.Concurrent switch
    {
        ConcurrentMode.CsMax => new BaseLogic(parameter, transformer, [MaxCs, Bidding, Serial]),
        ConcurrentMode.CsV10 or ConcurrentMode.CsV11 => new CsV10Logic(parameter, transformer, [CsV10, CsV10Adx, Serial]),
        ConcurrentMode.CsMaxV5 => new BaseLogic(parameter, transformer, [CsMaxV5, Bidding, Serial]),
        ConcurrentMode.CsMaxV7 => new BaseLogic(parameter, transformer, [CsMaxV7, Bidding, Serial]),
        ConcurrentMode.Parallel => new BaseLogic(parameter, transformer, [AllInParallel]),
        _ => new BaseLogic(parameter, transformer, [Bidding, Serial]),
    };
}
