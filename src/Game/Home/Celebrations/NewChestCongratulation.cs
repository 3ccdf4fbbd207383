/*
 * Plays one timeline for each kind of chest that the last game filled, level or stars. The gateway
 * turns the recorded counts into unlocked flags, which the interactor caches and counts. The
 * presenter loads the scene and raises a flag per chest, and the view plays the matching
 * animation. Each finished timeline signals the controller, which lowers the interactor's count;
 * at zero the step completes and the scene is unloaded. The provider puts the timeline bindings
 * into the provision, where the loader finds them.
 */
using R3;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// Near the end of the celebrations a fresh chest is set down for each one that was opened. The step is over when the timelines of
/// all of them have called back.
/// </summary>
public sealed class NewChestCongratulationController : SingleScopeController<INewChestCongratulationInteractor>, ICongratulationController
{
    public void Congratulate() => Requester.Congratulate();

    /// <summary>Each chest's timeline calls this once.</summary>
    public void OnCompleteSignalReceive() => Requester.StepComplete();
}

public interface INewChestCongratulationInteractor
{
    void Congratulate();

    /// <summary>One of the chests has been set down.</summary>
    void StepComplete();
}

public sealed class NewChestCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, INewChestCongratulationGateway gateway, INewChestCongratulationPresenter presenter)
    : EndingCongratulationInteractor(queues), INewChestCongratulationInteractor
{
    /// <summary>
    /// Null until first asked, then fixed for the life of this interactor, so planning and playing
    /// agree even if the last game record changes in between.
    /// </summary>
    private bool? _levelChestIsUnlocked;
    private bool? _starsChestIsUnlocked;
    /// <summary>
    /// Timelines that have yet to call back. OnPlanExecute must set it before the first callback
    /// arrives.
    /// </summary>
    private int _stepCount;

    protected override bool NeedCongratulations() => CalculateStepCount() > 0;

    /// <summary>
    /// Counts kinds of chest, not chests: three filled level chests and no stars chest give 1, and
    /// one of each gives 2.
    /// </summary>
    private int CalculateStepCount() => (LevelChestIsUnlocked() ? 1 : 0) + (StarsChestIsUnlocked() ? 1 : 0);

    private bool LevelChestIsUnlocked() => _levelChestIsUnlocked ??= gateway.GetLevelChest().IsUnlocked;

    private bool StarsChestIsUnlocked() => _starsChestIsUnlocked ??= gateway.GetStarsChest().IsUnlocked;

    protected override int GetPlanPriority() => StepPriority.NewChest;

    protected override void OnPlanExecute()
    {
        // Set before either timeline starts, so that a callback arriving at once is counted down
        // from the right number.
        _stepCount = CalculateStepCount();
        if (LevelChestIsUnlocked())
            presenter.PlayLevelChest();
        if (StarsChestIsUnlocked())
            presenter.PlayStarsChest();
    }

    public void StepComplete()
    {
        // With two chests the first callback takes 2 to 1 and the step goes on; the second takes 1
        // to 0 and completes it. A further call would go to -1 and not complete it again.
        if (--_stepCount == 0)
            Complete();
    }

    protected override void OnPlanComplete() => presenter.Close();
}

/// <summary>Whether a level has filled a chest, so that a fresh one takes its place.</summary>
public sealed class CongratulationNewChest(int chestCount = 0)
{
    /// <summary>
    /// A count of zero or less means that no chest was filled.
    /// </summary>
    public bool IsUnlocked => chestCount > 0;

    public static CongratulationNewChest CreateInstance(int chestCount) => new(chestCount);
}

public interface INewChestCongratulationGateway
{
    CongratulationNewChest GetLevelChest();

    CongratulationNewChest GetStarsChest();
}

public sealed class NewChestCongratulationGateway(IGameRecordGateway recordGateway) : INewChestCongratulationGateway
{
    /// <summary>
    /// Reads the record anew on each call; the interactor does the caching.
    /// </summary>
    public CongratulationNewChest GetLevelChest() =>
        CongratulationNewChest.CreateInstance(recordGateway.GetLastGameRecord().LevelChestCount);

    public CongratulationNewChest GetStarsChest() =>
        CongratulationNewChest.CreateInstance(recordGateway.GetLastGameRecord().StarsChestCount);
}

public interface INewChestCongratulationPresenter
{
    void PlayStarsChest();

    void PlayLevelChest();

    void Close();
}

public sealed class NewChestCongratulationPresenter(INewChestCongratulationLoader loader, NewChestCongratulationPresentation presentation)
    : INewChestCongratulationPresenter
{
    public void PlayStarsChest() => Play(presentation.StarsChest);

    public void PlayLevelChest() => Play(presentation.LevelChest);

    /// <summary>
    /// Both chests share one scene, so when both play, the second call finds the load already
    /// requested and just raises its own flag.
    /// </summary>
    private void Play(Value<bool> chest)
    {
        loader.LoadIfNotLoaded();
        chest.Value = true;
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class NewChestCongratulationPresentation : IDisposable
{
    public Value<bool> LevelChest { get; } = new();

    public Value<bool> StarsChest { get; } = new();

    public void Dispose() => Disposable.Dispose(LevelChest, StarsChest);
}

public sealed class NewChestCongratulationView : UIView<NewChestCongratulationPresentation>
{
    public required CongratulationAnimation LevelChestAnimation { get; init; }

    public required CongratulationAnimation StarsChestAnimation { get; init; }

    /// <summary>
    /// Each flag drives its own animation, so a chest that was not filled stays still.
    /// </summary>
    protected override IDisposable OnSubscribe(NewChestCongratulationPresentation presentation) => Disposable.Combine(
        presentation.LevelChest.WhenSet(LevelChestAnimation.Play),
        presentation.StarsChest.WhenSet(StarsChestAnimation.Play));
}

public sealed class NewChestCongratulationProvision : ProvisionBase
{
    /// <summary>
    /// Null until a provider sets it in OnProvide, and null again after OnUnset.
    /// </summary>
    public TimelineBindingProvider? LevelChestTimelineBinding { get; set; }

    public TimelineBindingProvider? StarsChestTimelineBinding { get; set; }
}

public sealed class NewChestCongratulationProvider : TemplateProvider<NewChestCongratulationProvision>
{
    public required TimelineBindingProvider LevelChestTimelineBinding { get; init; }

    public required TimelineBindingProvider StarsChestTimelineBinding { get; init; }

    protected override void OnProvide(NewChestCongratulationProvision provision)
    {
        base.OnProvide(provision);
        provision.LevelChestTimelineBinding = LevelChestTimelineBinding;
        provision.StarsChestTimelineBinding = StarsChestTimelineBinding;
    }

    protected override void OnUnset(NewChestCongratulationProvision provision)
    {
        base.OnUnset(provision);
        // Both are cleared together, so the provision does not hold on to bindings whose provider
        // has been unset.
        provision.LevelChestTimelineBinding = provision.StarsChestTimelineBinding = null;
    }
}

public interface INewChestCongratulationLoader : ICongratulationLoader;

public sealed class NewChestCongratulationLoader(NewChestCongratulationProvision provision)
    : CongratulationLoader<NewChestCongratulationProvision>(provision), INewChestCongratulationLoader
{
    protected override void Bind(Node instance)
    {
        // The paths must match the node names in the loaded scene. Renaming a node there means
        // changing its path here.
        ProvideTimelineBinding(instance.Find("Timeline/LevelChest"), Provision.LevelChestTimelineBinding);
        ProvideTimelineBinding(instance.Find("Timeline/StarsChest"), Provision.StarsChestTimelineBinding);
    }
}
