using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Celebrations;

namespace Vantrel.Game.Home;

/// <summary>
/// The scope of the scene in which the home screen is looked at alone. It registers the flows itself and replaces
/// one of the game's registrations, so it must never be opened in a running game. Nothing in the game uses it.
/// </summary>
public sealed class HomeUISceneDependencyManager : DependencyScope
{
    private bool _isInitialized;

    public override IDependencyProvider GetDependencyProvider()
    {
        if (!_isInitialized)
            Init();
        return base.GetDependencyProvider();
    }

    public void Init()
    {
        _isInitialized = true;
        DependencyManager.Instance
            .AddHomeEnter()
            .AddHomePackProgress()
            .AddHomeCongratulationPlayQueue()
            .AddHomeStarsCongratulation()
            .AddHomeStarsOpenCongratulation()
            .AddHomeLevelChestCongratulation()
            .AddHomeLevelOpenCongratulation()
            .AddHomePackUnlockCongratulation()
            .AddHomePackOpenCongratulation()
            .AddHomeMagicRaceCongratulation()
            .AddHomeMagicHatCongratulation()
            .AddHomePigBankCongratulation()
            .AddHomePigBankOpenCongratulation()
            .AddScoped<IMagicRaceFinishCongratulationPresenter, MagicRaceFinishCongratulationPresenterTest>()
            .AddHomeCongratulationInteractive();
    }
}
