using System.Text.Json.Serialization;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Configuration;

/// <summary>How one placement is loaded: the strategy, and the ad sources in order of priority.</summary>
public sealed record MediationController
{
    /// <summary>The controller of a placement that is not configured.</summary>
    public static readonly MediationController Empty = new();

    [JsonPropertyName("app_placement_id")] public string? PlacementId { get; init; }
    [JsonPropertyName("concurrent")] public ConcurrentMode Concurrent { get; init; }
    [JsonPropertyName("timeout")] public int Timeout { get; init; }
    [JsonPropertyName("ad")] public IReadOnlyList<PlatformMedium> Mediums { get; init => field = value.WithoutGaps(); } = [];
    [JsonPropertyName("conf_id")] public string? ConfId { get; init; }
    [JsonPropertyName("ad_style")] public string? AdStyleCode { get; init; }

    [JsonIgnore]
    public ADStyle AdStyle => AdStyleCode switch
    {
        "1" => ADStyle.Interstitial,
        "2" => ADStyle.Banner,
        "3" => ADStyle.Reward,
        _ => ADStyle.UnKnown,
    };

    public MediationController OverrideMediums(IEnumerable<PlatformMedium> mediums) => this with { Mediums = [.. mediums] };

    /// <summary>A copy whose sources know their positions.</summary>
    public MediationController InjectIndex() => OverrideMediums(Mediums.Select((medium, index) => medium with { Index = index }));

    public override string ToString() =>
        $"timeout: {Timeout}, PlacementId: {PlacementId}, Mediums: {Mediums}, "
        + $"Concurrent: {Concurrent}, ConfId: {ConfId}, AdStyle: {AdStyle}";
}
