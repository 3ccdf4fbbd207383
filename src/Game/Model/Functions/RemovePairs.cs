using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;

namespace Vantrel.Game.Model.Functions;

/// <summary>The magnet: takes whole sets off the board.</summary>
public sealed class RemovePairs(Func<IReadOnlyCollection<IRemovable>> getRemovableCollection, Func<IRemovable, bool> remove) : Function
{
    /// <summary>The most sets taken in one run.</summary>
    public int CollectCount { get; set; } = 5;

    public int MatchRequiredNum => Level.SetSize;

    protected override void Run()
    {
        foreach (var item in FilterRemovable(getRemovableCollection(), CollectCount, MatchRequiredNum))
            remove(item);
    }

    /// <summary>
    /// The items of the first sets, in the board's order. One or two items left over after a kind's full sets are not taken, but
    /// they do count as a set towards <paramref name="collectCount"/>.
    /// </summary>
    public static IRemovable[] FilterRemovable(IEnumerable<IRemovable> removableCollection, int collectCount, int matchRequiredNum) =>
    [
        .. removableCollection
            .Where(item => item.IsRemovable)
            .ByKind()
            .Where(kind => kind.Count() >= matchRequiredNum)
            .SelectMany(kind => kind.Chunk(matchRequiredNum))
            .Take(collectCount)
            .Where(set => set.Length == matchRequiredNum)
            .SelectMany(set => set),
    ];
}
