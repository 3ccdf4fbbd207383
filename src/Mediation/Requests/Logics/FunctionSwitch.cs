/*
 * Switches the bidding win-rate extension on only when the mode passes IsCsV10Plus and a Facebook
 * source is present.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>Decides which extensions a load gets.</summary>
public static class FunctionSwitch
{
    public static bool IsBiddingWinRateOptimizationOn(BaseLogic logic) =>
        logic.ReqParam.Controller.Concurrent.IsCsV10Plus()
        && logic.GetAdParameterList().Any(source => source.Platform == Platform.Facebook);
}
