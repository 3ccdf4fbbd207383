/*
 * Covers the whole coin drop, from planning to unloading. The interactor reads the bank, works out
 * the balance before the level and passes it on; the presenter loads the content and starts the
 * shared fill presentation, which the view displays. The loader binds the timeline to the bar that
 * the provision carries, and unloads when the plan completes.
 */
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>The coins that the level just won has earned drop into the piggy bank, and its ring grows by them.</summary>
public sealed class PigCongratulationController : CongratulationController<IPigBankCongratulationInteractor>;

public interface IPigBankCongratulationInteractor : ICongratulationInteractor;

public sealed class PigBankCongratulationInteractor(ICongratulationPlayQueueGateway queues, IPigBankCongratulationPresenter presenter)
    : AutomaticCongratulationInteractor(queues), IPigBankCongratulationInteractor
{
    /// <summary>
    /// A level that added nothing, with an increment of 0, plans no step.
    /// </summary>
    protected override bool NeedCongratulations() => CongratulationPigBank.Current.IncrementAmount > 0;

    protected override int GetPlanPriority() => StepPriority.PigBank;

    protected override bool NeedAwait() => true;

    protected override void OnPlanExecute()
    {
        // Read again here and not kept from planning, so the values are those at the time of
        // execution.
        var (progress, added) = CongratulationPigBank.Current;
        // The balance already includes the new coins, so they are taken off to find the start: 50
        // with 10 added fills from 40.
        presenter.OnCongratulation(new(PigBankManager.FullAmount, progress - added, added));
    }

    protected override void OnPlanComplete() => presenter.Close();
}

/// <summary>What a level has put into the piggy bank.</summary>
public sealed record CongratulationPigBank(int Progress, int IncrementAmount)
{
    /// <summary>
    /// Not cached: each access copies the manager's two numbers into a new record, which later
    /// changes to the bank do not touch.
    /// </summary>
    public static CongratulationPigBank Current => new(PigBankManager.Default.Progress, PigBankManager.Default.IncrementAmount);
}

/// <summary>
/// PreviousProgressValue leaves out the new coins; with AddProgressValue it sums to the current
/// balance.
/// </summary>
public sealed record CongratulationPigBankResponse(int UnlockRequired, int PreviousProgressValue, int AddProgressValue);

public interface IPigBankCongratulationPresenter
{
    void OnCongratulation(CongratulationPigBankResponse response);

    void Close();
}

public sealed class PigBankCongratulationPresenter(IPigBankCongratulationLoader loader, PigBankCongratulationPresentation presentation)
    : IPigBankCongratulationPresenter
{
    public void OnCongratulation(CongratulationPigBankResponse response)
    {
        loader.LoadIfNotLoaded();
        var added = response.AddProgressValue;
        // The same number is both the tip and the fill's length, so the two cannot disagree.
        presentation.Show(tip: added, response.PreviousProgressValue, added, response.UnlockRequired);
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class PigBankCongratulationPresentation : FillPresentation<PigBankCongratulationPresentation>;

public sealed class PigBankCongratulationView : FillView<PigBankCongratulationPresentation>
{
    /// <summary>
    /// Set in code, so this replaces whatever value the animation held before validation.
    /// </summary>
    protected override void Validate() => CongratulationAnimation.ResetWhenAppend = true;
}

public sealed class PigBankCongratulationProvision : BarProvision;

public sealed class PigBankCongratulationProvider : BarProvider<PigBankCongratulationProvision>;

public interface IPigBankCongratulationLoader : ICongratulationLoader;

public sealed class PigBankCongratulationLoader(PigBankCongratulationProvision provision)
    : CongratulationLoader<PigBankCongratulationProvision>(provision, lingerSeconds: 3), IPigBankCongratulationLoader
{
    protected override void Bind(Node instance)
    {
        // The provider may be null; then both edits are skipped and null is passed on to the
        // binding.
        var bindings = Provision.TimelineBindingProvider;
        // The list belongs to the provision and outlives one binding, so an older entry for the
        // bar is removed before the current one is added.
        bindings?.References.RemoveAll(reference => reference.Id == ProgressFillAnimation.BarReference);
        bindings?.References.Add(new(ProgressFillAnimation.BarReference, Provision.ProgressBar));
        ProvideTimelineBinding(instance, bindings);
    }
}
