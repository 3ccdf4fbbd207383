using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Records.Revenue;

/// <summary>The winner of a load, with the revenue that it is expected to earn.</summary>
public sealed class AdInfo(ADStyle adStyle, Platform platformId, string unitId, AdValue adValue)
    : AdRevenuePaidInfo(adStyle, platformId, unitId, adValue);
