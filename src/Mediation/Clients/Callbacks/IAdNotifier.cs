namespace Vantrel.Mediation.Clients.Callbacks;

/// <summary>Tells a network that its unit has won a load. Losses are never told.</summary>
public interface IAdNotifier
{
    void NotifyWin(string unitId);
}
