namespace Vantrel.Mediation.Configuration.Server;

/// <summary>Supplies the HTTP handler for the configuration request. Tests install one that trusts their own server.</summary>
public interface IConfigTransport
{
    /// <summary>Called on the main thread for each fetch, which disposes the handler.</summary>
    HttpMessageHandler CreateHandler(string host);
}
