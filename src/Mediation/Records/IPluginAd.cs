namespace Vantrel.Mediation.Records;

/// <summary>The plug-in's record of a loaded ad.</summary>
public interface IPluginAd;

/// <summary>A record that says what the ad will earn.</summary>
public interface IRevenuePluginAd : IPluginAd
{
    double GetRevenue();
}

/// <summary>The record of networks that report nothing about their ads.</summary>
public sealed class EmptyPluginAd : IPluginAd
{
    public static readonly EmptyPluginAd Instance = new();

    private EmptyPluginAd() { }
}
