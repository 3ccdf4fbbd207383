/*
 * Maps each platform value to its adapter and start rules through extension methods. Adapters are
 * created on first request and then reused, so state inside them, such as shared clients, outlives
 * a single call.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Networks;

/// <summary>The table of networks: each one's adapter, its status, and whether the start waits for it.</summary>
public static class PlatformExtension
{
    /// <summary>
    /// Holds factories rather than adapters, so listing a network here creates nothing. A new
    /// network needs an entry, or the lookups below treat it as unknown.
    /// </summary>
    private static readonly Dictionary<Platform, Entry> _networks = new()
    {
        [Platform.Facebook] = new(() => new FaceBookClient(), RequiredInitSucceed: false),
        [Platform.Admob] = new(() => new GoogleAdsClient(), RequiredInitSucceed: false),
        [Platform.Applovin] = new(() => new ApplovinClient(), RequiredInitSucceed: true),
        [Platform.Aps] = new(() => new AmazonClient(), RequiredInitSucceed: true),
        [Platform.Adx] = new(() => new AdxClient(), RequiredInitSucceed: true),
    };

    private static readonly HostLocal<Dictionary<Platform, IPlatformClient>> _platformClients = new(() => []);

    private sealed record Entry(Func<IPlatformClient> Create, bool RequiredInitSucceed, PlatformStatus Status = PlatformStatus.Running);

    /// <summary>
    /// An existing adapter is simply stored again. For an unknown platform the creation throws
    /// before anything is stored.
    /// </summary>
    public static IPlatformClient GetPlatformClient(this Platform platform) =>
        _platformClients.Value[platform] = _platformClients.Value.GetValueOrDefault(platform) ?? CreatePlatformClient(platform);

    private static IPlatformClient CreatePlatformClient(Platform platform) =>
        _networks.GetValueOrDefault(platform)?.Create() ?? throw new NotSupportedException($"Dot support for platform {platform}");

    /// <summary>
    /// An unknown platform counts as Running here, whereas asking for its adapter or its start rule
    /// throws.
    /// </summary>
    public static PlatformStatus GetStatus(this Platform platform) =>
        _networks.GetValueOrDefault(platform)?.Status ?? PlatformStatus.Running;

    public static bool IsRequiredInitSucceed(this Platform platform) => _networks.GetValueOrDefault(platform)?.RequiredInitSucceed
        ?? throw new KeyNotFoundException($"Don't found PlatformClient Annotation for platform {platform}");
}
