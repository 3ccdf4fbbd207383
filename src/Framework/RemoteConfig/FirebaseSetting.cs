using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.RemoteConfig;

public sealed class FirebaseSetting : ServiceSetting
{
    /// <summary>In hours.</summary>
    public double CacheExpiration { get; set; } = 6;

    public TimeSpan CacheExpirationTimeSpan => TimeSpan.FromHours(CacheExpiration);
}
