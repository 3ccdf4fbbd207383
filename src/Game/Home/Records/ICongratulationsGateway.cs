/*
 * Reads and replaces the id of the last trigger.
 */
namespace Vantrel.Game.Home.Records;

public interface ICongratulationsGateway
{
    int GetLastTriggerId();

    void SetLastTriggerId(int id);
}
