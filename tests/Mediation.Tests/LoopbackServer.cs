/*
 * Serves one set answer over TLS on a loopback port and hands out the client handler that accepts
 * its certificate. The constructor starts listening and runs Serve in the background, which takes
 * connections one after another; Respond notes the request line and replies with Answer. A test
 * sets Answer, points the configuration at Host and reads RequestLines. Dispose stops the listener
 * and thereby ends the loop.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Vantrel.Mediation.Configuration.Server;

namespace Vantrel.Mediation.Tests;

/// <summary>A configuration server over HTTPS on this machine. As a transport it trusts its own certificate and no other.</summary>
internal sealed class LoopbackServer : IConfigTransport, IDisposable
{
    /// <summary>
    /// Made once and shared by all servers of the process, so a handler from one also accepts
    /// another.
    /// </summary>
    private static readonly X509Certificate2 _certificate = MakeCertificate();

    /// <summary>
    /// Port 0 lets the system choose a free port, which Host can name only after Start.
    /// </summary>
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);

    public LoopbackServer()
    {
        _listener.Start();
        _ = Task.Run(Serve);
    }

    public string Host => $"{_listener.LocalEndpoint}";
    /// <summary>
    /// Filled by the background task while the test reads it, hence a concurrent queue.
    /// </summary>
    public ConcurrentQueue<string> RequestLines { get; } = [];

    /// <summary>Status 0 drops the connection.</summary>
    public (int Status, string Body) Answer { get; set; }

    private static X509Certificate2 MakeCertificate()
    {
        var request = new CertificateRequest("CN=loopback", ECDsa.Create(ECCurve.NamedCurves.nistP256), HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        // Clients connect by address and not by name, so the address itself must be in the
        // certificate or the name check fails.
        names.AddIpAddress(IPAddress.Loopback);
        request.CertificateExtensions.Add(names.Build());
        // Valid from 1970 to 2170, so the date of the machine hardly matters.
        using var made = request.CreateSelfSigned(DateTimeOffset.UnixEpoch, DateTimeOffset.UnixEpoch.AddYears(200));
        // Not every system can serve with a key that has never been stored.
        return X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pkcs12), null);
    }

    public HttpMessageHandler CreateHandler(string host) => new SocketsHttpHandler
    {
        UseProxy = false,
        SslOptions =
        {
            CertificateChainPolicy = new X509ChainPolicy
            {
                TrustMode = X509ChainTrustMode.CustomRootTrust,
                CustomTrustStore = { _certificate },
                RevocationMode = X509RevocationMode.NoCheck,
            },
        },
    };

    private async Task Serve()
    {
        try
        {
            while (true)
                await Respond(await _listener.AcceptTcpClientAsync());
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException or InvalidOperationException)
        {
            // The listener was stopped.
        }
    }

    private async Task Respond(TcpClient client)
    {
        try
        {
            await using var stream = new SslStream(client.GetStream());
            await stream.AuthenticateAsServerAsync(_certificate);
            using var reader = new StreamReader(stream, leaveOpen: true);
            // Stops at the empty line that ends the headers, or at null if the client hangs up. A
            // body is not read, which is enough for GET.
            for (var line = await reader.ReadLineAsync(); line is { Length: > 0 }; line = await reader.ReadLineAsync())
            {
                if (line.StartsWith("GET "))
                    RequestLines.Enqueue(line);
            }

            // Also the state before a test sets Answer: the default status is 0, so the stream
            // closes without a reply.
            if (Answer is ( > 0 and var status, var body))
            {
                // The length counts bytes, not characters: an é is one character but two bytes in
                // UTF-8, and too small a number would cut the body short.
                var answer = $"HTTP/1.1 {status} X\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\n\r\n{body}";
                await stream.WriteAsync(Encoding.UTF8.GetBytes(answer));
            }
        }
        catch (Exception error) when (error is IOException or AuthenticationException)
        {
            // The client has refused the certificate.
        }
    }

    /// <summary>
    /// Makes the waiting accept throw, which Serve takes as its end.
    /// </summary>
    public void Dispose() => _listener.Dispose();
}
