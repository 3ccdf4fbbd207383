/*
 * Runs an action behind one parameterless call that answers with a bool.
 */
namespace Vantrel.Game.Model.Commands;

public interface IExecutor
{
    bool Execute();
}
