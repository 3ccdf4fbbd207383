using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Phases;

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

public sealed class RegisterQueue : LogicQueue<IRegister>
{
    public void Execute(Bag subscriptions) => Run(AllLogic, logic => subscriptions.Add(logic.OnRegister()));
}

public sealed class NextQueue : LogicQueue<IGameNext>
{
    public void Execute(IGame game) => Run(AllLogic, logic => logic.OnNext(game));
}

public sealed class CreateQueue : LogicQueue<IGameCreate>
{
    public Task Execute(CancellationToken token) => RunInTurn(logic => logic.OnCreateAsync(token), token);
}

public sealed class BoosterPlayQueue : LogicQueue<IBoosterPlay>
{
    public Task Execute(BoosterUsage usage, CancellationToken token) => RunInTurn(logic => Play(logic, usage, token), token);

    /// <summary>A booster that fails must not keep the level from starting.</summary>
    private static async Task Play(IBoosterPlay logic, BoosterUsage usage, CancellationToken token)
    {
        try
        {
            await logic.OnPlayAsync(usage, token);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Exception(error);
        }
    }
}

public sealed class StartQueue : LogicQueue<IGameStart>
{
    public void Execute() => Run(EnableLogic, logic => logic.OnStart());
}

/// <summary>Passes on the clicks beside the interface. Nothing in the game uses it.</summary>
public sealed class PlayerClickQueue : LogicQueue<IPlayerClick>
{
    public void Execute() => Run(EnableLogic, logic => logic.ClickActionOnPerformed());
}

public sealed class ResetQueue : LogicQueue<IGameReset>
{
    public void Execute() => Run(AllLogic, logic => logic.OnReset());
}

public sealed class ReleaseQueue : LogicQueue<IGameRelease>
{
    public void Execute() => Run(AllLogic, logic => logic.OnRelease());
}
