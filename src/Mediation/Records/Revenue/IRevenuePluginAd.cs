namespace Vantrel.Mediation.Records.Revenue;

/// <summary>A record that says what the ad will earn.</summary>
public interface IRevenuePluginAd : IPluginAd
{
    double GetRevenue();
}
