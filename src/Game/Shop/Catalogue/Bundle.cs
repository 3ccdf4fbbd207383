using Vantrel.Game.Core.State;

namespace Vantrel.Game.Shop.Catalogue;

public enum BundleCategory
{
    ComebackBundle1, ComebackBundle2, ComebackBundle3, NoviceBundle, SimpleBundle, CoinBundle, CoinAD, RemoveADOrPack, DailyFree,
}

public enum Currency { Free, Coin, Money }

/// <summary>One entry of the catalogue, and the rules for when it is on offer.</summary>
public sealed record Bundle(string ProductId, string LocalizedName, float Price, IReadOnlyList<Goods> Products) : IComparable<Bundle>
{
    private const int SecondsPerMinute = 60;

    public BundleCategory Category { get; init; } = BundleCategory.SimpleBundle;
    public Currency Currency { get; init; } = Currency.Money;

    /// <summary>The minutes for which an offer stands once it has started; 0 for no limit.</summary>
    public long LimitedTime { get; init; }

    /// <summary>The first level at which it is offered. Unless set otherwise, the last of its goods can be used from there on.</summary>
    public int UnLockLevel { get; init; } = Products.Select(goods => goods.Things.UnlockLevel()).DefaultIfEmpty(1).Max();
    public string Tag { get; init; } = "";

    /// <summary>Its card leaves the list once it is bought.</summary>
    public bool Unique { get; init; }

    /// <summary>The store's own price text, empty until the products are fetched.</summary>
    public string LocalizedPrice { get; set; } = "";

    public bool IsComeback => Category <= BundleCategory.ComebackBundle3;
    public bool IsNoviceBundle => Category == BundleCategory.NoviceBundle;

    /// <summary>The goods' worth as a share of the price; a dollar counts as 100 gold.</summary>
    public string RateText
    {
        get
        {
            float worth = Products.Sum(goods => goods.Amount * goods.Things.GoldValue());
            return $"{(int)(Currency == Currency.Coin ? worth / Price * 100 : worth / 100 * 100 / Price)}%";
        }
    }

    public bool IsUnlocked => ReactStore.Store.Instance.Player.MainLevel.Value >= UnLockLevel;

    public long LimitedSeconds => LimitedTime * SecondsPerMinute;

    /// <summary>The Unix second in which a limited offer that has started runs out.</summary>
    public long EndTime => StartTime + LimitedSeconds;

    private long StartTime => BundleStorage.GetBundleStartTime(ProductId);

    /// <summary>Whether it may be offered now.</summary>
    public bool IsMatched() => Category switch
    {
        _ when IsComeback => !BundleStorage.DisableRecallBundle && (BundleFilters.IsFiltered(Category) || IsStartedAndNotTimeout()),
        BundleCategory.NoviceBundle => !PurchaseClient.IsPurchased(ProductId),
        BundleCategory.RemoveADOrPack => AdvertiserRemover.IsEnable,
        _ => true,
    };

    public bool IsTimeout() => LimitedTime > 0 && StartTime > 0 && EndTime < BundleStorage.GetTimeSeconds();

    public bool IsStartedAndNotTimeout() => StartTime > 0 && (LimitedTime <= 0 || BundleStorage.GetTimeSeconds() < EndTime);

    /// <summary>Starts a limited offer, unless it is running.</summary>
    public void StartBundleTimeNeeded()
    {
        if (LimitedTime > 0 && (StartTime <= 0 || IsTimeout()))
            BundleStorage.SetBundleStartTime(ProductId, BundleStorage.GetTimeSeconds());
    }

    public int CompareTo(Bundle? other)
    {
        if (other is null)
            return 1;
        return long.TryParse(ProductId, out var mine) && long.TryParse(other.ProductId, out var theirs) ? mine.CompareTo(theirs) : 0;
    }

    public override string ToString() => $"{ProductId} {LocalizedName}";
}
