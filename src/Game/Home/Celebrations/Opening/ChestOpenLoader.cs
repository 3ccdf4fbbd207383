using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Opening;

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
