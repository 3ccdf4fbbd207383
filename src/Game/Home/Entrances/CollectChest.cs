/*
 * Feeds a home-screen chest ring from the saved profile. On start the controller hands its
 * presenter and chest type to the interactor, which keeps both for later refreshes. The gateway
 * copies the saved counters into a new Chest on each load, so lowering them for an uncelebrated
 * win leaves the profile untouched. Later updates come from the scriptable event or a broker
 * message, read the profile again and show it in full.
 */
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home.Entrances;

/// <summary>
/// A chest on the home screen with its ring: at first without a win that is still to be celebrated, later as it is saved.
/// Each entrance needs a scope of its own, or both would show the same chest.
/// </summary>
public sealed class CollectChestController : SingleScopeController<ICollectChestInteractor>
{
    public const string StarEntranceName = "Entrance-Chest-Star";

    public required CollectChestPresenterProxy Presenter { get; init; }

    public required CollectibleType CollectibleType { get; init; }

    public required ScriptableEvent ChestUpdateEvent { get; init; }

    /// <summary>
    /// Paired with OnDisable, so a disabled entrance ignores this event; the broker subscription is
    /// instead tied to the controller by AddTo.
    /// </summary>
    protected override void OnEnable() => ChestUpdateEvent.RaiseEvent += OnChestUpdate;

    protected override void OnStart()
    {
        Requester.LoadInitialData(Presenter, CollectibleType);
        // Only app ids ending in ".inner" also listen to the broker. The star entrance is told by
        // its node's name, so renaming that node would make it follow NextLevel instead.
        if (Machine.Current.AppId.EndsWith(".inner", StringComparison.Ordinal))
            (Node.Name == StarEntranceName ? UpdateOn<AddStarChest>() : UpdateOn<NextLevel>()).AddTo(this);
    }

    private IDisposable UpdateOn<TMessage>() => Broker.Default.Subscribe<TMessage>(_ => Requester.LoadUpdatedData());

    private void OnChestUpdate(object? sender, EventArgs arguments) => Requester.LoadUpdatedData();

    protected override void OnDisable() => ChestUpdateEvent.RaiseEvent -= OnChestUpdate;
}

public interface ICollectChestInteractor
{
    void LoadInitialData(ICollectChestPresenter presenter, CollectibleType collectibleType);

    void LoadUpdatedData();
}

public sealed class CollectChestInteractor(
    ICollectChestGateway gateway, ICongratulationsGateway congratulations, IGameRecordGateway records)
    : ICollectChestInteractor
{
    private ICollectChestPresenter? _presenter;
    private CollectibleType _collectibleType;

    public void LoadInitialData(ICollectChestPresenter presenter, CollectibleType collectibleType)
    {
        _presenter = presenter;
        _collectibleType = collectibleType;
        var chest = gateway.GetChest(collectibleType);
        // Takes the last win back out of the copy: the last added amount for stars, 1 for levels.
        // With 20 total, 10 unlocked and 10 required, a level chest shows 0 ready and 0.9 progress
        // instead of 1 ready and 0.
        if (congratulations.IsUncelebratedWin(records.GetLastGameRecord()))
            chest.ReduceProgress(collectibleType == CollectibleType.Star ? chest.LastAddedValue : 1);
        presenter.Show(chest.ToResponse());
    }

    /// <summary>
    /// Does nothing before the initial load, when _presenter is still null. This copy isn't
    /// lowered, so the ring now includes the win.
    /// </summary>
    public void LoadUpdatedData() => _presenter?.UpdateDisplay(gateway.GetChest(_collectibleType).ToResponse());
}

public interface ICollectChestGateway
{
    Chest GetChest(CollectibleType collectibleType);
}

/// <summary>The entrances' bridge to the saved profile.</summary>
public sealed class CollectChestGateway : ICollectChestGateway
{
    private readonly Player _player = Director.Instance.Store.Player;

    public Chest GetChest(CollectibleType collectibleType)
    {
        var saved = collectibleType switch
        {
            CollectibleType.Level => _player.LevelChest,
            CollectibleType.Star => _player.StarChestProgress,
            _ => throw new ArgumentOutOfRangeException(nameof(collectibleType)),
        };
        if (collectibleType == CollectibleType.Star)
        {
            Log.Info($"Star Chest :total star = {saved.TotalValue},"
                + $"unlockedStar={saved.UnlockedValue},UnlockRequired={saved.UnlockRequired}");
        }
        return new Chest(saved.TotalValue, saved.UnlockedValue, saved.UnlockRequired, saved.LastAddedProgress);
    }
}

public enum CollectibleType { Level, Star }

/// <summary>The chests that are ready, and how far the next one is.</summary>
public sealed record ChestResponse(int Count, float Progress);

/// <summary>A copy of a chest's counters. An entrance lowers it to show the chest as it was before the last win.</summary>
public sealed class Chest(int totalValue, int unlockedValue, int unlockRequired, int lastAddedValue)
{
    /// <summary>
    /// Counts whole chests in the points past the unlocked ones. With 27 total, 10 unlocked and 5
    /// required, 17 / 5 gives 3 ready, 2 left over and progress 0.4. unlockRequired must not be
    /// zero, or the division throws.
    /// </summary>
    public int Count => (totalValue - unlockedValue) / unlockRequired;

    public int OverflowValue => (totalValue - unlockedValue) % unlockRequired;

    public float Progress => (float)OverflowValue / unlockRequired;

    public int LastAddedValue => lastAddedValue;

    /// <summary>
    /// Count, OverflowValue and Progress are computed on each read, so they follow at once. The
    /// total has to stay at or above unlockedValue for them not to turn negative.
    /// </summary>
    public void ReduceProgress(int value) => totalValue -= value;

    public ChestResponse ToResponse() => new(Count, Progress);

    public override string ToString() =>
        $"_totalValue: {totalValue}, _unlockedValue: {unlockedValue}, "
        + $"_unlockRequired: {unlockRequired}, _lastAddedValue: {lastAddedValue}, "
        + $"OverflowValue: {OverflowValue}, Count: {Count}, Progress: {Progress}, LastAddedValue: {LastAddedValue}";
}
