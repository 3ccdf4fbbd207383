using Vantrel.Game.Core.Messages;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Opening;

/// <summary>A chest is being opened: the star chest, or else the level chest.</summary>
public sealed record ChestOpenShow(bool StarOpen) : UIMessage<ChestOpenShow>
{
    public static ChestOpenShow CreateInstance(bool starOpen) => new(starOpen);
}

/// <summary>Takes a chest's icon off the home screen while that chest is opened. The step ends when the icon is back.</summary>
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
