/*
 * Fills a dependency collection with scoped gateways and presenters, so that the home screen's
 * flows can depend on interfaces alone. Support.Init hands an instance to Program as a start-up
 * hook, ahead of Program.Main.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Celebrations.Closing.Hats;
using Vantrel.Game.Home.Celebrations.Racing;
using Vantrel.Game.Home.Celebrations.Racing.Finishing;
using Vantrel.Game.Home.Celebrations.Racing.Opening;
using Vantrel.Game.Home.ChestEntrances;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Launch;

/// <summary>Registers the bridges between the home screen's flows and the profile and routed screens.</summary>
public sealed class LegacyProvider : ILegacySupport
{
    /// <summary>
    /// GameVictoryInteractor takes IGameVictoryGateway in its constructor, and AddGameVictory does
    /// not register that gateway, so the entry here is what lets the interactor be built.
    /// </summary>
    public void Support(IDependencyCollection collection) => collection
        .AddScoped<IMagicRaceOpenCongratulationPresenter, MagicRaceOpenCongratulationPresenter>()
        .AddScoped<IMagicHatCongratulationPresenter, MagicHatCongratulationPresenter>()
        .AddScoped<IMagicRaceFinishCongratulationPresenter, MagicRaceFinishCongratulationPresenter>()
        .AddScoped<IGameVictoryGateway, GameVictoryGateway>()
        .AddScoped<IMagicRaceCongratulationGateway, MagicRaceCongratulationGateway>()
        .AddScoped<IMagicHatCongratulationGateway, MagicHatCongratulationGateway>()
        .AddScoped<ICollectChestGateway, CollectChestGateway>();
}
