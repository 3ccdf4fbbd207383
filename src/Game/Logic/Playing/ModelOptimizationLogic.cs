/*
 * Sorts the game's entities into a big and a small list when a game is created or reset, and puts
 * those sizes back after a revive, an ad break or a sweep. Each of these paths ends in Restore,
 * which looks the entity up in the two lists, so one of the usual size is left untouched. The
 * entities that an ad break has enlarged are remembered, so that a sweep does not resize them.
 */
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Gives items that are shown larger or smaller than the rest their size back after a revive, an ad break or the broom.</summary>
public sealed class ModelOptimizationLogic : GameLogic, IGameCreate, IGameReset
{
    private const float BigScale = 1.3f;
    private const float SmallScale = 0.7f;
    private const float SweepSeconds = 2.238f;

    private readonly List<Entity> _bigEntity = [];
    private readonly List<Entity> _smallEntity = [];
    private Entity[] _currentBiggyEntities = [];
    /// <summary>
    /// Kept from the last loss, because the revive message is handled without saying how the game
    /// was lost.
    /// </summary>
    private GameOverForm _gameOverForm;

    public enum ModelSize { Usual, Big, Small }

    /// <summary>Decides the size of each item of a board. The game's own boards have all items at the usual size.</summary>
    public Func<Entity, ModelSize> Classify { get; init; } = static _ => ModelSize.Usual;

    protected override void Join(IGame game)
    {
        game.On<GameOver>(message => _gameOverForm = message.GameOverForm);
        game.On<Resurrection>(_ => OnRevived());
        game.On<InsertScreenEndMessage>(message => OnAdBreakEnd(game, message.PreBiggyEntity, message.CurrentBiggyIndex));
        game.On<BoxCleanerMessage>(message => RestoreAfterSweep(message.CleanedEntities).Detach());
    }

    public Task OnCreateAsync(CancellationToken cancellationToken)
    {
        ClassifyAll();
        return Task.CompletedTask;
    }

    private void ClassifyAll()
    {
        // Without a game both lists end up empty. A lookup also gives an empty group for a size
        // that no entity has.
        var bySize = (Game?.Entities.Values ?? []).ToLookup(Classify);
        _bigEntity.Clear();
        _bigEntity.AddRange(bySize[ModelSize.Big]);
        _smallEntity.Clear();
        _smallEntity.AddRange(bySize[ModelSize.Small]);
    }

    private void OnRevived()
    {
        // A revive after a time-out changes no sizes and keeps the remembered enlarged entities.
        if (_gameOverForm == GameOverForm.TimeOut)
            return;
        Restore([.. _bigEntity, .. _smallEntity]);
        _currentBiggyEntities = [];
    }

    private void OnAdBreakEnd(IGame game, IEnumerable<Entity>? noLongerEnlarged, int firstEnlarged)
    {
        // An index below 1, so 0 as well, means that nothing is enlarged. Otherwise one set is
        // taken from that position on: with index 6 and a MatchRequiredNum of 3, the entities at
        // positions 6, 7 and 8.
        _currentBiggyEntities = firstEnlarged < 1 ? [] : [.. game.Entities.Values.Skip(firstEnlarged).Take(game.Level.MatchRequiredNum)];
        Restore(noLongerEnlarged ?? []);
    }

    private async Task RestoreAfterSweep(IReadOnlyCollection<Entity> cleaned)
    {
        await Wait.Seconds(SweepSeconds);
        // The field is read after the wait, so entities enlarged by an ad break that ended in the
        // meantime are left out too.
        Restore(cleaned.Except(_currentBiggyEntities));
    }

    private void Restore(IEnumerable<Entity> entities)
    {
        foreach (var entity in entities)
        {
            if (_bigEntity.Contains(entity))
                SetBigModel(entity);
            else if (_smallEntity.Contains(entity))
                SetSmallModel(entity);
        }
    }

    private static void SetBigModel(Entity entity) => Resize(entity, BigScale);

    private static void SetSmallModel(Entity entity) => Resize(entity, SmallScale);

    private static void Resize(Entity entity, float scale)
    {
        if (entity is IFocusable focusable)
        {
            // The default scale is set along with the node's present one, so that both agree.
            focusable.SetDefaultScale(scale);
            entity.Node.LocalScale = new Vector3(scale);
        }

        (entity as IOptimizable)?.SetModelSizeOptimize(true);
    }

    public void OnReset()
    {
        _currentBiggyEntities = [];
        ClassifyAll();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        OnReset();
    }
}
