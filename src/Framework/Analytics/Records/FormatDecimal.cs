using System.Globalization;

namespace Vantrel.Framework.Analytics.Records;

/// <summary>A real with a fixed number of decimals. It is sent as text, so that a sum of money keeps exactly those.</summary>
public readonly struct FormatDecimal(float value, int decimalCount)
{
    public override string ToString() => value.ToString($"f{decimalCount}", CultureInfo.InvariantCulture);
}
