/*
 * Runs the opening of an unlocked pack as a queued step that the player drives. The controller
 * listens to two scriptable events while it is enabled and forwards them to the interactor, which
 * records each stage reached and tells the presenter. The second tap does not itself finish the
 * step: OnComplete asks the interactor to complete, and the display closes in OnPlanComplete.
 */
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// The player unwraps a new pack with one tap and puts it away with another. This controller passes those taps on, and takes the
/// pack's icon off the home screen meanwhile.
/// </summary>
public sealed class PackOpenCongratulationController
    : SingleScopeEffectController<IPackOpenCongratulationInteractor>, ICongratulationController
{
    public required ScriptableEvent TapToOpenEvent { get; init; }

    public required ScriptableEvent TapToContinueEvent { get; init; }

    protected override void OnEnable()
    {
        base.OnEnable();
        TapToOpenEvent.RaiseEvent += OnTapToOpen;
        TapToContinueEvent.RaiseEvent += OnTapToContinue;
    }

    protected override IDisposable SubscribeOpenShow() => Broker.Default.Subscribe<PackOpenShow>(_ => HideIcon());

    public void Congratulate() => Requester.Congratulate();

    private void OnTapToOpen(object? sender, EventArgs arguments)
    {
        Log.Info("TapToOpen");
        Requester.TapToOpen();
    }

    private void OnTapToContinue(object? sender, EventArgs arguments)
    {
        Log.Info("TapToContinue");
        Requester.TapToContinue();
    }

    protected override void OnComplete() => Requester.Complete();

    protected override void OnDisable()
    {
        base.OnDisable();
        // Mirrors OnEnable. Without the removal, a disabled controller would still forward taps,
        // and enabling it again would forward each tap twice.
        TapToOpenEvent.RaiseEvent -= OnTapToOpen;
        TapToContinueEvent.RaiseEvent -= OnTapToContinue;
    }
}

/// <summary>The pack has left its place on the home screen.</summary>
public sealed record PackOpenShow : UIMessage<PackOpenShow>
{
    public static PackOpenShow CreateInstance() => new();
}

public interface IPackOpenCongratulationInteractor : ICongratulationInteractor
{
    void TapToOpen();

    void TapToContinue();
}

/// <summary>Lets each tap count only when its turn has come.</summary>
public sealed class PackOpenCongratulationInteractor(
    IPackOpenCongratulationPresenter presenter, ICongratulationPlayQueueGateway queues, IPackCongratulationGateway gateway)
    : AwaitCongratulationInteractor(queues), IPackOpenCongratulationInteractor
{
    public bool IsCongratulated { get; private set; }

    public bool IsOpened { get; private set; }

    public bool IsContinued { get; private set; }

    /// <summary>
    /// A pack that gained progress but is not yet complete does not start this step.
    /// </summary>
    protected override bool NeedCongratulations() => gateway.GetCurrentPack().IsUnlocked;

    protected override int GetPlanPriority() => StepPriority.PackOpen;

    protected override void OnPlanExecute()
    {
        IsCongratulated = true;
        presenter.OnCongratulation();
    }

    public void TapToOpen()
    {
        // A tap that comes before OnPlanExecute is dropped, since the presenter has not yet been
        // asked to load anything.
        if (!IsCongratulated)
            return;

        IsOpened = true;
        presenter.OnTapToOpen();
    }

    public void TapToContinue()
    {
        // IsOpened can only become true after IsCongratulated, so this one check covers both
        // earlier stages: a continue tap straight after the pack is shown does nothing.
        if (!IsOpened)
            return;

        IsContinued = true;
        presenter.OnTapToContinue();
    }

    protected override void OnPlanComplete() => presenter.Close();
}
