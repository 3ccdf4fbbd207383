using Vantrel.Game.Home.Entry.PlayButtons;

namespace Vantrel.Game.Home.Celebrations.Triggering;

/// <summary>Keeps the play button from calling for attention during a celebration.</summary>
public sealed class PlayButtonCongratulationInteractor(IPlayButtonEnterGateway gateway) : IPlayButtonCongratulationInteractor
{
    public void Disable()
    {
        var condition = gateway.GetCondition();
        condition.NeedPlay = false;
        gateway.SaveCondition(condition);
    }
}
