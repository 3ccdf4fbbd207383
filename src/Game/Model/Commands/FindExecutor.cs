using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.Levels;

namespace Vantrel.Game.Model.Commands;

/// <summary>Finds the items that complete a set: for the largest group in the slot bar, or else for the first item on the board.</summary>
public sealed class FindExecutor<T>(Func<IReadOnlyCollection<T>> queryAll) : IExecutor where T : IIdentifiable
{
    public int MergeRequire => Level.SetSize;

    /// <summary>The contents of the slot bar.</summary>
    public IReadOnlyCollection<T>? PriorityCollection { get; set; }

    /// <summary>Receives what was found, which may be nothing.</summary>
    public Action<IEnumerable<T>>? ExecuteAction { get; set; }

    public bool Execute()
    {
        InvokeExecuteAction(Execute(queryAll()));
        return true;
    }

    public IEnumerable<T> Execute(IReadOnlyCollection<T> findCollection)
    {
        var begun = GetCollectionMostStep<T>.Execute(PriorityCollection);
        int kind = FirstIfEmptyStep<T>.Execute(findCollection, begun);
        return TakeStep<T>.Execute(FindStep<T>.Execute(findCollection, kind), begun, MergeRequire);
    }

    public void InvokeExecuteAction(IEnumerable<T> result) => ExecuteAction?.Invoke(result);
}
