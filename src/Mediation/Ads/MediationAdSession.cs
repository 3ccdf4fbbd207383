using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Ads;

/// <summary>Runs one load from its start to its result, and tells the winner that it has won.</summary>
public abstract class MediationAdSession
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
        if (result.Success)
            OnSessionSuccess(result.Ad);
        OnSessionCallback?.Invoke(result);
    }

    protected virtual void OnSessionSuccess(IMediationAd winner) => winner.NotifyWin();
}

/// <summary>A banner load, which delivers its winner only.</summary>
public sealed class BannerSession(IControllerLogic logic) : MediationAdSession(logic);
