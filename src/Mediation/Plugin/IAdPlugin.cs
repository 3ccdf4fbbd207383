using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Plugin;

/// <summary>
/// The ad plug-in, which drives the ad networks. A handle names one native client, which may serve many units.
/// It never answers inside a call, and may answer from any thread.
/// </summary>
public interface IAdPlugin
{
    void Plugin_Initialize(bool testMode, bool debugMode, Action<bool> onInitialized);
    void Plugin_SetExtraParameter(string groupId, string key, string value);
    string? Plugin_GetExtraParameter(string groupId, string key);

    void Platform_Initialize(Platform platform, string appKey, Action<bool> onInitialized);
    bool Platform_CreateClient(long handle, Platform platform, ADStyle adStyle, IAdMappingCallback callback);

    void Client_SetExtraParameter(long handle, string unitId, string key, string? value);
    bool Client_IsReady(long handle, string unitId);
    void Client_Load(long handle, string unitId, int width, int height, ADPosition position);
    void Client_Load(long handle, string unitId);
    void Client_Show(long handle, string unitId);
    void Client_Hide(long handle, string unitId);
    void Client_Destroy(long handle, string unitId);
    void Client_NotifyWinOrLoss(long handle, string unitId, bool win);
    void Client_SetInterceptAdCreativeRequest(long handle, string unitId, bool isIntercept);
    bool Client_IsInterceptAdCreativeRequest(long handle, string unitId);
    void Client_NotifyLoadAdCreativeOrNot(long handle, string unitId, bool isLoad);
}
