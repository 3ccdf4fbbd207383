namespace Vantrel.Mediation.Records.Revenue;

/// <summary>The revenue of one impression, in millionths of the currency unit.</summary>
public sealed class AdValue(long value, string? currencyCode)
{
    public const string Dollars = "USD";

    /// <summary>A price (eCPM) is for a thousand impressions, so at a price of 1 a single impression earns 1000 millionths.</summary>
    public const int MicrosPerECpm = 1000;

    public long Value { get; set; } = value;
    public string? CurrencyCode { get; set; } = currencyCode;

    public static AdValue FromECpm(double eCpm) => new((long)Math.Round(eCpm * MicrosPerECpm), Dollars);

    public override string ToString() => $"Value: {Value}, CurrencyCode: {CurrencyCode}";
}
