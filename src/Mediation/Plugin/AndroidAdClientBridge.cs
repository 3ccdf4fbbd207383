/*
 * Forwards an ad client's operations to the installed plug-in, adding the handle by which the
 * plug-in finds its own side of the client. Constructing the bridge already creates that side, and
 * AdClientCreated tells whether it worked. The operations go through the main-thread check of
 * AndroidAdBridge.Plugin, while the creation does without it.
 */
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Plugin;

/// <summary>Creates an ad client's native counterpart, and passes the client's operations to it under its handle.</summary>
public sealed class AndroidAdClientBridge(BaseAdClient adClient) : IAdClientBridge
{
    private readonly long _handle = adClient.UniqueId;

    /// <summary>
    /// Runs once, during construction, and hands the client over as the receiver of the callbacks.
    /// False means that the plug-in took no client under this handle.
    /// </summary>
    public bool AdClientCreated { get; } = AndroidAdBridge.Platform_CreateClient(adClient);

    private static IAdPlugin Native => AndroidAdBridge.Plugin;

    public void LoadAd(string unitId, ADSize adSize, ADPosition position) =>
        Native.Client_Load(_handle, unitId, adSize.Width, adSize.Height, position);

    public void LoadAd(string unitId) => Native.Client_Load(_handle, unitId);

    public void SetExtraParameter(string unitId, string key, string? value) => Native.Client_SetExtraParameter(_handle, unitId, key, value);

    public bool IsReady(string unitId) => Native.Client_IsReady(_handle, unitId);

    public void Show(string unitId) => Native.Client_Show(_handle, unitId);

    public void Hide(string unitId) => Native.Client_Hide(_handle, unitId);

    public void Destroy(string unitId) => Native.Client_Destroy(_handle, unitId);

    public void NotifyWin(string unitId) => Native.Client_NotifyWinOrLoss(_handle, unitId, true);

    public void SetInterceptAdCreativeRequest(string unitId, bool isIntercept) =>
        Native.Client_SetInterceptAdCreativeRequest(_handle, unitId, isIntercept);

    public bool IsInterceptAdCreativeRequest(string unitId) => Native.Client_IsInterceptAdCreativeRequest(_handle, unitId);

    /// <summary>
    /// This and NotifyNotLoadAdCreative are the two answers to one question, whether an intercepted
    /// bid may fetch its creative.
    /// </summary>
    public void NotifyLoadAdCreative(string unitId) => Native.Client_NotifyLoadAdCreativeOrNot(_handle, unitId, true);

    public void NotifyNotLoadAdCreative(string unitId) => Native.Client_NotifyLoadAdCreativeOrNot(_handle, unitId, false);
}
