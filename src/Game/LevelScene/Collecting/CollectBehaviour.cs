using Vantrel.Game.Core.Controllers;
using Vantrel.Game.Logic.Messages;

namespace Vantrel.Game.LevelScene.Collecting;

/// <summary>A component that answers every insert into the slot bar.</summary>
public abstract class CollectBehaviour : Controller
{
    /// <summary>How long the item flies; what belongs to its landing waits as long.</summary>
    public float CollectDuration { get; set; } = Slots.CollectionSlot.CollectDuration;

    protected override IDisposable AddHandler() => Broker.Default.Subscribe<Insert>(OnCollectionInsertNext);

    protected abstract void OnCollectionInsertNext(Insert insert);

    protected void AfterLanding(Action action) => this.After(CollectDuration, action);
}
