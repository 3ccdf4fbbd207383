namespace Vantrel.Game.Home.Records;

public interface ICongratulationsGateway
{
    int GetLastTriggerId();

    void SetLastTriggerId(int id);
}

/// <summary>Remembers for the rest of the run which game record was celebrated last.</summary>
public sealed class CongratulationsGateway : ICongratulationsGateway
{
    private int _lastTriggerId;

    public int GetLastTriggerId() => _lastTriggerId;

    public void SetLastTriggerId(int id) => _lastTriggerId = id;
}

public static class CongratulationsGatewayExtensions
{
    /// <summary>Whether the home screen must still show the state from before that record.</summary>
    public static bool IsUncelebratedWin(this ICongratulationsGateway gateway, GameRecord record) => record.IsWin && record.Id != gateway.GetLastTriggerId();
}
