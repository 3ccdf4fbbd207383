namespace Vantrel.Game.Home.Records;

/// <summary>Remembers for the rest of the run which game record was celebrated last.</summary>
public sealed class CongratulationsGateway : ICongratulationsGateway
{
    private int _lastTriggerId;

    public int GetLastTriggerId() => _lastTriggerId;

    public void SetLastTriggerId(int id) => _lastTriggerId = id;
}
