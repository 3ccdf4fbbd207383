using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home;
using Vantrel.Game.Home.Entrances;
using Vantrel.Game.Home.Entry;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Launch;

/// <summary>The composition root: every registration of the dependency container, in order.</summary>
public static class Program
{
    private static readonly HostLocal<ILegacySupport?> _legacySupport = new(() => null);

    public static void SetLegacySupport(ILegacySupport provider) => _legacySupport.Value = provider;

    /// <summary>Registers what the first scenes need. It runs before any scene is loaded.</summary>
    public static void Pre() => DependencyManager.Instance
        .AddSingleton<IAssetsResolver, AddressableAssetsResolver>()
        .AddBackground()
        .AddBackgroundFlowIcons();

    /// <summary>Registers everything else. It runs while the loading screen shows.</summary>
    public static void Main()
    {
        var manager = DependencyManager.Instance;

        manager
            .AddHomeEnter()
            .AddHomePlayButtonEnter()
            .AddHomePackProgress()
            .AddHomeEntrance()
            .AddTransition()
            .AddHomeCongratulation()
            .AddGameVictory()
            .AddGameGameFail();
        var legacySupport = _legacySupport.Value
            ?? throw new InvalidOperationException("The legacy support is set by a start-up hook, which has not run.");
        legacySupport.Support(manager);
        InitRequireSingleton(manager);
    }

    public static IDependencyCollection AddHomeCongratulation(this IDependencyCollection collection) => collection
        .AddHomeCongratulationTrigger()
        .AddHomeCongratulationPlayQueue()
        .AddHomeCongratulationInteractive()
        .AddHomePlayButtonCongratulation()
        .AddHomeStarsCongratulation()
        .AddHomeStarsOpenCongratulation()
        .AddHomeLevelChestCongratulation()
        .AddHomeLevelOpenCongratulation()
        .AddHomePackUnlockCongratulation()
        .AddHomePackOpenCongratulation()
        .AddHomeMagicRaceCongratulation()
        .AddHomeMagicHatCongratulation()
        .AddHomeNewChestCongratulation()
        .AddHomePigBankCongratulation()
        .AddHomePigBankOpenCongratulation()
        .AddHomeCongratulationFinish();

    /// <summary>Creates the transition gateway now, because it has to be listening before the next change of scene.</summary>
    public static void InitRequireSingleton(IDependencyScopeFactory factory)
    {
        using var scope = factory.CreateScope();
        scope.DependencyProvider.GetRequiredDependency<ITransitionGateway>();
    }
}
