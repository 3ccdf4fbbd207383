/*
 * Pairs a configured text with its source and parses it anew at each numeric read, with the same
 * number format in every culture.
 */
using System.Globalization;

namespace Vantrel.Framework.Sdks;

/// <inheritdoc cref="IConfigValue"/>
public sealed record ConfigValue(string StringValue, ValueSource Source) : IConfigValue
{
    public static ConfigValue Empty { get; } = new("", ValueSource.None);

    public double DoubleValue => StringValue.Length == 0 ? 0 : double.Parse(StringValue, CultureInfo.InvariantCulture);

    public override string ToString() => StringValue;
}
