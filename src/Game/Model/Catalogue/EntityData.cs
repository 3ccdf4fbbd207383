/*
 * Answers queries over one list of item kinds, by position, category, pack or item id. The two
 * lookups are built from the list on first use and then kept, so entries added afterwards would be
 * missing from them. Category and pack queries and the random picks go through the lookups; the
 * others read the list itself.
 */
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Catalogue;

/// <summary>The catalogue of all kinds of normal items.</summary>
[AddressablePath("Data/EntityData")]
public sealed class EntityData : SettingsAsset
{
    [Stored("entityReferences")] public List<EntityReference> EntityReferences { get; init; } = [];

    public int Count => EntityReferences.Count;
    public ILookup<int, EntityReference> CategoryLookup => field ??= EntityReferences.ToLookup(kind => kind.CategoryId);
    public ILookup<int, EntityReference> PackLookup => field ??= EntityReferences.ToLookup(kind => kind.PackId);
    /// <summary>
    /// Packs 0, 3, 3 and 5 give 3 and 5: each id once, without those of 0 and below.
    /// </summary>
    public IEnumerable<int> AllPackIds => PackLookup.Select(pack => pack.Key).Where(id => id > 0);

    private IEnumerable<int> AllCategoryIds => CategoryLookup.Select(category => category.Key).Where(id => id > 0);

    /// <summary>The entry at a position of the list; <paramref name="id"/> is not an item id.</summary>
    public (EntityReference? Reference, bool Found) QueryById(int id) => id >= 0 && id < Count ? (EntityReferences[id], true) : default;

    /// <summary>
    /// An unknown category gives an empty sequence, not an exception.
    /// </summary>
    public IEnumerable<EntityReference> QueryByCategory(int categoryId) => CategoryLookup[categoryId];
    public IEnumerable<EntityReference> QueryCategories() => AllCategoryIds.SelectMany(QueryByCategory);
    public IEnumerable<EntityReference> QueryByPack(int packId) => PackLookup[packId];

    /// <summary>
    /// Draws among ids, not items, so a large category gets no extra weight. Throws when no id is
    /// above 0.
    /// </summary>
    public int RandomCategoryId() => AllCategoryIds.Shuffled().First();
    public int RandomPackId() => AllPackIds.Shuffled().First();

    public List<EntityReference> QueryExcludeTargetPack(int excludePackId) =>
        EntityReferences.FindAll(kind => kind.PackId != excludePackId);

    /// <summary>
    /// Also leaves out kinds that are not IsCanUse, which the other two list queries keep.
    /// </summary>
    public List<EntityReference> QueryExcludeTargetItemIds(IReadOnlyCollection<int> excludeItemIds) =>
        EntityReferences.FindAll(kind => kind.IsCanUse && !excludeItemIds.Contains(kind.ItemId));

    /// <summary>
    /// The result follows the order of the catalogue, not of the given ids, and unknown ids are
    /// passed over.
    /// </summary>
    public List<EntityReference> QueryIncludeTargetItemIds(IReadOnlyCollection<int> includeItemIds) =>
        EntityReferences.FindAll(kind => includeItemIds.Contains(kind.ItemId));
}
