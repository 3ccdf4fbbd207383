using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Boosters.Tips;

/// <summary>The settings of the idle hint.</summary>
public sealed class ScriptableCollectTipsLogic : ScriptableLogic
{
    private CollectTipsLogic? _logic;

    public ReactiveCollectableSet? ReactiveCollectableSet { get; set; }
    public ObservableGameInteraction? ObservableGameInteraction { get; set; }
    public CollectTipsEvents CollectTipsEvents { get; } = new();

    public override ILogic CreateLogic() => _logic = new CollectTipsLogic
    {
        ReactiveCollectableSet = ReactiveCollectableSet,
        ObservableGameInteraction = ObservableGameInteraction,
        CollectTipsEvents = CollectTipsEvents,
    };

    protected override void OnDisable() => _logic?.Dispose();
}

/// <summary>A hint was shown; the player took its last item; the player did something else.</summary>
public sealed class CollectTipsEvents
{
    public GameEvent HintEvent { get; } = new();
    public GameEvent CompleteGuideEvent { get; } = new();
    public GameEvent MissGuideEvent { get; } = new();
}

/// <summary>The items of the latest hint.</summary>
public sealed class ReactiveCollectableSet : ReactiveChannel<IReadOnlyCollection<ICollectable>?>
{
    public Value<IReadOnlyCollection<ICollectable>?> Collectables => ReactiveProperty;
}
