namespace Vantrel.Mediation.Records.Revenue;

/// <summary>The revenue of one impression, in millionths of the currency unit.</summary>
public sealed class AdValue(long value, string? currencyCode)
{
    public const string Dollars = "USD";

    /// <summary>A price is per thousand impressions, so one impression earns a thousand millionths of each unit.</summary>
    public const int MicrosPerECpm = 1000;

    public long Value { get; set; } = value;
    public string? CurrencyCode { get; set; } = currencyCode;

    public static AdValue FromECpm(double eCpm) => new((long)Math.Round(eCpm * MicrosPerECpm), Dollars);

    public override string ToString() => $"Value: {Value}, CurrencyCode: {CurrencyCode}";
}
