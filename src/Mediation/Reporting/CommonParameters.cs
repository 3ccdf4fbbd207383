/*
 * Adds groups of analytics fields to a parameter builder, so that events share the same keys. The
 * methods chain: AddShownAd joins the request, source, network and local groups, and AddRequest
 * brings in the controller's fields. Callers put the fields of their own step in first and finish
 * with AddBuild.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Reporting;

/// <summary>The parameters that tie an ad event to its request, its source and the build.</summary>
internal static class CommonParameters
{
    extension(AnalysisParamsBuilder parameters)
    {
        // Leaves out the build fields, because AnalyticsEventHandler adds them right before it
        // sends.
        public AnalysisParamsBuilder AddShownAd(IMediationAd ad) =>
            parameters.AddRequest(ad.ReqParam).AddSource(ad).AddNetwork(ad).AddLocal(ad);

        public AnalysisParamsBuilder AddRequest(RequestParameter request) =>
            parameters.Add("request_key", request.RequestKey).Add("placement_id", request.PlacementId).AddController(request.Controller);

        // An Empty controller adds nothing, so its load has no load_method at all instead of a
        // misleading mode number.
        public AnalysisParamsBuilder AddController(MediationController controller) => controller == MediationController.Empty
            ? parameters
            : parameters.Add("load_method", (int)controller.Concurrent).AddUnlessEmpty("conf_id", controller.ConfId);

        public AnalysisParamsBuilder AddSource(IMediationAd ad) =>
            parameters.Add("unit_id", ad.AdParam.SdkUnitId).Add("platform", (int)ad.AdParam.Platform).Add("step", ad.AdParam.AdStep);

        /// <summary>Adds the network that really served the ad, which is known only for full-screen ads of a mediating network.</summary>
        public AnalysisParamsBuilder AddNetwork(IMediationAd ad) =>
            parameters.AddNetwork(ad.ExtraData.NetworkId, ad.ExtraData.NetworkName, ad.ExtraData.NetworkPlacement);

        // Takes plain values so that OnAdPaid can pass the network named by its callback; the
        // overload above passes the ad's own data.
        public AnalysisParamsBuilder AddNetwork(string? id, string? name, string? placement) =>
            parameters.AddUnlessEmpty("network_id", id).AddUnlessEmpty("network_name", name).AddUnlessEmpty("network_placement", placement);

        // Without ExtraLocalParams the value is null, which AddUnlessEmpty is there to leave out.
        public AnalysisParamsBuilder AddLocal(IMediationAd ad) =>
            parameters.AddUnlessEmpty("current_lid", ad.ReqParam.ExtraLocalParams?.CurrentLid);

        public AnalysisParamsBuilder AddBuild() => parameters
            .Add("app_id", CorvaneMediation.Instance.AppId)
            .Add("sdk_vcode", MediationVersion.Code)
            .Add("sdk_vname", MediationVersion.Name);
    }
}
