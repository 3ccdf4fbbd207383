using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Networks;

/// <summary>The adapter of one ad network. It gives no client for a format that the network does not offer.</summary>
public interface IPlatformClient
{
    void Initialize(PlatformInfo platformInfo, Action<bool>? callback);
    IAdClient? CreateBannerClient();
    IAdClient? CreateMRecClient();
    IAdClient? CreateInterstitialClient();
    IAdClient? CreateRewardClient();

    /// <summary>The unit that a test build asks for in place of the configured one.</summary>
    string GetTestUnitId(ADStyle adStyle, string unitId);
}
