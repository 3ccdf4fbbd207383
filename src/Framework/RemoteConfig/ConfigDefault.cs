namespace Vantrel.Framework.RemoteConfig;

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
