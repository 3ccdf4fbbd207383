using Vantrel.Mediation.Ads.Contracts;

namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>Runs one load from its start to its result, and tells the winner that it has won.</summary>
public abstract class MediationAdSession : IMediationAdSession
{
    private readonly IControllerLogic _logic;

    protected MediationAdSession(IControllerLogic logic)
    {
        _logic = logic;
        logic.OnResultEvent += OnResult;
    }

    public event Action<SessionResult>? OnSessionCallback;

    public void Open() => MainThread.Run(_logic.Start);

    private void OnResult(SessionResult result)
    {
        if (result.GetResult() is { } winner)
            OnSessionSuccess(winner);
        OnSessionCallback?.Invoke(result);
    }

    protected virtual void OnSessionSuccess(IMediationAd winner) => winner.NotifyWin(winner.AdParam.ReqSdkUnitId);
}
