using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// The celebrations lead on to the start screen of the next level, unless the level just won has filled a chest. The view waits for
/// a moment and raises its event, on which the scene has the panel's controller open that screen.
/// </summary>
public sealed class CongratulationFinishController : SingleScopeController<ICongratulationsFinishInteractor>, ICongratulationController
{
    public void Congratulate() => Requester.Congratulate();

    public void OnNextLevelPanelShow() => Requester.Complete();
}

public interface ICongratulationsFinishInteractor : ICongratulationInteractor;

public sealed class NextLevelPanelInteractor(
    ICongratulationPlayQueueGateway queues, INextLevelPanelPresenter presenter, ICongratulationPrizesGateway prizes)
    : EndingCongratulationInteractor(queues), ICongratulationsFinishInteractor
{
    protected override bool NeedCongratulations() => !prizes.HaveNewPrizes();

    protected override int GetPlanPriority() => StepPriority.NextLevelPanel;

    protected override void OnPlanExecute() => presenter.Show();
}

public interface ICongratulationPrizesGateway
{
    bool HaveNewPrizes();
}

public sealed class CongratulationPrizesGateway(IGameRecordGateway recordGateway) : ICongratulationPrizesGateway
{
    public bool HaveNewPrizes() => recordGateway.GetLastGameRecord() is var record && (HasLevelChest(record) || HasStarsChest(record));

    public static bool HasLevelChest(GameRecord record) => record.LevelChestCount > 0;

    public static bool HasStarsChest(GameRecord record) => record.StarsChestCount > 0;
}

public interface INextLevelPanelPresenter
{
    void Show();
}

public sealed class NextLevelPanelPresenter(NextLevelPanelPresentation presentation) : INextLevelPanelPresenter
{
    private const float Pause = 0.4f;

    public void Show()
    {
        presentation.Delay = Pause;
        presentation.Active = true;
        presentation.Update();
    }
}

public sealed class NextLevelPanelPresentation : ObservablePresentation<NextLevelPanelPresentation>
{
    public bool Active { get; set; }

    public float Delay { get; set; }

    protected override NextLevelPanelPresentation Presentation => this;
}

public sealed class NextLevelPanelView : ObserverView<NextLevelPanelPresentation>
{
    public GameEvent ShowEvent { get; } = new();

    protected override void OnPresentationNext(NextLevelPanelPresentation presentation)
    {
        if (presentation.Active)
            this.After(presentation.Delay, ShowEvent.Invoke);
    }
}

public sealed class NextLevelPanelController : Component
{
    public const string Route = "/Progress/SelectBoosters";

    public void PushNextLevelPanel() =>
        Router.Current.Push((Route, Router.CreateQuery(("NextLevel", ReactStore.Store.Instance.Player.MainLevel.Value))));
}

/// <summary>Opens the next level's start screen at once, without naming a level. Nothing in the game uses it.</summary>
public sealed class NextLevelRouter : INextLevelPanelPresenter
{
    public void Show() => Router.Current.Push(NextLevelPanelController.Route);
}
