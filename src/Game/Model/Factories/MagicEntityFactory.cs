/*
 * Draws random names from the list it was given, looks up their catalogue entries and has
 * ItemLoader turn them into items, which then get their visibility and start without focus.
 * SetMagicNames and SetCreateVisible have to be called before the creation they should affect, as
 * their values are read during it. While IsExp11GroupB holds, both ways of creating return an
 * empty array.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Model.Factories;

/// <summary>Makes the items of a level's magic tile. Until it is given names, it makes none.</summary>
public sealed class MagicEntityFactory : IEntityFactory
{
    private string[] _magicNames = [MagicTileConfig.NullTileName];
    private bool _createVisible = true;

    public void SetMagicNames(params IEnumerable<string> magicNames) => _magicNames = [.. magicNames];

    /// <summary>Whether new items glitter at once; they do not while the slot machine is still to reveal the tile.</summary>
    public void SetCreateVisible(bool value) => _createVisible = value;

    public async Task<MagicEntity?[]> CreateAsync(Node objectContainer, int count, int repeat, CancellationToken cancellationToken)
    {
        if (LocalGroupUtils.IsExp11GroupB())
            return [];

        var items = await ItemLoader.LoadAsync(DrawTiles(count), repeat, objectContainer, Wrap, cancellationToken);
        Log.Info($"Magic Create {items.Length}");
        Decorate(items);
        return items;
    }

    public MagicEntity[] Create(Node objectContainer, int count, int repeat)
    {
        if (LocalGroupUtils.IsExp11GroupB())
            return [];

        var items = ItemLoader.Load(DrawTiles(count), repeat, objectContainer, Wrap);
        Decorate(items);
        return items;
    }

    /// <summary>
    /// Gives at most one entry per listed name, and drops names whose entry has no
    /// MagicEntityReference. With two names and a count of 3, no more than two kinds result.
    /// </summary>
    private IEnumerable<MagicEntityReference> DrawTiles(int count) => _magicNames
        .Shuffled()
        .Take(count)
        .Select(name => Database.Resolve<MagicEntityData>().QueryByName(name).Reference)
        .OfType<MagicEntityReference>();

    private static MagicEntity Wrap(MagicEntityReference tile, Node node) => new(tile.ItemId, node) { MagicName = tile.Name };

    private void Decorate(IEnumerable<MagicEntity?> items)
    {
        // Skips the nulls of cancelled loads, which stay in the array that CreateAsync returns.
        foreach (var item in items.OfType<MagicEntity>())
        {
            item.SetVisible(_createVisible);
            item.OnFocus(false);
        }
    }

    /// <summary>
    /// Task is invariant, so the typed result cannot be returned as it is; the items are awaited
    /// and copied into an Entity array.
    /// </summary>
    async Task<Entity?[]> IEntityFactory.CreateAsync(Node objectContainer, int count, int repeat, CancellationToken cancellationToken) =>
        [.. await CreateAsync(objectContainer, count, repeat, cancellationToken)];

    Entity[] IEntityFactory.Create(Node objectContainer, int count, int repeat) => [.. Create(objectContainer, count, repeat)];
}
