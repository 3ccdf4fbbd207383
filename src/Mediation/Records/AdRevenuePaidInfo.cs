using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Records;

/// <summary>A paid impression as the revenue listeners get it.</summary>
public class AdRevenuePaidInfo(ADStyle adStyle, Platform platformId, string unitId, AdValue adValue)
{
    public ADStyle AdStyle => adStyle;
    public Platform PlatformId => platformId;
    public string UnitId => unitId;
    public AdValue AdValue => adValue;
    public string? PlacementName { get; init; }

    /// <summary>The network that really served; behind a mediating source it differs from <see cref="PlatformId"/>.</summary>
    public int NetworkId { get; init; } = -1;

    public string? NetworkName { get; init; }
    public string? NetworkPlacement { get; init; }

    public override string ToString() =>
        $"AdInfo => AdStyle: {AdStyle}, PlatformId: {(int)PlatformId}, UnitId: {UnitId}, AdValue: {AdValue}, "
        + $"PlacementName: {PlacementName}, NetworkId: {NetworkId}, NetworkName: {NetworkName}, NetworkPlacement: {NetworkPlacement}";
}

/// <summary>The winner of a load, with the revenue that it is expected to earn.</summary>
public sealed class AdInfo(ADStyle adStyle, Platform platformId, string unitId, AdValue adValue)
    : AdRevenuePaidInfo(adStyle, platformId, unitId, adValue);

/// <summary>The revenue of one impression, in millionths of the currency unit.</summary>
public sealed class AdValue(long value, string? currencyCode)
{
    public const string Dollars = "USD";

    /// <summary>A price (eCPM) is for a thousand impressions, so at a price of 1 a single impression earns 1000 millionths.</summary>
    public const int MicrosPerECpm = 1000;

    public long Value { get; set; } = value;
    public string? CurrencyCode { get; set; } = currencyCode;

    public static AdValue FromECpm(double eCpm) => new((long)Math.Round(eCpm * MicrosPerECpm), Dollars);

    public override string ToString() => $"Value: {Value}, CurrencyCode: {CurrencyCode}";
}

/// <summary>The extra parameters of a paid report.</summary>
public sealed class ExtraParams(string jsonExtraParams)
{
    private readonly JsonMembers _members = new(jsonExtraParams);

    public string? PlacementName() => _members.Text("placement_name");

    public int NetworkId() => int.TryParse(_members.Text("network_id"), out var id) ? id : -1;

    public string? NetworkName() => _members.Text("network_name");

    public string? NetworkPlacement() => _members.Text("network_placement");
}
