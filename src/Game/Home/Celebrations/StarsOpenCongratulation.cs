/*
 * Plays the opening of a star chest that has rewards. The interactor takes the reward from the
 * gateway and hands it to the presenter, which stores it in the shared presentation and loads the
 * screen. On completion the chest data is reset and the screen closed. As a step that needs the
 * player, it keeps the default NeedAwait, so later steps of its kind wait for it.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>The player opens a full star chest, and then the next one begins.</summary>
public sealed class StarOpenCongratulationController() : ChestOpenController<IStarsOpenCongratulationInteractor>(isStarChest: true);

public interface IStarsOpenCongratulationInteractor : ICongratulationInteractor;

public sealed class StarsOpenCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IStarsOpenCongratulationPresenter presenter, IChestOpenCongratulationGateway gateway)
    : AwaitCongratulationInteractor(queues), IStarsOpenCongratulationInteractor
{
    /// <summary>
    /// A missing reward and one without items both fail the pattern, so the step is skipped.
    /// </summary>
    protected override bool NeedCongratulations() => gateway.GetStarChestReward() is { ChestItems.Count: > 0 };

    protected override int GetPlanPriority() => StepPriority.StarsOpen;

    protected override void OnPlanExecute()
    {
        presenter.Congratulation(new(gateway.GetStarChestReward()));
        gateway.UpdateGoldCount();
    }

    protected override void OnPlanComplete()
    {
        // Left until the end, because OnPlanExecute still reads the reward through the same
        // gateway.
        gateway.ResetStarChestData();
        presenter.Close();
    }
}

public interface IStarsOpenCongratulationPresenter
{
    void Congratulation(CongratulationChestRewardResponse response);

    void Close();
}

public sealed class StarsOpenCongratulationPresenter(
    IStarsOpenCongratulationLoader loader, ChestOpenCongratulationPresentation presentation)
    : IStarsOpenCongratulationPresenter
{
    public void Congratulation(CongratulationChestRewardResponse response)
    {
        // Set before loading, so that the reward is already there when the loaded view looks for
        // it; without one, StarsChestOpenRewardView would keep its earlier items.
        presentation.StarChestReward = response.ChestReward;
        loader.LoadIfNotLoaded();
    }

    public void Close() => loader.UnloadAfterStop();
}

/// <summary>
/// Carries the home screen's progress bar from the provider to the loader.
/// </summary>
public sealed class StarsOpenCongratulationProvision : BarProvision;

public sealed class StarsOpenCongratulationProvider : BarProvider<StarsOpenCongratulationProvision>;

public interface IStarsOpenCongratulationLoader : ICongratulationLoader;

public sealed class StarsOpenCongratulationLoader(StarsOpenCongratulationProvision provision)
    : ChestOpenLoader<StarsOpenCongratulationProvision>(provision), IStarsOpenCongratulationLoader;
