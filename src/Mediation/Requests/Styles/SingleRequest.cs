/*
 * Runs a load on a client that requests share: it registers itself as the unit's callback, starts
 * the subclass's Load, and takes the outcome through OnLoadSuccess or OnLoadFailed.
 */
using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>A request on a shared client. The unit's next load result answers every request that waits for it.</summary>
public abstract class SingleRequest(ISingleClient client, RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : BaseRequest(client, req, adp, tokenSource), ILoadCallback
{
    private readonly ISingleClient _client = client;

    protected sealed override void RequestImpl()
    {
        // Registered before Load, so that a result arriving during the Load call still reaches
        // this request.
        _client.SetLoadCallback(UnitId, this);
        Load();
    }

    protected abstract void Load();

    public abstract void OnLoadSuccess(IPluginAd pluginAd);

    public void OnLoadFailed(IAdErrorClient error) => OnFailed(error);

    protected sealed override void OnFailed(IAdErrorClient error)
    {
        _client.StopLoad(UnitId, this);
        base.OnFailed(error);
    }
}
