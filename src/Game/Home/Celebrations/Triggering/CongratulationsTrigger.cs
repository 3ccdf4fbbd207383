namespace Vantrel.Game.Home.Celebrations.Triggering;

/// <summary>Tells the scene whether the level to be celebrated was won.</summary>
public sealed class CongratulationsTrigger(CongratulationsChannel channel) : ICongratulationsTrigger
{
    public void Set(bool value) => channel.Send(value);
}
