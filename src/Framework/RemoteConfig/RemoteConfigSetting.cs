using System.Globalization;
using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>The defaults of remote configuration. Its debug switch turns on the source that serves only those.</summary>
public sealed class RemoteConfigSetting : ModuleSetting
{
    public FirebaseSetting? FirebaseSetting { get; set; } = new();
    public List<ConfigDefault> ConfigList { get; set; } = [new("config_test_string", ConfigValueType.String, "Hello RemoteConfig!")];

    /// <exception cref="ArgumentException">A key is listed twice.</exception>
    public Dictionary<string, string> DefaultTexts() =>
        ConfigList.ToDictionary(entry => entry.Key, entry => entry.Value.ToString(CultureInfo.InvariantCulture));
}

public sealed class FirebaseSetting : ServiceSetting
{
    /// <summary>In hours.</summary>
    public double CacheExpiration { get; set; } = 6;

    public TimeSpan CacheExpirationTimeSpan => TimeSpan.FromHours(CacheExpiration);
}

public enum ConfigValueType { String, Long, Double, Bool }

/// <summary>A key with its default. Of the four local values, the one that <paramref name="ValueType"/> names counts.</summary>
public readonly record struct ConfigDefault(
    string Key,
    ConfigValueType ValueType,
    string LocalValueString = "",
    long LocalValueLong = 0,
    double LocalValueDouble = 0,
    bool LocalValueBool = false)
{
    public IConvertible Value => ValueType switch
    {
        ConfigValueType.String => LocalValueString,
        ConfigValueType.Long => LocalValueLong,
        ConfigValueType.Double => LocalValueDouble,
        ConfigValueType.Bool => LocalValueBool,
        _ => throw new ArgumentOutOfRangeException(nameof(ValueType)),
    };
}
