using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// The ring around the level chest grows by the level just won. The home scene starts this controller; the interactor decides
/// whether there is something to show and when; the presenter then loads the template, whose view fills the ring.
/// </summary>
public sealed class LevelChestCongratulationController : CongratulationController<ILevelChestCongratulationInteractor>;

public interface ILevelChestCongratulationInteractor : ICongratulationInteractor;

public sealed class LevelChestCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, ILevelChestCongratulationPresenter presenter, ILevelChestCongratulationGateway gateway)
    : AutomaticCongratulationInteractor(queues), ILevelChestCongratulationInteractor
{
    private int Added => gateway.GetLastGameLevelChest().Progress;

    protected override bool NeedCongratulations() => gateway.GetLastGameLevelChest().NeedCongratulations();

    protected override int GetPlanPriority() => StepPriority.LevelChest;

    /// <summary>A chest that has just become full will want the player's tap.</summary>
    protected override bool NeedAwait() => gateway.GetPlayerLevelChest().CalculateNewChestCountByReduceProgress(Added) > 0;

    protected override void OnPlanExecute() =>
        presenter.OnCongratulation(CongratulationChestResponse.Of(gateway.GetPlayerLevelChest(), Added, shown: Added));

    protected override void OnPlanComplete() => presenter.Close();
}

/// <summary>The level chests that a level has filled, and its step toward the next.</summary>
public sealed record CongratulationLevelChest(int Count, int Progress)
{
    public bool NeedCongratulations() => Progress > 0;
}

public interface ILevelChestCongratulationGateway
{
    CongratulationLevelChest GetLastGameLevelChest();

    Chest GetPlayerLevelChest();
}

public sealed class LevelChestCongratulationGateway(IGameVictoryGateway victoryGateway, IGameRecordGateway recordGateway)
    : ILevelChestCongratulationGateway
{
    public CongratulationLevelChest GetLastGameLevelChest() => new(recordGateway.GetLastGameRecord().LevelChestCount, Progress: 1);

    public Chest GetPlayerLevelChest() => victoryGateway.GetLevelChest();
}

public interface ILevelChestCongratulationPresenter
{
    void OnCongratulation(CongratulationChestResponse response);

    void Close();
}

public sealed class LevelChestCongratulationPresenter(
    ILevelChestCongratulationLoader loader, LevelChestCongratulationPresentation presentation)
    : ILevelChestCongratulationPresenter
{
    public void OnCongratulation(CongratulationChestResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.Show(response);
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class LevelChestCongratulationPresentation : FillPresentation<LevelChestCongratulationPresentation>;

public sealed class LevelChestCongratulationView : FillView<LevelChestCongratulationPresentation>;

// The template, which the scene provides and the loader takes.

public sealed class LevelChestCongratulationProvision : CongratulationProvisionBase;

public sealed class LevelChestCongratulationProvider : CongratulationProvider<LevelChestCongratulationProvision>;

public interface ILevelChestCongratulationLoader : ICongratulationLoader;

public sealed class LevelChestCongratulationLoader(LevelChestCongratulationProvision provision)
    : ChestFillLoader<LevelChestCongratulationProvision>(provision, lingerSeconds: 1), ILevelChestCongratulationLoader;
