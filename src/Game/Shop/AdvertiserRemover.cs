using Vantrel.Game.Ads;

namespace Vantrel.Game.Shop;

// INTERIM: the real one must also subscribe to InterstitialCompleteMessage when IsRemovedAds is first read, and set its Source.
public static class AdvertiserRemover
{
    private static readonly HostLocal<bool> _isRemovedAds = new(() =>
    {
        Broker.Default.Subscribe<InterstitialCompleteMessage>(message => message.Source.TrySet());
        return false;
    });

    public static bool IsRemovedAds => _isRemovedAds.Value;

    public static long DeltaTime => 0;

    public static void RemoveAdsMarked() => _isRemovedAds.Value |= true;
}
