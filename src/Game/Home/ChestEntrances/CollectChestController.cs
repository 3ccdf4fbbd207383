using Vantrel.Game.Home.Flows;
using Vantrel.Game.Model.Messages.Cheats;

namespace Vantrel.Game.Home.ChestEntrances;

/// <summary>
/// Loads one entrance's chest and keeps it up to date.
/// Each entrance needs a scope of its own, or both would show the same chest.
/// </summary>
public sealed class CollectChestController : SingleScopeController<ICollectChestInteractor>
{
    public const string StarEntranceName = "Entrance-Chest-Star";

    public required CollectChestPresenterProxy Presenter { get; init; }

    public required CollectibleType CollectibleType { get; init; }

    public required ScriptableEvent ChestUpdateEvent { get; init; }

    protected override void OnEnable() => ChestUpdateEvent.RaiseEvent += OnChestUpdate;

    protected override void OnStart()
    {
        Requester.LoadInitialData(Presenter, CollectibleType);
        if (Machine.Current.AppId.EndsWith(".inner", StringComparison.Ordinal))
            (Node.Name == StarEntranceName ? UpdateOn<AddStarChest>() : UpdateOn<NextLevel>()).AddTo(this);
    }

    private IDisposable UpdateOn<TMessage>() => Broker.Default.Subscribe<TMessage>(_ => Requester.LoadUpdatedData());

    private void OnChestUpdate(object? sender, EventArgs arguments) => Requester.LoadUpdatedData();

    protected override void OnDisable() => ChestUpdateEvent.RaiseEvent -= OnChestUpdate;
}
