using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Modes;

/// <summary>
/// A level with a magic tile: three items whose merge fires a skill. The tile is paid for with more or fewer groups
/// and more or less time, and a long winning streak adds further groups.
/// </summary>
public sealed class MagicTilesGame : GameMode, IMergeTrigger
{
    private readonly IGameCustomizer _customizer;
    private readonly MagicTilesLevel _level;
    private readonly MagicEntityFactory _magicEntityFactory;
    private readonly IEntityFactory _entityFactory;
    private readonly Node _objectContainer;
    private readonly IMergeTrigger? _defaultMergeTrigger;
    private readonly MagicTileComponent _skills;
    private readonly MagicTilesData _magicTilesData = Database.Resolve<MagicTilesData>();
    private readonly CancellationTokenSource _lifetime = new();

    private readonly List<MagicEntity> _magicEntities = [];
    private Entity[] _extraEntities = [];
    private Entity[] _streakCorrectionEntities = [];
    private int _removedEntityCount;

    public MagicTilesGame(IGame game, IGameCustomizer customizer, MagicTilesLevel level,
        MagicEntityFactory magicEntityFactory, Node objectContainer, IEntityFactory entityFactory)
        : base(game)
    {
        _customizer = customizer;
        _level = level;
        _objectContainer = objectContainer;
        _magicEntityFactory = magicEntityFactory;
        _entityFactory = entityFactory;

        _defaultMergeTrigger = customizer.Triggers.MergeTrigger;
        customizer.Triggers.MergeTrigger = this;
        customizer.OrderBeforeDebut = KindAfterKind;
        _skills = this.Attach(new MagicTileComponent());
        GetComponent<Countdown>()?.Bind(this);

        // Only the wrapped game is ever disposed, so this mode has it cancel whatever the mode is still loading.
        AddDisposable(R3.Disposable.Create(_lifetime.Cancel));
    }

    /// <summary>Asks for the levels that the player has won in a row.</summary>
    public required Func<int> WinStreak { get; init; }

    public override ILevel Level => _level;

    private int SetSize => _level.MatchRequiredNum;

    private static IEnumerable<Entity> KindAfterKind(IEnumerable<Entity> entities) =>
        entities.GroupBy(entity => (entity as IIdentifiable)?.Identifier ?? -1).Shuffled().SelectMany(kind => kind);

    public override async Task<int> CreatAsync(CancellationToken cancellationToken)
    {
        using var loading = CancellationTokenSource.CreateLinkedTokenSource(_lifetime.Token, cancellationToken);
        var tile = await _magicEntityFactory.CreateAsync(_objectContainer, 1, Levels.Level.SetSize, loading.Token);
        AddMagicEntities(tile.KeepUnlessCancelled(loading.Token));
        AfterMagicEntityCreate();
        UpdateUICountdown(_level.Duration - GameImplementation.Level.Duration);
        AddStreakCorrection();

        var normalCount = await GameImplementation.CreatAsync(cancellationToken);
        RemoveNormalEntity(_level.TileNumberChange);
        return normalCount + _magicEntities.Count;
    }

    /// <summary>Adds magic items that last until the next retry, such as those of the wizard hat.</summary>
    public void AddMagicEntities(IEnumerable<MagicEntity> magicEntities)
    {
        foreach (var entity in magicEntities)
        {
            _customizer.AddEntity(entity);
            _magicEntities.Add(entity);
        }
    }

    private void AfterMagicEntityCreate()
    {
        foreach (var name in _magicEntities.Select(entity => entity.MagicName).Distinct())
        {
            if (_magicTilesData.QueryMagicTileConfig(name) is (var config, true))
            {
                _level.ApplyConfig(config);
                Logger.Log($"Level Correction : {config}");
            }
            else
            {
                Logger.LogWarning($"MagicName [{name}] not find. There may be a configuration table error.");
            }
        }

        _extraEntities = AddGroups(_level.TileNumberChange);
    }

    private Entity[] AddGroups(int count)
    {
        var entities = count > 0 ? _entityFactory.Create(_objectContainer, count, SetSize) : [];
        foreach (var entity in entities)
            _customizer.AddEntity(entity);
        return entities;
    }

    private void UpdateUICountdown(int seconds)
    {
        if (seconds == 0 || GetComponent<ICountdown>() is not { } countdown)
            return;

        if (seconds > 0)
            countdown.AddExtraTime(seconds);
        else
            countdown.DecreaseTime(-seconds);
        new GameUI.Countdown(countdown.Time.Value).Publish();
    }

    private void AddStreakCorrection()
    {
        var magicGroups = _magicEntities.Count / (SetSize == 0 ? Levels.Level.SetSize : SetSize);
        var groups = GameImplementation.Level.PairMatchNum + _level.TileNumberChange + magicGroups;
        var added = StreakCorrection.GetCorrectionCount(groups, WinStreak());

        _streakCorrectionEntities = AddGroups(added);
        if (added > 0)
            StreakCorrection.Note($"添加修正模型 个数为={_streakCorrectionEntities.Length}");
    }

    /// <summary>
    /// A negative change takes that many groups off the board. When a later retry has a change of zero or more, as many groups are
    /// added again.
    /// </summary>
    private void RemoveNormalEntity(int groupChange)
    {
        if (groupChange >= 0)
        {
            AddGroups(_removedEntityCount / SetSize);
            _removedEntityCount = 0;
            return;
        }

        var count = -groupChange * SetSize;
        if (count >= Entities.Count || _removedEntityCount > 0)
            return;

        RemoveAll(NormalEntitiesCommonestFirst().Take(count).ToArray());
        _removedEntityCount = count;
    }

    private IEnumerable<Entity> NormalEntitiesCommonestFirst() => Entities.Values
        .Where(entity => entity is not IMagicEntity)
        .GroupBy(entity => entity.Node.Name)
        .OrderByDescending(kind => kind.Count())
        .ThenBy(kind => kind.Key, StringComparer.Ordinal)
        .SelectMany(kind => kind);

    private void RemoveAll(IEnumerable<Entity> entities)
    {
        foreach (var entity in entities)
            _customizer.RemoveEntity(entity);
    }

    public void OnMerge(IReadOnlyList<IMatchable> mergedCollection)
    {
        _defaultMergeTrigger?.OnMerge(mergedCollection);
        _skills.OnMerge(mergedCollection);
    }

    public override void Reset()
    {
        // Before the start the wrapped game ignores a reset. The new tile's items would stay hidden, and the level could not be
        // won.
        if (!IsStarted)
            return;

        _level.Reset();
        RemoveAll([.. _extraEntities, .. _magicEntities]);
        _magicEntities.Clear();

        AddMagicEntities(_magicEntityFactory.Create(_objectContainer, 1, Levels.Level.SetSize));
        AfterMagicEntityCreate();
        Logger.Log(_level.ToString());
        RemoveNormalEntity(_level.TileNumberChange);
        DropStreakCorrection();
        (GameImplementation as IResettable)?.Reset();
    }

    private void DropStreakCorrection()
    {
        RemoveAll(_streakCorrectionEntities);
        StreakCorrection.Note("删除连胜修正模型");
        _streakCorrectionEntities = [];
    }
}
