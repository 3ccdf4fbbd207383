using System.Net;

namespace Vantrel.Mediation.Configuration.Server;

/// <summary>Supplies the HTTP handler for the configuration request. Tests install one that trusts their own server.</summary>
public interface IConfigTransport
{
    /// <summary>Called on the main thread for each fetch, which disposes the handler.</summary>
    HttpMessageHandler CreateHandler(string host);
}

/// <summary>Uses the ordinary network for a real host, and answers with the built-in configuration when there is no server.</summary>
public sealed class LocalConfigTransport : IConfigTransport
{
    public HttpMessageHandler CreateHandler(string host) => host == MediationServerSettings.LocalHost
        ? new FixedAnswer(Assets.Text(MediationResources.DefaultController) ?? "")
        : new SocketsHttpHandler();

    private sealed class FixedAnswer(string body) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent(body) });
    }
}
