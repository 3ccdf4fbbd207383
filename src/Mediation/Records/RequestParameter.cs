using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Runtime;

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

/// <summary>One load of a banner placement.</summary>
public sealed class BannerRequestParameter(string? scene, string placementId) : RequestParameter(ADStyle.Banner, scene, placementId)
{
    public ADPosition Position { get; set; }
    public ADSize Size { get; set; } = ADSize.Banner;
}

/// <summary>A caller's own parameters, which travel with a shown ad to the network and the analytics.</summary>
public sealed record ExtraLocalParams(string? CurrentLid)
{
    public static void AttachAd(IMediationAd? ad, ExtraLocalParams? extraLocalParams) => ad?.ReqParam.ExtraLocalParams = extraLocalParams;
}

/// <summary>Makes the key that ties together one load's trace lines, events and stored rows.</summary>
public interface IRequestKeyGenerator
{
    string GenerateRequestKey();
}

/// <summary>Hashes the time, the app's id and a random number.</summary>
public sealed class DefaultRequestKeyGenerator : IRequestKeyGenerator
{
    public string GenerateRequestKey() => Digest.Md5($"{GameTime.GetTimestamps()}{Machine.Current.AppId}{MediationRandom.Range(0, 99)}");
}
