/*
 * Plays the enabled boosters one at a time and checks for cancellation before each; a failure is
 * logged and the next one still runs.
 */
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class BoosterPlayQueue : LogicQueue<IBoosterPlay>
{
    public Task Execute(BoosterUsage usage, CancellationToken token) => RunInTurn(logic => Play(logic, usage, token), token);

    /// <summary>A booster that fails must not keep the level from starting.</summary>
    private static async Task Play(IBoosterPlay logic, BoosterUsage usage, CancellationToken token)
    {
        try
        {
            // Awaiting here, rather than returning the task, lets the catch see failures that come
            // later.
            await logic.OnPlayAsync(usage, token);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Exception(error);
        }
    }
}
