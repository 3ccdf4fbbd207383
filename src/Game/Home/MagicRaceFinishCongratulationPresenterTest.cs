using Vantrel.Game.Home.Celebrations.Racing.Finishing;

namespace Vantrel.Game.Home;

/// <summary>A stand-in that opens no standings, for the scene in which the home screen is looked at alone.</summary>
public sealed class MagicRaceFinishCongratulationPresenterTest : IMagicRaceFinishCongratulationPresenter
{
    public void Show() { }
}
