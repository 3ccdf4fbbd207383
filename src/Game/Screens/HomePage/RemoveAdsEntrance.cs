using Vantrel.Game.Shop;

namespace Vantrel.Game.Screens.HomePage;

/// <summary>Shows its entrance only while the offer to remove ads is open.</summary>
public sealed class RemoveAdsEntrance : Component
{
    public required Node AdsObject { get; set; }

    protected override void OnCreate()
    {
        Broker.Default.Subscribe<RemoveAdsMessage>(_ => ShowIfOpen()).AddTo(this);
        ShowIfOpen();
    }

    private void ShowIfOpen() => AdsObject.SetActive(PurchaseClient.FetchedSuccess && AdvertiserRemover.IsEnable);
}
