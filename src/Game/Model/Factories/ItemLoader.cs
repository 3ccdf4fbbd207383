/*
 * Repeats each kind, instantiates its asset as an inactive node below the container, and has the
 * caller's wrap function turn that node into an item, which then receives the collect values of
 * its kind. Load does this at once, LoadAsync side by side. KeepUnlessCancelled is for a caller
 * that wants either the full set of items or none.
 */
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Factories;

/// <summary>Turns catalogue entries into hidden items.</summary>
internal static class ItemLoader
{
    public static TEntity[] Load<TKind, TEntity>(IEnumerable<TKind> kinds, int repeat, Node container, Func<TKind, Node, TEntity> wrap)
        where TKind : ModelReference where TEntity : NormalEntity =>
        [.. Repeated(kinds, repeat).Select(kind => Dress(kind, Assets.Instantiate(kind.EntityAsset, container, active: false), wrap))];

    /// <summary>Starts all loads side by side. Those that are cancelled give null.</summary>
    public static Task<TEntity?[]> LoadAsync<TKind, TEntity>(
        IEnumerable<TKind> kinds, int repeat, Node container, Func<TKind, Node, TEntity> wrap, CancellationToken token)
        where TKind : ModelReference where TEntity : NormalEntity
    {
        // WhenAll keeps the order of its tasks, so equal items stay adjacent and a null keeps its
        // place: kinds A and B with a repeat of 3 give A A A B B B.
        return Task.WhenAll(Repeated(kinds, repeat).Select(LoadOne));

        async Task<TEntity?> LoadOne(TKind kind) =>
            await Assets.InstantiateAsync(kind.EntityAsset, container, active: false, token) is { } node ? Dress(kind, node, wrap) : null;
    }

    /// <summary>
    /// A negative repeat yields no items, where Enumerable.Repeat alone would throw.
    /// </summary>
    private static IEnumerable<TKind> Repeated<TKind>(IEnumerable<TKind> kinds, int repeat) =>
        kinds.SelectMany(kind => Enumerable.Repeat(kind, Math.Max(0, repeat)));

    private static TEntity Dress<TKind, TEntity>(TKind kind, Node node, Func<TKind, Node, TEntity> wrap)
        where TKind : ModelReference where TEntity : NormalEntity
    {
        var entity = wrap(kind, node);
        entity.CollectScale = kind.CollectScale;
        entity.CollectRotation = kind.CollectRotation;
        entity.CenterOffset = kind.CenterOffset;
        return entity;
    }

    /// <summary>Returns the loaded items. If the loading was cancelled, it disposes those that did load and throws instead.</summary>
    public static TEntity[] KeepUnlessCancelled<TEntity>(this TEntity?[] loaded, CancellationToken token) where TEntity : Entity
    {
        TEntity[] items = [.. loaded.OfType<TEntity>()];
        // OfType has dropped the nulls, so a shorter array means that at least one load gave no
        // item.
        if (items.Length == loaded.Length && !token.IsCancellationRequested)
            return items;

        foreach (var item in items)
            item.Dispose();
        throw new OperationCanceledException(token);
    }
}
