using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Plugin;

/// <summary>The only way to the ad plug-in. It must be used on the main thread, except to create a client.</summary>
public static class AndroidAdBridge
{
    public static IAdPlugin Plugin
    {
        get
        {
            MainThread.Check();
            return Installed;
        }
    }

    private static IAdPlugin Installed => Devices.Get<IAdPlugin>(static () => new HouseAdPlugin());

    public static void Platform_Initialize(PlatformInfo platformInfo, Action<bool>? callback) =>
        Plugin.Platform_Initialize(platformInfo.Platform, platformInfo.GetAppKey(), success =>
        {
            L.I($"平台{platformInfo.Platform}初始化回调完成，结果为：{success}");
            callback?.Invoke(success);
        });

    public static bool Platform_CreateClient(BaseAdClient client) =>
        Installed.Platform_CreateClient(client.UniqueId, client.Platform, client.AdStyle, client);
}
