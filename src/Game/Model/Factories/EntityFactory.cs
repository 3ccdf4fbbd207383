using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Levels;

namespace Vantrel.Game.Model.Factories;

/// <summary>Makes groups of equal items, hidden, below the given container.</summary>
public interface IEntityFactory
{
    /// <summary>
    /// Makes <paramref name="count"/> groups of <paramref name="repeat"/> items. Cancelled loads leave null in their places.
    /// </summary>
    Task<Entity?[]> CreateAsync(Node objectContainer, int count, int repeat, CancellationToken cancellationToken);

    /// <summary>Makes further groups at once.</summary>
    Entity[] Create(Node objectContainer, int count, int repeat);
}

/// <summary>Chooses the kinds of a level and makes its items. With more groups than kinds, the first kinds come again.</summary>
public sealed class EntityFactory : IEntityFactory
{
    private readonly LevelKinds? _levelKinds;
    private readonly HashSet<int> _handedOut = [];

    public EntityFactory(int levelId) =>
        _levelKinds = new LevelKinds(LevelFactory.QueryRefactorLevelConfig(levelId) with { LevelId = levelId }, Catalogue);

    /// <summary>A factory for the debug panel's levels.</summary>
    public EntityFactory(int packId, int primaryCategoryId, int secondaryCategoryId)
    {
        PackId = packId;
        PrimaryCategoryId = primaryCategoryId;
        SecondaryCategoryId = secondaryCategoryId;
    }

    public int PackId { get; }
    public int PrimaryCategoryId { get; }
    public int SecondaryCategoryId { get; }
    public int PriorityPackId => _levelKinds?.Config.PackId ?? 0;
    public int ModelCount => _levelKinds?.Config.ModelCount ?? 0;

    private static EntityData Catalogue => Database.Resolve<EntityData>();

    public async Task<Entity?[]> CreateAsync(Node objectContainer, int count, int repeat, CancellationToken cancellationToken)
    {
        if (count <= 0)
            return [];

        var kinds = _levelKinds?.Choose() ?? ChooseForDebugLevel();
        if (kinds.Length == 0)
            throw new InvalidOperationException($"The catalogue has no kind of item for level {_levelKinds?.Config.LevelId}.");

        var groups = Enumerable.Range(0, count).Select(group => kinds[group % kinds.Length]);
        return [.. await ItemLoader.LoadAsync(groups, Math.Max(1, repeat), objectContainer, Wrap, cancellationToken)];
    }

    private EntityReference[] ChooseForDebugLevel()
    {
        IEnumerable<EntityReference>[] wishes =
            [Catalogue.QueryByPack(PackId), Catalogue.QueryByCategory(PrimaryCategoryId), Catalogue.QueryByCategory(SecondaryCategoryId)];
        EntityReference[] kinds = [.. wishes.SelectMany(wish => wish.Shuffled()).Distinct()];
        return kinds.Length > 0 ? kinds : [.. Catalogue.QueryCategories().Shuffled()];
    }

    /// <summary>
    /// Makes extra groups. No two calls use the same kind, but a kind may be among those that the level began with. To keep the theme, the
    /// level's own list comes first, and of it the kinds with the fewest groups. Kinds of a pack that opens later come last.
    /// </summary>
    public Entity[] Create(Node objectContainer, int count, int repeat)
    {
        var others = new[] { PrimaryCategoryId, SecondaryCategoryId, 0 }
            .SelectMany(category => (category == 0 ? Catalogue.QueryCategories() : Catalogue.QueryByCategory(category))
                .Shuffled()
                .OrderBy(IsStillClosed));
        var kinds = (_levelKinds?.Preferred.Reverse() ?? [])
            .Concat(others)
            .Where(kind => _handedOut.Add(kind.ItemId))
            .Take(count);
        return [.. ItemLoader.Load(kinds, Math.Max(1, repeat), objectContainer, Wrap)];
    }

    private bool IsStillClosed(EntityReference kind) =>
        Database.Resolve<LevelData>().LevelConfigs.Any(row => row.UnpackId == kind.PackId && row.LevelId >= _levelKinds?.Config.LevelId);

    private static NormalEntity Wrap(EntityReference kind, Node node) => new(kind.ItemId, node);

    public override string ToString() =>
        $"PackId: {PackId}, PrimaryCategoryId: {PrimaryCategoryId}, SecondaryCategoryId: {SecondaryCategoryId}";
}

/// <summary>For a game whose items come from elsewhere.</summary>
public sealed class EmptyEntityFactory : IEntityFactory
{
    public Task<Entity?[]> CreateAsync(Node objectContainer, int count, int repeat, CancellationToken cancellationToken) =>
        Task.FromResult<Entity?[]>([]);

    public Entity[] Create(Node objectContainer, int count, int repeat) => [];
}
