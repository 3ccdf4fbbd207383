using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Entrances;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Launch;

/// <summary>
/// Gives the flows of the home screen their way to the profile and to the routed screens, which are older than they are.
/// </summary>
public static class Support
{
    /// <summary>A start-up hook. It runs before <see cref="Program.Main"/>, which needs the provider that it sets.</summary>
    public static void Init() => Program.SetLegacySupport(new LegacyProvider());
}

public interface ILegacySupport
{
    void Support(IDependencyCollection collection);
}

public sealed class LegacyProvider : ILegacySupport
{
    public void Support(IDependencyCollection collection) => collection
        .AddScoped<IMagicRaceOpenCongratulationPresenter, MagicRaceOpenCongratulationPresenter>()
        .AddScoped<IMagicHatCongratulationPresenter, MagicHatCongratulationPresenter>()
        .AddScoped<IMagicRaceFinishCongratulationPresenter, MagicRaceFinishCongratulationPresenter>()
        .AddScoped<IGameVictoryGateway, GameVictoryGateway>()
        .AddScoped<IMagicRaceCongratulationGateway, MagicRaceCongratulationGateway>()
        .AddScoped<IMagicHatCongratulationGateway, MagicHatCongratulationGateway>()
        .AddScoped<ICollectChestGateway, CollectChestGateway>();
}
