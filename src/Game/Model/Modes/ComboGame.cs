/*
 * Registers itself as the merge trigger of the BaseGame it wraps, so a merge reported to OnMerge
 * feeds Stars and then Combo. GuideGame and MainGame attach both in their own constructors.
 * Pausing and disposal pass through here to the wrapped game.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Modes;

/// <summary>What normal levels and the tutorial share: a bar of seven, and merges in a row that earn ever more stars.</summary>
public abstract class ComboGame : GameMode, IDisposable, IMergeTrigger
{
    private const float ComboStartTime = 10;
    private const float ComboDecayTime = 0.5f;

    protected ComboGame(ILevel level, IStage stage, Node objectContainer, IEntityFactory entityFactory)
        : base(new BaseGame(level, stage, objectContainer, entityFactory, new CollectionSlot(SlotCapacity.Standard)))
    {
        BaseGame.MergeTrigger = this;
        AddDisposable(Combo);
    }

    /// <summary>
    /// The cast holds because the constructor hands a BaseGame to GameMode, which never replaces
    /// it.
    /// </summary>
    protected BaseGame BaseGame => (BaseGame)GameImplementation;
    protected Combo Combo { get; } = new(ComboStartTime, ComboDecayTime);
    protected Stars Stars { get; } = new();

    public override bool IsPaused
    {
        set => Combo.IsPaused = base.IsPaused = value;
    }

    public void OnMerge(IReadOnlyList<IMatchable> mergedCollection)
    {
        // Stars are worked out from the count as it stood before this merge, so this must precede
        // AddCombo.
        Stars.AddStarsOfMerge(Combo.ComboCount.Value);
        Combo.AddCombo();
    }

    public virtual void Dispose() => BaseGame.Dispose();
}
