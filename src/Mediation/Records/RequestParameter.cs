using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;

namespace Vantrel.Mediation.Records;

/// <summary>One load of one placement: what was asked for, and the configuration that serves it.</summary>
public class RequestParameter(ADStyle style, string? scene, string placementId)
{
    public const string CallByUserKey = "CallByUser";

    public static readonly IRequestKeyGenerator Generator = new DefaultRequestKeyGenerator();

    private bool _callByUser;

    public string RequestKey { get; } = Generator.GenerateRequestKey();
    public ADStyle Style => style;
    public string? Scene => scene;
    public string PlacementId => placementId;

    /// <summary>The placement's controller, or the empty one when the configuration does not list the placement.</summary>
    public MediationController Controller { get; set; } = CorvaneMediation.Instance.PlainApi.FindControllerForPlacementId(placementId);

    public AdsGlobalConfig AdsGlobalConfig { get; } = CorvaneMediation.Instance.PlainApi.SessionAdsGlobalConfig;

    /// <summary>The dynamic bid floor; 0 or less means none.</summary>
    public double FloorPrice { get; set; }

    public ExtraLocalParams? ExtraLocalParams { get; set; }

    public void MergeExtraParams(IReadOnlyDictionary<string, object>? extraParams)
    {
        if (extraParams?.GetValueOrDefault(CallByUserKey) is bool callByUser)
            _callByUser = callByUser;
    }

    /// <summary>The scene as analytics report it: a load that only fills the cache belongs to no scene.</summary>
    public string GetScene() => _callByUser ? Scene ?? "" : "cache";

    public override string ToString() =>
        $"RequestKey: {RequestKey}, Scene: {GetScene()}, PlacementId: {PlacementId}, Style: {Style}, "
        + $"Controller: {Controller}, AdsGlobalConfig: {AdsGlobalConfig}";
}
