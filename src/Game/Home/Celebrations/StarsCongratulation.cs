/*
 * Holds the whole stars step, from the decision to play to the unloading. The controller passes
 * the start and the timeline's signal to the interactor, which reads stars and chest through the
 * gateway. When its plan runs, it sends one response to the presenter, and that goes on to the
 * presentation and its view. Provider and loader meet in the provision, whose type keeps this step
 * apart from others built on the same base classes.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// The stars of the level just won fly into the star chest, whose ring grows by them. The interactor decides whether there are
/// any; the presenter loads the template; its timeline flies the stars and at last ends the step here.
/// </summary>
public sealed class StarsCongratulationController : CongratulationController<IStarsCongratulationInteractor>;

public interface IStarsCongratulationInteractor : ICongratulationInteractor;

public sealed class StarsCongratulationInteractor(
    IStarsCongratulationPresenter presenter, IStarsCongratulationGateway gateway, ICongratulationPlayQueueGateway queues)
    : AutomaticCongratulationInteractor(queues), IStarsCongratulationInteractor
{
    /// <summary>
    /// Read from the gateway at each use, so the wait decision and the response both rest on the
    /// current record.
    /// </summary>
    private int Stars => gateway.GetLastGameStars().StarsAmount;

    protected override bool NeedCongratulations() => gateway.GetLastGameStars().NeedCongratulations();

    protected override int GetPlanPriority() => StepPriority.Stars;

    /// <summary>
    /// With a result of 1, the first step that needs the player goes to the await queue; with 0 it
    /// may run beside this one. The base class asks while choosing the queue, so the mark counts
    /// only for steps that choose theirs later.
    /// </summary>
    protected override bool NeedAwait() => gateway.GetStartChest().CalculateNewChestCountByReduceProgress(Stars) > 0;

    protected override void OnPlanExecute()
    {
        // Fetched once, so the chest and its added progress in the response come from the same
        // object.
        var chest = gateway.GetStartChest();
        presenter.OnCongratulation(CongratulationChestResponse.Of(chest, chest.AddedProgress, shown: Stars));
    }

    protected override void OnPlanComplete() => presenter.Close();
}

public sealed record CongratulationStars(int StarsAmount)
{
    /// <summary>
    /// With 0 stars the step has nothing to show; a single star is enough.
    /// </summary>
    public bool NeedCongratulations() => StarsAmount > 0;
}

public interface IStarsCongratulationGateway
{
    CongratulationStars GetLastGameStars();

    Chest GetStartChest();
}

/// <summary>The last level's stars, and the star chest that already holds them.</summary>
public sealed class StarsCongratulationGateway(IGameVictoryGateway victoryGateway, IGameRecordGateway recordGateway)
    : IStarsCongratulationGateway
{
    public CongratulationStars GetLastGameStars() => new(recordGateway.GetLastGameRecord().StarsAmount);

    public Chest GetStartChest() => victoryGateway.GetStarsChest();
}

public interface IStarsCongratulationPresenter
{
    void OnCongratulation(CongratulationChestResponse response);

    void Close();
}

public sealed class StarsCongratulationPresenter(IStarsCongratulationLoader loader, StarsCongratulationPresentation presentation)
    : IStarsCongratulationPresenter
{
    public void OnCongratulation(CongratulationChestResponse response)
    {
        // Comes before Show, so the template has been requested by the time the response goes out.
        loader.LoadIfNotLoaded();
        presentation.Show(response);
    }

    public void Close() => loader.UnloadAfterStop();
}

/// <summary>
/// Passes itself as the type argument, which ties the shared fill logic to this step's own
/// presentation type.
/// </summary>
public sealed class StarsCongratulationPresentation : FillPresentation<StarsCongratulationPresentation>;

public sealed class StarsCongratulationView : FillView<StarsCongratulationPresentation>;

public sealed class StarsCongratulationProvision : CongratulationProvisionBase;

public sealed class StarsCongratulationProvider : CongratulationProvider<StarsCongratulationProvision>;

public interface IStarsCongratulationLoader : ICongratulationLoader;

/// <summary>
/// The step only sets the linger time; loading and unloading come from the base class.
/// </summary>
public sealed class StarsCongratulationLoader(StarsCongratulationProvision provision)
    : ChestFillLoader<StarsCongratulationProvision>(provision, lingerSeconds: 3), IStarsCongratulationLoader;
