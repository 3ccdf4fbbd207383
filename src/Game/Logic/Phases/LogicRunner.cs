namespace Vantrel.Game.Logic.Phases;

/// <summary>Takes logics in the order in which they are to run. Registrations can be chained, and null is passed over.</summary>
public interface ILogicRegister
{
    ILogicRegister RegisterLogic(ILogic? logic);
}

/// <summary>Sorts a scene's logics into the queues of their phases, and owns the cancellation of the current game.</summary>
public sealed class LogicRunner : ILogicRegister, IDisposable
{
    private CancellationTokenSource? _gameCancellation;

    public RegisterQueue RegisterQueue { get; } = new();
    public NextQueue NextQueue { get; } = new();
    public CreateQueue CreateQueue { get; } = new();
    public BoosterPlayQueue BoosterPlayQueue { get; } = new();
    public StartQueue StartQueue { get; } = new();
    public ResetQueue ResetQueue { get; } = new();
    public ReleaseQueue ReleaseQueue { get; } = new();
    public PlayerClickQueue PlayerClickQueue { get; } = new();

    public static LogicRunner CreateInstance() => new();

    public ILogicRegister RegisterLogic(ILogic? logic)
    {
        Join(RegisterQueue, logic);
        Join(NextQueue, logic);
        Join(CreateQueue, logic);
        Join(BoosterPlayQueue, logic);
        Join(StartQueue, logic);
        Join(ResetQueue, logic);
        Join(ReleaseQueue, logic);
        Join(PlayerClickQueue, logic);
        return this;
    }

    private static void Join<T>(LogicQueue<T> queue, ILogic? logic) where T : ILogic
    {
        if (logic is T member)
            queue.AddLogic(member);
    }

    /// <summary>Gives a new game its token, which its retries share. Cancels whatever the game before is still waiting for.</summary>
    public CancellationToken CreateGameCancellationToken()
    {
        CancelAndDispose();
        return (_gameCancellation = new()).Token;
    }

    /// <summary>Before the first game and after the scene the token is a cancelled one.</summary>
    public CancellationToken GetGameCancellationToken() => _gameCancellation?.Token ?? new(canceled: true);

    public void CancelAndDispose()
    {
        // The field is cleared first, because cancelling runs the waiting code at once, and that code must see that the game is over.
        using var ended = _gameCancellation;
        _gameCancellation = null;
        ended?.Cancel();
    }

    public void Dispose() => CancelAndDispose();
}
