namespace Vantrel.Game.Logic.Phases.Queues;

/// <summary>The logics of one phase, in order of adding.</summary>
public abstract class LogicQueue<T> where T : ILogic
{
    private readonly List<T> _logics = [];

    public IEnumerable<T> AllLogic => _logics;

    /// <summary>
    /// The logics that are enabled. Each is checked only when its turn comes, so one logic can enable or disable a later one.
    /// </summary>
    public IEnumerable<T> EnableLogic => _logics.Where(logic => logic.Enable);

    public void AddLogic(T logic) => _logics.Add(logic);

    protected static void Run(IEnumerable<T> logics, Action<T> phase)
    {
        foreach (var logic in logics)
            phase(logic);
    }

    protected async Task RunInTurn(Func<T, Task> phase, CancellationToken cancellationToken)
    {
        foreach (var logic in EnableLogic)
        {
            cancellationToken.ThrowIfCancellationRequested();
            await phase(logic);
        }
    }
}
