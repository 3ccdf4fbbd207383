using Vantrel.Game.Core.Routing;
using Vantrel.Game.Events.Race.Logics;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>A race that is over shows its standings. The step ends when the player is done with them.</summary>
public sealed class MagicRaceFinishCongratulationController : CompleteEventController<IMagicRaceFinishCongratulationInteractor>;

public interface IMagicRaceFinishCongratulationInteractor : ICongratulationInteractor;

public sealed class MagicRaceFinishCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IMagicRaceCongratulationGateway gateway, IMagicRaceFinishCongratulationPresenter presenter)
    : AwaitCongratulationInteractor(queues), IMagicRaceFinishCongratulationInteractor
{
    protected override bool NeedCongratulations() => gateway.GetCurrentMagicRace().IsJoined && !gateway.NeedMakeWayForMagicHat();

    protected override int GetPlanPriority() => StepPriority.RaceFinish;

    protected override void OnPlanExecute()
    {
        if (gateway.GetCurrentMagicRace().IsFinished)
            presenter.Show();
        else
            Complete();
    }
}

public interface IMagicRaceFinishCongratulationPresenter
{
    void Show();
}

public sealed class MagicRaceFinishCongratulationPresenter : IMagicRaceFinishCongratulationPresenter
{
    public void Show() => Router.Current.Push(MagicRaceRoutes.Progress(MagicRaceRoutes.FromCelebration));
}

/// <summary>
/// A stand-in that opens no standings, for the scene in which the home screen is looked at alone. Nothing in the game uses it.
/// </summary>
public sealed class MagicRaceFinishCongratulationPresenterTest : IMagicRaceFinishCongratulationPresenter
{
    public void Show() { }
}
