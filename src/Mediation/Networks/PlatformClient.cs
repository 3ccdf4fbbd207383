using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Networks;

/// <summary>A network that is started through the plug-in and, until a subclass says otherwise, offers no ads.</summary>
public abstract class PlatformClient : IPlatformClient
{
    public void Initialize(PlatformInfo platformInfo, Action<bool>? callback)
    {
        L.I($"调用平台{platformInfo.Platform}的初始化方法");
        AndroidAdBridge.Platform_Initialize(platformInfo, callback);
    }

    public virtual IAdClient? CreateBannerClient() => null;

    public virtual IAdClient? CreateMRecClient() => CreateBannerClient();

    public virtual IAdClient? CreateInterstitialClient() => null;

    public virtual IAdClient? CreateRewardClient() => null;

    public virtual string GetTestUnitId(ADStyle adStyle, string unitId) => unitId;
}
