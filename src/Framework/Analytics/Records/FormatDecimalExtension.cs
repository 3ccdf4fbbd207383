namespace Vantrel.Framework.Analytics.Records;

public static class FormatDecimalExtension
{
    public static FormatDecimal ToFormatDecimal(this float value, int decimalCount) => new(value, decimalCount);
}
