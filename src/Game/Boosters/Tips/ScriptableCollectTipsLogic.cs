/*
 * Builds the hint logic from the channels set here and disposes of it when the settings are
 * disabled.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Boosters.Tips;

/// <summary>The settings of the idle hint.</summary>
public sealed class ScriptableCollectTipsLogic : ScriptableLogic
{
    private CollectTipsLogic? _logic;

    public ReactiveCollectableSet? ReactiveCollectableSet { get; set; }
    public ObservableGameInteraction? ObservableGameInteraction { get; set; }
    /// <summary>
    /// Created with the settings, not with the logic, so listeners can subscribe before CreateLogic
    /// has run.
    /// </summary>
    public CollectTipsEvents CollectTipsEvents { get; } = new();

    public override ILogic CreateLogic() => _logic = new CollectTipsLogic
    {
        ReactiveCollectableSet = ReactiveCollectableSet,
        ObservableGameInteraction = ObservableGameInteraction,
        CollectTipsEvents = CollectTipsEvents,
    };

    /// <summary>
    /// Does nothing if no logic was created.
    /// </summary>
    protected override void OnDisable() => _logic?.Dispose();
}
