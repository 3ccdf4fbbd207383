using System.Globalization;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;

namespace Vantrel.Framework.Purchasing;

/// <summary>Converts to US dollars by the rates of the remote configuration, which are read once in a run.</summary>
internal sealed class RevenueExchange
{
    public const string Dollars = "USD";

    private const string RatesKey = "exchange_rate_config";

    private readonly Dictionary<string, decimal> _unitsPerDollar = [];
    private Task? _loading;

    public Task FetchExchangeRateAsync() => _loading ??= Load();

    private async Task Load()
    {
        if (D.Resolve<IRemoteConfig>() is not { } config)
            return;
        try
        {
            await config.GetFetchResultAsync();
            if (config.GetValue(RatesKey).StringValue is { Length: > 0 } text)
                ParseJson(text);
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    /// <summary>A rate that is no positive number is skipped. A malformed entry throws, and the rates before it stay.</summary>
    private void ParseJson(string text)
    {
        var table = JsonTree.Parse(text);
        if (!table.IsArray)
            throw new FormatException($"{RatesKey} must be a list.");
        foreach (var entry in table.Items)
        {
            if (entry["currency"].Text is not { } currency || entry["rate"].Text is not { } written)
                throw new FormatException($"An entry of {RatesKey} needs a currency and a rate: {entry}");
            if (decimal.TryParse(written, NumberStyles.Float, CultureInfo.InvariantCulture, out var rate) && rate > 0)
                _unitsPerDollar[currency] = rate;
        }
    }

    /// <summary>Null for a currency without a rate.</summary>
    public decimal? Exchange(string currency, decimal amount) =>
        currency == Dollars ? amount : _unitsPerDollar.TryGetValue(currency, out var rate) ? amount / rate : null;
}
