/*
 * Shows the progress toward the next pack that the last game record holds, as an automatic step in
 * the celebration queue. The interactor combines the record's pack data with the pack levels, the
 * presenter turns them into a share of the bar and flags for its ending, and the view copies these
 * to the animation and plays it. The gateway reads the record again on each call, so the checks
 * and the execution rest on the same source. The template is loaded on execution and unloaded on
 * completion.
 */
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// The bar toward the next pack grows by the level just won. A bar that becomes full starts anew, or goes away after the last pack.
/// </summary>
public sealed class PackUnlockCongratulationController : CongratulationController<IPackUnlockCongratulationInteractor>;

public interface IPackUnlockCongratulationInteractor : ICongratulationInteractor;

public sealed class PackUnlockCongratulationInteractor(
    IPackUnlockCongratulationPresenter presenter,
    ICongratulationPlayQueueGateway queues,
    IPackCongratulationGateway gateway,
    IPackProgressDataGateway packs)
    : AutomaticCongratulationInteractor(queues), IPackUnlockCongratulationInteractor
{
    protected override bool NeedCongratulations() => gateway.GetCurrentPack().HasProgress;

    protected override int GetPlanPriority() => StepPriority.PackUnlock;

    /// <summary>
    /// Only a level that completes a pack makes the step ask to be awaited. The same flag decides
    /// whether the pack's opening is needed.
    /// </summary>
    protected override bool NeedAwait() => gateway.GetCurrentPack().IsUnlocked;

    protected override void OnPlanExecute()
    {
        var pack = gateway.GetCurrentPack();
        var goal = packs.GetNextPackLevel(pack.LevelId);
        // The cost is the distance between two pack levels. If the next one is 20 and the last one
        // 10, the cost is 10, whatever level between them was just won.
        var unlockCost = goal - packs.GetLastPackLevel(pack.LevelId);
        // Asking from one level past the goal, 21 for a goal of 20, looks for the pack after the
        // current one.
        presenter.OnCongratulation(new(pack.Progress, pack.IsUnlocked, unlockCost, packs.GetNextPackLevel(goal + 1)));
    }

    protected override void OnPlanComplete() => presenter.Close();
}

/// <summary>What the last level did for the next pack.</summary>
public sealed record CongratulationPack(bool IsUnlocked, int Progress, int LevelId)
{
    /// <summary>
    /// Progress of 0 or less counts as none, and the step is then skipped.
    /// </summary>
    public bool HasProgress => Progress > 0;
}

public interface IPackCongratulationGateway
{
    CongratulationPack GetCurrentPack();
}

public sealed class PackCongratulationGateway(IGameRecordGateway recordGateway) : IPackCongratulationGateway
{
    public CongratulationPack GetCurrentPack()
    {
        var record = recordGateway.GetLastGameRecord();
        return new(record.IsPackUnlocked, record.PackProgress, record.LevelId);
    }
}

/// <param name="Progress">The levels that were added.</param>
/// <param name="IsUnlocked">Whether they completed the pack.</param>
/// <param name="UnlockCost">The levels that the pack spans.</param>
/// <param name="NextPackLevel">The level that opens the pack after it; 0 when there is none.</param>
public sealed record PackUnlockResponse(int Progress, bool IsUnlocked, int UnlockCost, int NextPackLevel);

public interface IPackUnlockCongratulationPresenter
{
    void OnCongratulation(PackUnlockResponse response);

    void Close();
}

public sealed class PackUnlockCongratulationPresenter(
    IPackUnlockCongratulationLoader loader, PackUnlockCongratulationPresentation presentation)
    : IPackUnlockCongratulationPresenter
{
    public void OnCongratulation(PackUnlockResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.IsPlaying = true;
        // The cast makes this a floating-point division: 1 level of 4 gives 0.25, where integer
        // division would give 0. The cost has to be above 0 for the share to have a meaning.
        presentation.Progress = (float)response.Progress / response.UnlockCost;
        // Both conditions must hold: a completed pack with a next level of 0 hides the bar, while
        // one with a next level of 30 leaves it visible. ResetProgressBar is true in both cases.
        presentation.HideProgressBar = response is { IsUnlocked: true, NextPackLevel: <= 0 };
        presentation.ResetProgressBar = response.IsUnlocked;
        presentation.NextPackLevel = response.NextPackLevel;
        // The properties are plain and announce nothing when set, so the update comes after the
        // last of them; otherwise observers would get a mix of new and old values.
        presentation.Update();
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class PackUnlockCongratulationPresentation : ObservablePresentation<PackUnlockCongratulationPresentation>
{
    public bool IsPlaying { get; set; }

    /// <summary>The share of the bar that is added.</summary>
    public float Progress { get; set; }

    public bool HideProgressBar { get; set; }

    public bool ResetProgressBar { get; set; }

    public int NextPackLevel { get; set; }

    protected override PackUnlockCongratulationPresentation Presentation => this;
}

public sealed class PackUnlockCongratulationView : ObserverView<PackUnlockCongratulationPresentation>
{
    public required PackUnlockCongratulationAnimation PackUnlockAnimation { get; init; }

    protected override void OnPresentationNext(PackUnlockCongratulationPresentation presentation)
    {
        // Ignores a presentation that still holds only its defaults, which would otherwise play
        // the timeline with nothing to fill.
        if (!presentation.IsPlaying)
            return;

        // The values go in before Play because the animation reads them when its signal arrives
        // during the timeline.
        PackUnlockAnimation.FillProgress = presentation.Progress;
        PackUnlockAnimation.HideProgressBar = presentation.HideProgressBar;
        PackUnlockAnimation.ResetProgressBar = presentation.ResetProgressBar;
        PackUnlockAnimation.NextPackLevel = presentation.NextPackLevel;
        PackUnlockAnimation.Play();
    }
}

public sealed class PackUnlockCongratulationProvision : CongratulationProvisionBase;

public sealed class PackUnlockCongratulationProvider : CongratulationProvider<PackUnlockCongratulationProvision>;

public interface IPackUnlockCongratulationLoader : ICongratulationLoader;

public sealed class PackUnlockCongratulationLoader(PackUnlockCongratulationProvision provision)
    : CongratulationLoader<PackUnlockCongratulationProvision>(provision), IPackUnlockCongratulationLoader
{
    /// <summary>
    /// Binds the template's root itself, whereas the pack's opening binds a child that it finds by
    /// path.
    /// </summary>
    protected override void Bind(Node instance) => ProvideTimelineBinding(instance, Provision.TimelineBindingProvider);
}
