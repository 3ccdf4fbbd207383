namespace Vantrel.Game.Boosters.Skills;

/// <summary>Shows a skill. The game has carried it out at the tap, but the player sees it only when the merge has ended.</summary>
public interface IEffectLogic
{
    /// <summary>Is cancelled when the play ends.</summary>
    CancellationToken CancellationToken { set; }

    IDisposable Register(Broker messageReceiver);

    /// <summary>Forgets a skill that is still waiting for its merge to end.</summary>
    void Disarm();
}
