using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Modes;

/// <summary>A normal level: played against a countdown, with a combo that a full bar breaks.</summary>
public sealed class MainGame : ComboGame, IGameCustomizer, ICollectionSlotTrigger, IGameVictoryTrigger
{
    public MainGame(ILevel level, IStage stage, Node objectContainer, IEntityFactory entityFactory)
        : base(level, stage, objectContainer, entityFactory)
    {
        BaseGame.CollectionSlotTrigger = this;
        BaseGame.GameVictoryTrigger = this;
        this.Attach(new Countdown(level.Duration) { TimeOutRaiser = BaseGame });
        this.Attach(Combo);
        this.Attach(Stars);
    }

    public IGameCustomizer GameCustomizerImplementation => BaseGame;
    public IGameTriggers Triggers => BaseGame.Triggers;

    public Func<IEnumerable<Entity>, IEnumerable<Entity>>? OrderBeforeDebut
    {
        set => BaseGame.OrderBeforeDebut = value;
    }

    public void AddEntity(Entity entity) => BaseGame.AddEntity(entity);
    public bool RemoveEntity(Entity entity) => BaseGame.RemoveEntity(entity);

    /// <summary>A full bar ends the combo. If the combo was frozen it stays so, which holds a combo that is begun after a revive.</summary>
    public void OnCapacityOut()
    {
        var isFrozen = Combo.IsFrozen;
        Combo.Reset();
        Combo.IsFrozen = isFrozen;
    }

    public void OnVictory() => Combo.IsPaused = true;

    public override void Reset() => BaseGame.Reset();
}
