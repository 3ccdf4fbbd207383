/*
 * Plays a store whose owned purchases live in one JSON ledger. PurchaseProduct checks the product
 * and the ledger, opens a StandInSheet and, on a yes, lets Sell add an entry. Confirm later finds
 * that entry by token, and either removes it or marks it acknowledged. Sell and Confirm both
 * finish in Commit, which saves before it reports success. Answers go through MainThread.Post, so
 * data callbacks and the closing success of a query run in order within one posted action.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>
/// Stands in for the billing plug-in: it sells the settings' products for no money. Like a real store it holds a purchase until
/// that is consumed, so one that was paid just before the game ended is found again. Changes are on disk before the answer is posted.
/// </summary>
public sealed class StandInStore : IPurchaseController
{
    public const string FileName = "StandInStore.json";

    private readonly JsonFile<Ledger> _file = new(FileName);
    /// <summary>
    /// Starts false and is set by Init; nothing here resets it.
    /// </summary>
    private bool _isConnected;

    public void Init(string publicKey, IConnectionCallback callback)
    {
        _isConnected = true;
        MainThread.Post(callback.OnSucceed);
    }

    public bool IsConnected() => _isConnected;

    /// <summary>
    /// Subscriptions are never valid in this store, even after one was bought.
    /// </summary>
    public bool IsSubscriptionValid(string productId) => false;

    public void QueryProductDetails(string[] inAppIds, string[] subscriptionIds, IQuerySkuDetailCallback callback) => MainThread.Post(() =>
    {
        // OfType drops the nulls that DetailsOf returns for unknown products, so these are left
        // out and the query still succeeds.
        foreach (var details in inAppIds.Concat(subscriptionIds).Select(DetailsOf).OfType<SkuDetails>())
            callback.OnLoadData(details);
        callback.OnSucceed();
    });

    private static SkuDetails? DetailsOf(string productId)
    {
        if (D.ResolveSetting<PurchasingSetting>()?.Find(productId)?.ProductMetadata is not { } data)
            return null;
        // The price is turned into micros, so 1.99 becomes 1,990,000, and the cast cuts off
        // anything below one micro. SkuDetails.PriceAmount divides it back.
        return new(
            productId,
            data.LocalizedPriceString ?? "",
            data.LocalizedTitle ?? "",
            data.LocalizedDescription ?? "",
            data.IsoCurrencyCode ?? "",
            (long)(data.LocalizedPrice * SkuDetails.MicrosPerUnit));
    }

    public void PurchaseProduct(string productId, IPurchaseCallback callback)
    {
        // An unknown product is refused before ownership is looked at. A product that is still in
        // the ledger is refused too: a consumable until it is consumed, an acknowledged product
        // for as long as its entry stays.
        if (DetailsOf(productId) is not { } details)
            Refuse(callback, ErrorCode.ItemUnavailable);
        else if (_file.Load().Purchases.Exists(purchase => purchase.ProductId == productId))
            Refuse(callback, ErrorCode.ItemAlreadyOwned);
        else
            StandInSheet.Open(details, bought: () => Sell(productId, callback), cancelled: () => MainThread.Post(callback.OnCanceled));
    }

    private void Sell(string productId, IPurchaseCallback callback)
    {
        // Loaded again here, since the ledger may have changed while the sheet was open.
        var ledger = _file.Load();
        // The counter is used and then raised, so a new ledger gives TEST-000001 and stores 2 as
        // the next number. The random token identifies the purchase when it is confirmed.
        var purchase = new Purchase { ProductId = productId, Token = Guid.NewGuid().ToString(), OrderId = $"TEST-{ledger.NextOrder++:D6}" };
        ledger.Purchases.Add(purchase);
        Commit(ledger, callback, () => callback.OnSucceed(purchase.Token, purchase.OrderId));
    }

    /// <summary>
    /// Removing the entry is what allows the product to be bought again.
    /// </summary>
    public void ConsumePurchase(string productId, string token, IAcknowledgeCallback callback) =>
        Confirm(token, callback, static (ledger, purchase) => ledger.Purchases.Remove(purchase));

    /// <summary>
    /// The entry stays in the ledger, so the purchase is still reported by restores, now as
    /// acknowledged.
    /// </summary>
    public void AcknowledgePurchase(string productId, string token, IAcknowledgeCallback callback) =>
        Confirm(token, callback, static (_, purchase) => purchase.Acknowledged = true);

    /// <summary>
    /// Matches by token alone; the product id that callers pass is not compared. A token that was
    /// already consumed is no longer found and gives ItemNotOwned.
    /// </summary>
    private void Confirm(string token, IAcknowledgeCallback callback, Action<Ledger, Purchase> change)
    {
        var ledger = _file.Load();
        if (ledger.Purchases.Find(purchase => purchase.Token == token) is not { } found)
        {
            Refuse(callback, ErrorCode.ItemNotOwned);
            return;
        }
        change(ledger, found);
        Commit(ledger, callback, callback.OnSucceed);
    }

    public void QueryPurchases(string skuType, IQueryPurchaseCallback callback) => MainThread.Post(() =>
    {
        // The ledger does not record a product type, so every entry is reported as in-app. A
        // subscription query succeeds without data.
        if (skuType == SkuType.InApp)
            _file.Load().Purchases.ForEach(purchase => callback.OnDataLoad(purchase.AsReported()));
        callback.OnSucceed(skuType);
    });

    /// <summary>A ledger that cannot be read is a failure: without any purchase in the answer, all would count as confirmed.</summary>
    public void RestorePurchases(IRestoreCallback callback) => MainThread.Post(() =>
    {
        var ledger = _file.Load();
        // Tells about the load just above, so it must be read after it.
        if (_file.LastLoadFailed)
        {
            Refuse(callback, ErrorCode.ServiceUnavailable);
            return;
        }
        ledger.Purchases.ForEach(purchase => callback.OnLoadData([purchase.ProductId], purchase.AsReported()));
        callback.OnSuccess();
    });

    /// <summary>
    /// Success is posted only once the ledger is saved. A failed save is reported as
    /// ServiceUnavailable instead.
    /// </summary>
    private void Commit(Ledger ledger, IBillingCallback callback, Action succeeded)
    {
        if (_file.TrySave(ledger))
            MainThread.Post(succeeded);
        else
            Refuse(callback, ErrorCode.ServiceUnavailable);
    }

    /// <summary>
    /// Sends the number as the code and the enum name as the message, such as 3005 with
    /// ItemAlreadyOwned.
    /// </summary>
    private static void Refuse(IBillingCallback callback, ErrorCode code) =>
        MainThread.Post(() => callback.OnFailed((int)code, code.ToString()));

    /// <summary>
    /// The whole content of the file. A fresh one has no purchases and starts counting orders at 1.
    /// </summary>
    private sealed class Ledger
    {
        [Stored("nextOrder")] public int NextOrder { get; set; } = 1;
        [Stored("purchases")] public List<Purchase> Purchases { get; } = [];
    }

    private sealed class Purchase
    {
        [Stored("productId")] public string ProductId { get; init; } = "";
        [Stored("token")] public string Token { get; init; } = "";
        [Stored("orderId")] public string OrderId { get; init; } = "";
        [Stored("acknowledged")] public bool Acknowledged { get; set; }

        /// <summary>
        /// Leaves out the product id, which GooglePurchase has no place for; RestorePurchases
        /// passes it separately.
        /// </summary>
        public GooglePurchase AsReported() => new(Token, OrderId, Acknowledged);
    }
}

/// <summary>The dialog in which the stand-in store asks whether to buy. It outlives scenes, since a purchase waits for it.</summary>
public sealed class StandInSheet : Component
{
    public const string Address = "Purchase/StandInSheet";

    public required Text TitleText { get; init; }
    public required Text DescriptionText { get; init; }
    public required Text PriceText { get; init; }
    public required Button BuyButton { get; init; }
    public required Button CancelButton { get; init; }

    /// <summary>
    /// Returns as soon as the sheet is filled and wired; the answer comes later, from a button.
    /// </summary>
    public static void Open(SkuDetails details, Action bought, Action cancelled)
    {
        var sheet = Assets.Instantiate(Address).Require<StandInSheet>();
        sheet.Node.KeepAcrossScenes();
        sheet.TitleText.Value = details.Title;
        sheet.DescriptionText.Value = details.Description;
        sheet.PriceText.Value = details.Price;
        sheet.CloseOn(sheet.BuyButton, bought);
        sheet.CloseOn(sheet.CancelButton, cancelled);
    }

    /// <summary>
    /// Destroys the sheet before answering, so the callback runs with the dialog already dismissed.
    /// </summary>
    private void CloseOn(Button button, Action answer) => button.Clicked.AddListener(() =>
    {
        Node.Destroy();
        answer();
    });
}
