using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Ads;

/// <summary>One load of one placement. Its outcome comes only through the event.</summary>
public interface IMediationAdSession
{
    event Action<SessionResult>? OnSessionCallback;

    void Open();
}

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

/// <summary>A banner load, which delivers its winner only.</summary>
public sealed class BannerSession(IControllerLogic logic) : MediationAdSession(logic);

/// <summary>The handle of a full-screen load.</summary>
public interface IAdPopper;

public interface IFullScreenSession : IMediationAdSession, IAdPopper;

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

/// <summary>The handle of a load that was refused.</summary>
public sealed class EmptyAdPopper : IAdPopper
{
    public static readonly EmptyAdPopper Instance = new();
}

/// <summary>How one load of a placement ended: with the winning ad or with an error.</summary>
public sealed class SessionResult
{
    private readonly object _savedResult;

    private SessionResult(RequestParameter reqParam, object savedResult)
    {
        ReqParam = reqParam;
        _savedResult = savedResult;
    }

    public RequestParameter ReqParam { get; }

    public bool Success => _savedResult is IMediationAd;

    public IMediationAd? GetResult() => _savedResult as IMediationAd;

    public IAdErrorClient? GetError() => _savedResult as IAdErrorClient;

    public static SessionResult WithSuccess(IMediationAd result, RequestParameter req) => new(req, result);

    public static SessionResult WithFailed(MediationError error, RequestParameter req) => new(req, new SimpleErrorClient(error));
}
