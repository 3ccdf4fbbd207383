using Vantrel.Game.Core.State;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.PackProgress;

/// <summary>Loads the pack bar at the start, and again after the last pack, when it goes away.</summary>
public sealed class PackProgressController : SingleScopeController<IPackProgressInteractor>
{
    private const int LastPackLevel = 90;

    private readonly SerialSlot _subscription = new();

    public required PackProgressPresenterProxy PresenterProxy { get; init; }

    protected override void OnEnable() => _subscription.Current = Broker.Default.Subscribe<PackCloseMessage>(_ =>
    {
        if (ReactStore.Store.Instance.Player.MainLevel.Value >= LastPackLevel)
            Load();
    });

    protected override void OnStart() => Load();

    private void Load() => Requester.LoadInitialData(PresenterProxy);

    protected override void OnDisable() => _subscription.Clear();
}
