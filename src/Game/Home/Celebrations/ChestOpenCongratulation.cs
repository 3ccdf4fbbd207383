using Vantrel.Game.Core.Messages;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// What the openings of the star chest and of the level chest share. The template brings a large chest forward, which the player
/// taps open and empties. From that tap on the chest's icon is gone from the home screen, and the step ends when it is back.
/// </summary>
public abstract class ChestOpenController<T>(bool isStarChest) : SingleScopeEffectController<T>, ICongratulationController
    where T : class, ICongratulationInteractor
{
    protected override IDisposable SubscribeOpenShow() => Broker.Default.Subscribe<ChestOpenShow>(show =>
    {
        if (show.StarOpen == isStarChest)
            HideIcon();
    });

    public void Congratulate() => Requester.Congratulate();

    protected override void OnComplete() => Requester.Complete();
}

/// <summary>The player has tapped a chest open: the star chest, or else the level chest.</summary>
public sealed record ChestOpenShow(bool StarOpen) : UIMessage<ChestOpenShow>
{
    public static ChestOpenShow CreateInstance(bool starOpen) => new(starOpen);
}

public interface IChestOpenCongratulationGateway
{
    ChestReward? GetStarChestReward();

    ChestReward? GetLevelChestReward();

    void ResetLevelChestData();

    void ResetStarChestData();

    void UpdateGoldCount();
}

/// <summary>What the two chest openings need of the profile.</summary>
public sealed class ChestOpenCongratulationGateway(IGameVictoryGateway victoryGateway) : IChestOpenCongratulationGateway
{
    public ChestReward? GetStarChestReward() => victoryGateway.GetStarChestRewards();

    public ChestReward? GetLevelChestReward() => victoryGateway.GetLevelChestRewards();

    public void ResetLevelChestData() => victoryGateway.ResetLevelChestData();

    public void ResetStarChestData() => victoryGateway.ResetStarChestData();

    public void UpdateGoldCount() => victoryGateway.UpdateGoldCount();
}

public sealed record CongratulationChestRewardResponse(ChestReward? ChestReward);

/// <summary>What the two chests hold. It never announces a change: a reward view reads it once, when it subscribes.</summary>
public sealed class ChestOpenCongratulationPresentation : ObservablePresentation<ChestOpenCongratulationPresentation>
{
    public ChestReward? StarChestReward { get; set; }

    public ChestReward? LevelChestRewards { get; set; }

    protected override ChestOpenCongratulationPresentation Presentation => this;
}

/// <summary>Empties a chest's ring and loads the template in which the chest is opened.</summary>
public abstract class ChestOpenLoader<T>(T provision) : CongratulationLoader<T>(provision) where T : BarProvision
{
    protected override void OnLoad()
    {
        Provision.ProgressBar?.Progress = 0;
        base.OnLoad();
    }

    protected override void Bind(Node instance) =>
        ProvideTimelineBinding(instance.Find("TimeLine/Dismiss"), Provision.TimelineBindingProvider);
}
