using System.Text.Json.Serialization;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Configuration;

/// <summary>The part of a configuration that all placements share.</summary>
public sealed record AdsGlobalConfig
{
    [JsonPropertyName("cs_id_value")] public IReadOnlyList<CsIdValue> CsIdValues { get; init => field = value.WithoutGaps(); } = [];

    [JsonPropertyName("applovin_2_aps_mapping")]
    public IReadOnlyList<ApsUnitIdForApplovin> ApsUnitId { get; init => field = value.WithoutGaps(); } = [];

    [JsonPropertyName("adx_switch")] public string? AdxSwitchText { get; init; }

    [JsonIgnore]
    public AdxSwitch AdxSwitch => AdxSwitchText switch
    {
        "on" => AdxSwitch.ON,
        "off" => AdxSwitch.OFF,
        _ => AdxSwitch.NONE,
    };

    /// <summary>A price tier's value: that of the first entry with its id, 0 when it is not listed.</summary>
    public double TierValue(string unitId) => CsIdValues.FirstOrDefault(tier => tier.Id == unitId)?.Value() ?? 0;

    public sealed record CsIdValue([property: JsonPropertyName("id")] string? Id, [property: JsonPropertyName("value")] string? ValueText)
    {
        public double Value() => double.TryParse(ValueText, out var value) ? value : -1;
    }

    public sealed record ApsUnitIdForApplovin(
        [property: JsonPropertyName("unit_id")] string? PlacementId,
        [property: JsonPropertyName("aps_unit_id")] string? ApsUnitId);
}

/// <summary>Whether the unit of every Admob source is also asked for through Adx. Such a copy of a source is called its twin.</summary>
public enum AdxSwitch { ON, OFF, NONE }
