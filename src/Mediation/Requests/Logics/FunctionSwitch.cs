using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>Decides which extensions a load gets.</summary>
public static class FunctionSwitch
{
    public static bool IsBiddingWinRateOptimizationOn(BaseLogic logic) =>
        logic.ReqParam.Controller.Concurrent.IsCsV10Plus() && logic.GetAdParameterList().Any(source => source.Platform == Platform.Facebook);
}
