using System.Globalization;

namespace Vantrel.Framework.RemoteConfig;

public enum ValueSource { None, Local, Remote }

/// <summary>A configured value and where it came from.</summary>
public sealed record ConfigValue(string StringValue, ValueSource Source)
{
    public static ConfigValue Empty { get; } = new("", ValueSource.None);

    /// <summary>An empty value reads as 0; any other text that is no number throws.</summary>
    public double DoubleValue => StringValue.Length == 0 ? 0 : double.Parse(StringValue, CultureInfo.InvariantCulture);

    public override string ToString() => StringValue;
}
