/*
 * Turns a finished merge into the skill of the magic tile that merged. OnMerge takes the tile's
 * name from the first merged item, MatchMagic maps that name to an action, and OnMerge runs it on
 * the bound game. Bind must come first, and after OnRelease a merge does nothing.
 */
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.MagicTiles;

/// <summary>Fires the skill of a magic tile when its items merge.</summary>
public sealed class MagicTileComponent : IGameComponent, IMergeTrigger
{
    private const int LightningSets = 1;
    /// <summary>
    /// Counted in sets, not items: at three items a set, this asks for 3 * 3 = 9 items.
    /// </summary>
    private const int FireSets = 3;
    private const int FrozenSeconds = 10;
    private const int AddedPlaces = 1;

    private IGame? _game;

    public string? CurrentMagicTileName { get; set; }

    public void Bind(IGame game) => _game = game;
    public void OnStart() { }
    public void OnReset() { }
    public void OnRelease() => _game = null;

    public void OnMerge(IReadOnlyList<IMatchable> mergedCollection)
    {
        // An empty merge, or one whose first item is not magic, fires nothing.
        if (_game is not null && mergedCollection is [IMagicEntity magic, ..])
            MatchMagic(magic.MagicName, _game)();
    }

    /// <summary>
    /// Only builds the action, so the caller decides when it runs; an unknown or null name throws
    /// here, before there is an action.
    /// </summary>
    public static Action MatchMagic(string? magicName, IGame game) => magicName switch
    {
        MagicNames.Lightning => () => MagicTileSkills.Lightning.Discharge(game, LightningSets),
        MagicNames.Fire => () => MagicTileSkills.Fire.Discharge(game, FireSets),
        MagicNames.FrozenTime => () => MagicTileSkills.FrozenTime.Discharge(game, FrozenSeconds),
        MagicNames.BoxAdder => () => MagicTileSkills.BoxAdder.Discharge(game, AddedPlaces),
        MagicNames.BoxCleaner => () => MagicTileSkills.BoxCleaner.Discharge(game),
        MagicNames.Wind => MagicTileSkills.Wind.Discharge,
        _ => throw new ArgumentOutOfRangeException(nameof(magicName), magicName, null),
    };

    /// <summary>Whether a single item of this tile is enough in group B of the winning-streak experiment.</summary>
    public static bool IsMagicEntityForExp11GroupB(IMagicEntity entity) => entity.MagicName
        is MagicNames.Lightning or MagicNames.Fire or MagicNames.FrozenTime or MagicNames.Wind or MagicNames.BoxCleaner;
}
