/*
 * Plays the opening of a level chest whose reward holds items. The interactor updates the gold
 * count and hands the reward to the presenter, which stores it in the chest opening presentation
 * and loads the scene. When the step completes, the level chest data is reset and the scene is
 * unloaded. The provision type links the provider to the loader.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>The player opens a full level chest, and then the next one begins.</summary>
public sealed class LevelOpenCongratulationController() : ChestOpenController<ILevelOpenCongratulationInteractor>(isStarChest: false);

public interface ILevelOpenCongratulationInteractor : ICongratulationInteractor;

public sealed class LevelOpenCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, ILevelOpenCongratulationPresenter presenter, IChestOpenCongratulationGateway gateway)
    : AwaitCongratulationInteractor(queues), ILevelOpenCongratulationInteractor
{
    /// <summary>
    /// The pattern also fails on a null reward, so neither a missing reward nor an empty one plans
    /// the step.
    /// </summary>
    protected override bool NeedCongratulations() => gateway.GetLevelChestReward() is { ChestItems.Count: > 0 };

    protected override int GetPlanPriority() => StepPriority.LevelOpen;

    protected override void OnPlanExecute()
    {
        gateway.UpdateGoldCount();
        presenter.Congratulation(new(gateway.GetLevelChestReward()));
    }

    protected override void OnPlanComplete()
    {
        // The reward is read at planning and again at execution, so the reset has to come after
        // both.
        gateway.ResetLevelChestData();
        presenter.Close();
    }
}

public interface ILevelOpenCongratulationPresenter
{
    void Congratulation(CongratulationChestRewardResponse response);

    void Close();
}

public sealed class LevelOpenCongratulationPresenter(
    ILevelOpenCongratulationLoader loader, ChestOpenCongratulationPresentation presentation)
    : ILevelOpenCongratulationPresenter
{
    public void Congratulation(CongratulationChestRewardResponse response)
    {
        // Set before loading, so that a view which subscribes as it loads already finds the
        // rewards.
        presentation.LevelChestRewards = response.ChestReward;
        loader.LoadIfNotLoaded();
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class LevelOpenCongratulationProvision : BarProvision;

public sealed class LevelOpenCongratulationProvider : BarProvider<LevelOpenCongratulationProvision>;

public interface ILevelOpenCongratulationLoader : ICongratulationLoader;

public sealed class LevelOpenCongratulationLoader(LevelOpenCongratulationProvision provision)
    : ChestOpenLoader<LevelOpenCongratulationProvision>(provision), ILevelOpenCongratulationLoader;
