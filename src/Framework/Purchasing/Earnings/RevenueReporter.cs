/*
 * Converts paid amounts to dollars and hands them to the paid callback. Report tries at once and
 * stores what has no rate; CheckPaidRevenue retries the stored entries. Both fetch rates first,
 * because TryPass depends on them.
 */
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Purchasing.Earnings;

/// <summary>Passes revenue on in US dollars. What cannot be converted yet waits in a file for a later start.</summary>
internal sealed class RevenueReporter(Action<RevenuePaidEventArgs> paid)
{
    private readonly RevenueExchange _exchange = new();
    private readonly RecordFile<Revenues> _file = new("Storage_D_Purchasing_Revenues");

    private List<Revenue> Pending => _file.Data.RevenueList;

    public async Task Report(string currency, decimal amount)
    {
        await _exchange.FetchExchangeRateAsync();
        if (TryPass(currency, amount))
            return;
        Pending.Add(new Revenue(currency, (double)amount));
        _file.Save();
    }

    public async Task CheckPaidRevenue()
    {
        // With nothing waiting, no rates are fetched.
        if (Pending.Count == 0)
            return;
        await _exchange.FetchExchangeRateAsync();
        // The predicate does the work: TryPass reports the revenue, and its true result removes
        // the entry. Entries still without a rate stay for the next check.
        Pending.RemoveAll(revenue => TryPass(revenue.IsoCurrencyCode ?? "", (decimal)revenue.Value));
        _file.Save();
    }

    /// <summary>
    /// Invokes the callback only when a conversion exists; false tells the caller to keep the
    /// amount.
    /// </summary>
    private bool TryPass(string currency, decimal amount)
    {
        if (_exchange.Exchange(currency, amount) is not { } dollars)
            return false;
        paid(new RevenuePaidEventArgs(RevenueExchange.Dollars, dollars));
        return true;
    }

    private sealed class Revenues
    {
        [Stored("revenueList")] public List<Revenue> RevenueList { get; } = [];
    }

    private sealed record Revenue([property: Stored("isoCurrencyCode")] string? IsoCurrencyCode, [property: Stored("value")] double Value);
}
