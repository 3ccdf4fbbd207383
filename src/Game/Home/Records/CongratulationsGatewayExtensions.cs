namespace Vantrel.Game.Home.Records;

public static class CongratulationsGatewayExtensions
{
    /// <summary>Whether the home screen must still show the state from before that record.</summary>
    public static bool IsUncelebratedWin(this ICongratulationsGateway gateway, GameRecord record) =>
        record.IsWin && record.Id != gateway.GetLastTriggerId();
}
