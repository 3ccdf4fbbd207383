using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>A full-screen load. It passes on every ad as it loads, and marks the winner before it reports.</summary>
public sealed class FullScreenSession : MediationAdSession, IFullScreenSession
{
    public FullScreenSession(IControllerLogic logic) : base(logic) =>
        logic.OnSingleLoadedEvent += ad => OnSingleLoadedEvent?.Invoke((IFullScreenAd)ad);

    public event Action<IFullScreenAd>? OnSingleLoadedEvent;

    protected override void OnSessionSuccess(IMediationAd winner)
    {
        base.OnSessionSuccess(winner);
        winner.DispatchSource = DispatchSource.Result;
    }
}
