using Vantrel.Game.Home.Celebrations.Racing.Finishing;

namespace Vantrel.Game.Home;

/// <summary>Opens no standings.</summary>
public sealed class MagicRaceFinishCongratulationPresenterTest : IMagicRaceFinishCongratulationPresenter
{
    public void Show() { }
}
