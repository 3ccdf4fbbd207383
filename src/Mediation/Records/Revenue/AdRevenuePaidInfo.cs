using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Records.Revenue;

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
