namespace Vantrel.Mediation.Records.Revenue;

/// <summary>The record of networks that report nothing about their ads.</summary>
public sealed class EmptyPluginAd : IPluginAd
{
    public static readonly EmptyPluginAd Instance = new();

    private EmptyPluginAd() { }
}
