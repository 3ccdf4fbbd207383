namespace Vantrel.Game.Shop.Catalogue;

/// <summary>Decides which bundles of a list are shown, and whether today's gifts are still there.</summary>
public static class BundleFilters
{
    public static bool IsRewardGoldEnable => BundleStorage.GetVideoFreeCount() <= 0;

    public static int GetMaxVideoFreeCount() => 1;

    public static bool IsDailyFreeGoldEnable() => BundleStorage.GetDailyFreeGot() != BundleStorage.GetTimeDays();

    /// <summary>Whether the player passes the category's filter. Only the comeback bundles have one: the length of the absence.</summary>
    public static bool IsFiltered(BundleCategory category) => category switch
    {
        BundleCategory.ComebackBundle1 => BundleStorage.GetDeltaDays() is 3 or 4,
        BundleCategory.ComebackBundle2 => BundleStorage.GetDeltaDays() is 5 or 6,
        BundleCategory.ComebackBundle3 => BundleStorage.GetDeltaDays() >= 7,
        _ => true,
    };

    /// <summary>What the entries offer the player now, one bundle for each slot. The two ways to remove ads come only as a pair.</summary>
    public static Bundle[] LoadBundles(IEnumerable<BundleWithOrder> entries)
    {
        List<SequenceBundle> candidates =
        [
            .. from entry in entries
               let bundle = BundleManager.Default.GetBundle(entry.BundleId)
               where bundle is { IsUnlocked: true } && bundle.IsMatched()
               select new SequenceBundle(bundle, entry.Order, entry.Priority, entry.Sequence),
        ];
        if (candidates.Count(RemovesAds) != 2)
            candidates.RemoveAll(RemovesAds);
        return FilterSequenceBundle(candidates);

        static bool RemovesAds(SequenceBundle candidate) => candidate.Bundle.Category == BundleCategory.RemoveADOrPack;
    }

    public static Bundle[] FilterSequenceBundle(IEnumerable<SequenceBundle> candidates) =>
    [
        .. from candidate in candidates.Order()
           group candidate by candidate.Order into slot
           select TakeTurn(slot.Key, [.. slot.Where(other => other.Priority == slot.First().Priority).Select(other => other.Bundle)]),
    ];

    /// <summary>A slot keeps its bundle until that has timed out; then the next takes over, and after the last the first.</summary>
    private static Bundle TakeTurn(int order, Bundle[] alternatives)
    {
        // Such a bundle has no turn, and the lists of the small stores would write theirs over the packs'.
        if (alternatives is [{ LimitedTime: 0 } only])
            return only;
        var last = BundleStorage.GetShopBundleId(order);
        if (Array.Find(alternatives, bundle => bundle.ProductId == last) is { } running && !running.IsTimeout())
            return running;

        var index = BundleStorage.GetShopBundleIndex(order);
        var next = last is not null && alternatives.ElementAtOrDefault(index)?.ProductId == last ? (index + 1) % alternatives.Length : 0;
        BundleStorage.SetShopBundleId(order, alternatives[next].ProductId);
        BundleStorage.SetShopBundleIndex(order, next);
        return alternatives[next];
    }
}

/// <summary>A bundle that competes for a slot of a list.</summary>
public sealed record SequenceBundle(Bundle Bundle, int Order, int Priority, int Sequence) : IComparable<SequenceBundle>
{
    /// <summary>By slot; within a slot the highest priority first, and equals in sequence.</summary>
    public int CompareTo(SequenceBundle? other) =>
        other is null ? 1 : (Order, -Priority, Sequence).CompareTo((other.Order, -other.Priority, other.Sequence));
}
