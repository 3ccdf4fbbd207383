namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>Tells watchers what a unit's shown ad does.</summary>
public interface IWatchable<in TCallback>
{
    void StartWatch(string unitId, TCallback callback);
    void StopWatch(string unitId, TCallback callback);
}
