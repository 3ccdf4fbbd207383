using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// The piggy bank's dialog opens by itself when the pig is first fed, first half full and first full. The step ends the first time
/// that the dialog closes.
/// </summary>
public sealed class PigBankOpenCongratulationController
    : SingleScopeController<IPigBankOpenCongratulationInteractor>, ICongratulationController
{
    private readonly SerialSlot _subscription = new();

    protected override void OnEnable() => _subscription.Current = Broker.Default.Subscribe<PigBankCloseMessage>(_ =>
    {
        _subscription.Clear();
        Requester.Complete();
    });

    public void Congratulate() => Requester.Congratulate();

    protected override void OnDisable() => _subscription.Clear();
}

public interface IPigBankOpenCongratulationInteractor : ICongratulationInteractor;

public sealed class PigBankOpenCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IPigBankOpenCongratulationPresenter presenter)
    : AwaitCongratulationInteractor(queues), IPigBankOpenCongratulationInteractor
{
    /// <summary>Finds the first notice that is due and marks it as shown right away. A level brings one notice at most.</summary>
    protected override bool NeedCongratulations()
    {
        var bank = PigBankManager.Default;
        Action? markShown = bank switch
        {
            { IncrementAmount: <= 0 } => null,
            { IsFirstSettle: true } => bank.MarkSettlement,
            { IsFirstOverHalf: true } => bank.MarkFirstOverHalf,
            { IsFirstFull: true } => bank.MarkFirstFull,
            _ => null,
        };
        markShown?.Invoke();
        return markShown is not null;
    }

    protected override int GetPlanPriority() => StepPriority.PigBankOpen;

    protected override void OnPlanExecute() => presenter.OnCongratulation();

    protected override void OnPlanComplete() => presenter.Close();
}

public interface IPigBankOpenCongratulationPresenter
{
    void OnCongratulation();

    void Close();
}

public sealed class PigBankOpenCongratulationPresenter(
    IPigBankOpenCongratulationLoader loader, PigBankOpenCongratulationPresentation presentation)
    : IPigBankOpenCongratulationPresenter
{
    public void OnCongratulation()
    {
        loader.LoadIfNotLoaded();
        presentation.Update();
    }

    public void Close() => loader.UnloadAfterStop();
}

/// <summary>It stays empty; an update only says that the notice has opened.</summary>
public sealed class PigBankOpenCongratulationPresentation : FillPresentation<PigBankOpenCongratulationPresentation>;

public sealed class PigBankOpenCongratulationProvision : ProvisionBase;

public sealed class PigBankOpenCongratulationProvider : TemplateProvider<PigBankOpenCongratulationProvision>;

public interface IPigBankOpenCongratulationLoader : ICongratulationLoader;

/// <summary>Puts the dialog beside the anchor, and so above all other celebrations.</summary>
public sealed class PigBankOpenCongratulationLoader(PigBankOpenCongratulationProvision provision)
    : CongratulationLoader<PigBankOpenCongratulationProvision>(provision, lingerSeconds: 3), IPigBankOpenCongratulationLoader
{
    protected override Node? Parent => Provision.LoadAnchor?.Parent;

    protected override void Bind(Node instance) { }
}
