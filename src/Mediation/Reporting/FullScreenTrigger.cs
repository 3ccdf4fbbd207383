using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Reporting;

/// <summary>What a loader knows at the moment the game asks for a full-screen ad. The ad is absent when there is none to show.</summary>
public sealed record FullScreenTrigger(
    ADStyle Style,
    string Scene,
    string PlacementId,
    string CacheInfo,
    bool Requesting,
    IFullScreenAd? Ad,
    ExtraLocalParams? ExtraLocalParams);
