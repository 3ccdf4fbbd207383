using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;

namespace Vantrel.Game.Model.Functions;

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
        var kind = FirstIfEmptyStep<T>.Execute(findCollection, begun);
        return TakeStep<T>.Execute(FindStep<T>.Execute(findCollection, kind), begun, MergeRequire);
    }

    public void InvokeExecuteAction(IEnumerable<T> result) => ExecuteAction?.Invoke(result);
}

// The steps of the search, in their order.

internal static class GetCollectionMostStep<T> where T : IIdentifiable
{
    public static T[] Execute(IEnumerable<T>? collection) => collection?.LargestKind() ?? [];
}

internal static class FirstIfEmptyStep<T> where T : IIdentifiable
{
    public static int Execute(IEnumerable<T> collection, T[] grouping) => FirstIdentifier(grouping.Concat(collection));

    private static int FirstIdentifier(IEnumerable<T> collection) => collection.Select(item => item.Identifier).FirstOrDefault(-1);
}

internal static class FindStep<T> where T : IIdentifiable
{
    public static IEnumerable<T> Execute(IEnumerable<T> collection, int id) => collection.Where(item => item.Identifier == id);
}

internal static class TakeStep<T>
{
    public static IEnumerable<T> Execute(IEnumerable<T> sequence, T[] grouping, int mergeRequire) =>
        sequence.Take(mergeRequire - grouping.Length);
}

/// <summary>Uses a result that was found earlier, once, in place of a new search. Nothing in the game uses it.</summary>
public sealed class CacheableFindExecutor<T>(FindExecutor<T> findExecutor) : IExecutor where T : IIdentifiable
{
    private IEnumerable<T>? _cached;

    public void Cache(IEnumerable<T> sequence) => _cached = sequence;

    public bool Execute()
    {
        if (_cached is null)
            return findExecutor.Execute();

        findExecutor.InvokeExecuteAction(_cached);
        _cached = null;
        return true;
    }
}
