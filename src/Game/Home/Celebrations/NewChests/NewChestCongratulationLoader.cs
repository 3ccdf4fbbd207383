/*
 * Binds each chest's timeline to its own node in the loaded scene. Both paths must match the node
 * names there, and the bindings come from the provision.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public sealed class NewChestCongratulationLoader(NewChestCongratulationProvision provision)
    : CongratulationLoader<NewChestCongratulationProvision>(provision), INewChestCongratulationLoader
{
    protected override void Bind(Node instance)
    {
        ProvideTimelineBinding(instance.Find("Timeline/LevelChest"), Provision.LevelChestTimelineBinding);
        ProvideTimelineBinding(instance.Find("Timeline/StarsChest"), Provision.StarsChestTimelineBinding);
    }
}
