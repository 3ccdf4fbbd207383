using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Records;

/// <summary>The plug-in's record of a loaded ad.</summary>
public interface IPluginAd;

/// <summary>The record of networks that report nothing about their ads.</summary>
public sealed class EmptyPluginAd : IPluginAd
{
    public static readonly EmptyPluginAd Instance = new();

    private EmptyPluginAd() { }
}

/// <summary>A record that says what the ad will earn.</summary>
public interface IRevenuePluginAd : IPluginAd
{
    double GetRevenue();
}

/// <summary>A loaded ad's report with its revenue and the network that served it.</summary>
public sealed class RevenuePluginAd : IRevenuePluginAd
{
    private double _revenue;

    public RevenuePluginAd(double revenue) => _revenue = revenue;

    /// <param name="mediationAd">Another record, or the JSON text of the plug-in's report.</param>
    public RevenuePluginAd(object? mediationAd)
    {
        if (mediationAd is RevenuePluginAd other)
        {
            CopyFrom(other, other._revenue);
            return;
        }

        var report = new JsonMembers((string?)mediationAd);
        Id = report.Text("id");
        _revenue = report.Number<double>("revenue");
        NetworkId = report.Text("network_id");
        NetworkName = report.Text("network_name");
        NetworkPlacement = report.Text("network_placement");
    }

    public string? Id { get; private set; }
    public string? NetworkId { get; private set; }
    public string? NetworkName { get; private set; }
    public string? NetworkPlacement { get; private set; }

    /// <summary>Kept here for a shared unit, all of whose ad objects stand for the same ad.</summary>
    public DispatchSource DispatchSource { get; set; }

    /// <summary>Stands in for the revenue in test builds; drawn at the first use unless it was set.</summary>
    public double? RandomValue { get; set; }

    public static int DrawRandomValue() => MediationRandom.Range(1, 99);

    /// <summary>Test units earn nothing, so test builds rank their ads by a random value.</summary>
    public double GetRevenue()
    {
        if (!CorvaneMediation.Instance.TestModeOrNot())
            return _revenue;
        if (CorvaneMediation.UsePrefabAd())
        {
            L.I($"Call method GetRevenue().Real value is {_revenue}");
            return _revenue;
        }

        RandomValue ??= DrawRandomValue();
        L.I($"Call method GetRevenue().Real value is {_revenue},random value is {RandomValue}");
        return RandomValue.Value;
    }

    /// <summary>Makes this record stand for the next ad of its unit.</summary>
    public void OverrideData(RevenuePluginAd newPluginAd)
    {
        CopyFrom(newPluginAd, newPluginAd.GetRevenue());
        DispatchSource = DispatchSource.Unknown;
        RandomValue = null;
    }

    private void CopyFrom(RevenuePluginAd other, double revenue)
    {
        Id = other.Id;
        _revenue = revenue;
        NetworkId = other.NetworkId;
        NetworkName = other.NetworkName;
        NetworkPlacement = other.NetworkPlacement;
    }

    public override string ToString() => $"id: {Id}, revenue: {_revenue}";
}

/// <summary>What a loaded ad is worth: what its network reports, or else what is configured.</summary>
public static class AdValueTransformer
{
    public static double Transform(IPluginAd ad, AdParameter adParam) =>
        ad is IRevenuePluginAd reported ? reported.GetRevenue() : adParam.Medium.ExtraData.AssumedPrice();
}
