using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Commands;

/// <summary>Uses a result that was found earlier, once, in place of a new search.</summary>
public sealed class CacheableFindExecutor<T>(FindExecutor<T> findExecutor) : IExecutor where T : IIdentifiable
{
    private IEnumerable<T>? _cached;

    public void Cache(IEnumerable<T> sequence) => _cached = sequence;

    public bool Execute()
    {
        if (_cached is null) return findExecutor.Execute();

        findExecutor.InvokeExecuteAction(_cached);
        _cached = null;
        return true;
    }
}
