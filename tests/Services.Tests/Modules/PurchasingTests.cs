/*
 * Drives the purchasing module against a scripted store and checks confirmations, counts, revenue
 * and error results. Open installs the store and starts the framework; Buy then carries one
 * purchase from its initiation to the answer about its goods. The store replies through worker
 * tasks, so a test has to step the host, through Await or Host.Step, before the module's results
 * can be seen. The store, the setting and the list of dollars belong to the test object and
 * outlive a Restart.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing;
using Vantrel.Framework.Purchasing.Billing;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Services.Tests.Modules;

public sealed class PurchasingTests : FrameworkFixture
{
    private const string RevenueFile = "Storage_D_Purchasing_Revenues";

    private readonly ScriptedStore _store = new();
    private readonly List<decimal> _dollars = [];
    /// <summary>
    /// The blanks around " gold " are deliberate input: the tests buy "gold", so the module has to
    /// trim the id.
    /// </summary>
    private readonly PurchasingSetting _setting = new()
    {
        GoogleSetting = new() { PublicKey = "key" },
        ProductList = [new(" gold ", ProductType.Consumable), new("noads", ProductType.NonConsumable)],
    };

    /// <summary>
    /// Resolved anew at each use, because a Restart replaces the module.
    /// </summary>
    private static IPurchasing Module => D.Resolve<IPurchasing>()!;

    /// <summary>
    /// The store and the setting must be in place before Start, which installs the modules.
    /// Starting with 0 seconds leaves room to subscribe to RevenuePaid before the first step, so
    /// revenue left over from an earlier run is caught too.
    /// </summary>
    private void Open()
    {
        Devices.Install<IPurchaseController>(_store);
        Assets.Register(SerializeSetting.AddressOf(typeof(PurchasingSetting)), () => _setting);
        Start(seconds: 0);
        Module.RevenuePaid += (_, paid) => _dollars.Add(paid.Revenue);
        Host.Step(0.5);
    }

    private T Await<T>(Task<T> task)
    {
        Finish(task);
        return task.Result;
    }

    /// <summary>
    /// Returns how the initiation ended, not what became of the goods: a paid purchase answered
    /// with Failed still returns Paid. A processor that was not paid is answered as well, with
    /// Failed. The last step gives confirmation and events time to happen.
    /// </summary>
    private InitiatePurchaseResult Buy(string id, PurchaseProcessingResult answer = PurchaseProcessingResult.Complete)
    {
        var processor = Await(Module.InitiatePurchaseAsync(id, "test"));
        var isPaid = processor.InitiatePurchaseResult == InitiatePurchaseResult.Paid;
        processor.ProcessPurchase(isPaid ? answer : PurchaseProcessingResult.Failed);
        Host.Step(0.2);
        return processor.InitiatePurchaseResult;
    }

    /// <summary>
    /// The first purchase is paid but its goods are refused, so it leaves neither a confirmation
    /// nor a count, and gold can be bought again. The consumable is then consumed and the other
    /// product acknowledged. Both cost 9 USD, hence two entries of 9.
    /// </summary>
    [Fact]
    public void Only_a_purchase_whose_goods_were_granted_is_confirmed_and_counted()
    {
        Open();
        Buy("gold", PurchaseProcessingResult.Failed);
        Assert.False(Module.IsPurchased("gold"));
        Assert.Empty(_store.Confirmations);

        Buy("gold");
        Buy("noads");
        Assert.True(Module.IsPurchased("gold"));
        Assert.Equal(["consume gold token", "acknowledge noads token"], _store.Confirmations);
        Assert.Equal([9m, 9m], _dollars);
        Assert.Equal(["gold", "noads"], Sent("iap_purchase_success").Select(sent => sent["product_id"].Text));
    }

    /// <summary>
    /// The gold purchase stays open until its processor is answered. Neither the refused noads,
    /// which Buy answers with Failed, nor a restore in between may release it. Completing it twice
    /// must still count one purchase.
    /// </summary>
    [Fact]
    public void A_refused_second_purchase_does_not_end_the_first()
    {
        Open();
        var first = Await(Module.InitiatePurchaseAsync("gold", "test"));
        Assert.Equal(InitiatePurchaseResult.ExistingPurchaseInitiating, Buy("noads"));
        Await(Module.RestorePurchases()).ProcessEachPurchase((_, _) => throw new InvalidOperationException("Nothing was restored."));
        Assert.Equal(InitiatePurchaseResult.ExistingPurchaseInitiating, Buy("noads"));

        first.ProcessPurchase(PurchaseProcessingResult.Complete);
        first.ProcessPurchase(PurchaseProcessingResult.Complete);
        Assert.Equal(InitiatePurchaseResult.Paid, Buy("noads"));
        Assert.Equal(1, PurchasingData.GetPurchasedCount("gold"));
    }

    /// <summary>
    /// Of these codes 3001 has a result of its own; its neighbour 3000 and the arbitrary 42 both
    /// end as Unknown.
    /// </summary>
    [Theory]
    [InlineData(3001, InitiatePurchaseResult.SignatureInvalid)]
    [InlineData(3000, InitiatePurchaseResult.Unknown)]
    [InlineData(42, InitiatePurchaseResult.Unknown)]
    public void The_stores_refusal_is_passed_on(int code, InitiatePurchaseResult expected)
    {
        _store.Refusal = code;
        Open();
        Assert.Equal(expected, Buy("gold"));
    }

    /// <summary>
    /// The store starts throwing after a good start, so purchase, restore and fetch each meet the
    /// exception. Each must still complete its task, or Await would not return, and the purchase
    /// that follows must find no earlier one open.
    /// </summary>
    [Fact]
    public void A_store_that_throws_does_not_lock_the_module()
    {
        Open();
        _store.Throws = true;
        Assert.Equal(InitiatePurchaseResult.Unknown, Buy("gold"));
        Await(Module.RestorePurchases()).ProcessEachPurchase((_, _) => RestoreProcessResult.Complete);
        Assert.Equal(FetchResult.Failure, Await(Module.FetchProductsAsync()));

        _store.Throws = false;
        Assert.Equal(InitiatePurchaseResult.Paid, Buy("gold"));
    }

    /// <summary>
    /// Two causes, one outcome: either the store throws, or the product list holds "gold" twice,
    /// since " gold " trims to the same id. In the second case the store itself works.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_error_at_the_start_ends_it_as_failed(bool storeThrows)
    {
        _store.Throws = storeThrows;
        if (!storeThrows)
            _setting.ProductList = [.. _setting.ProductList, new("gold", ProductType.Consumable)];
        Open();
        Assert.Equal(InitResult.Failure, Await(Module.InitTask));
        Assert.Equal(InitiatePurchaseResult.NoInitialized, Buy("gold"));
    }

    /// <summary>
    /// The scripted store says that it is connected, so Disconnect here comes from the disabled
    /// setting.
    /// </summary>
    [Fact]
    public void A_store_that_is_switched_off_sells_nothing()
    {
        _setting.GoogleSetting!.Enable = false;
        Open();
        Assert.Equal(FetchResult.Failure, Await(Module.FetchProductsAsync()));
        Assert.Equal(InitiatePurchaseResult.Disconnect, Buy("gold"));
    }

    /// <summary>
    /// A rate of 0 cannot convert 9 EUR, so the revenue is kept in the file. The next start has the
    /// rate 0.9, written as text, and reports 9 / 0.9 = 10 dollars; the unreadable GBP rate beside
    /// it must do no harm. _dollars outlives the restarts, so a single 10 after the second round
    /// proves that the revenue was not paid twice.
    /// </summary>
    [Fact]
    public void Revenue_without_a_usable_rate_waits_for_a_start_that_has_one()
    {
        _store.Currency = "EUR";
        Remote("""{"exchange_rate_config": [{"currency": "EUR", "rate": 0}]}""");
        Open();
        Buy("gold");
        Assert.Empty(_dollars);
        var revenues = JsonTree.Parse(File.ReadAllText(Files.PathOf(RevenueFile)))["revenueList"].Items;
        Assert.Equal("EUR", revenues.Single()["isoCurrencyCode"].Text);

        Remote("""{"exchange_rate_config": [{"currency": "GBP", "rate": "none"}, {"currency": "EUR", "rate": "0.9"}]}""");
        for (var start = 0; start < 2; start++)
        {
            Restart();
            Open();
            Assert.Equal([10m], _dollars);
        }
    }

    /// <summary>Sells everything at once for 9 of its currency, unless it is told to refuse or to throw.</summary>
    private sealed class ScriptedStore : IPurchaseController
    {
        public bool Throws { get; set; }
        public int? Refusal { get; set; }
        public string Currency { get; set; } = "USD";
        public List<string> Confirmations { get; } = [];

        public void Init(string publicKey, IConnectionCallback callback) => Answer(callback.OnSucceed);

        /// <summary>
        /// The details are handed over directly on the caller's thread, before success is reported
        /// through a worker. Subscription ids get no details.
        /// </summary>
        public void QueryProductDetails(string[] inAppIds, string[] subscriptionIds, IQuerySkuDetailCallback callback)
        {
            Array.ForEach(inAppIds, id => callback.OnLoadData(new(id, "9", id, "", Currency, 9_000_000)));
            Answer(callback.OnSucceed);
        }

        public void PurchaseProduct(string productId, IPurchaseCallback callback) =>
            Answer(Refusal is { } code ? () => callback.OnFailed(code, "") : () => callback.OnSucceed("token", "order"));

        public void ConsumePurchase(string productId, string token, IAcknowledgeCallback callback) =>
            Confirm($"consume {productId} {token}", callback);

        public void AcknowledgePurchase(string productId, string token, IAcknowledgeCallback callback) =>
            Confirm($"acknowledge {productId} {token}", callback);

        /// <summary>
        /// Success without a single purchase reported, so there is nothing to find.
        /// </summary>
        public void QueryPurchases(string skuType, IQueryPurchaseCallback callback) => Answer(() => callback.OnSucceed(skuType));

        public void RestorePurchases(IRestoreCallback callback) => Answer(callback.OnSuccess);

        public bool IsSubscriptionValid(string productId) => false;

        public bool IsConnected() => true;

        /// <summary>
        /// Recorded before the answer, so an attempt shows even when the answer throws.
        /// </summary>
        private void Confirm(string what, IAcknowledgeCallback callback)
        {
            Confirmations.Add(what);
            Answer(callback.OnSucceed);
        }

        /// <summary>
        /// The throw expression is evaluated as the argument, before Workers.Run is entered. The
        /// exception therefore leaves the store's method on the caller's thread instead of ending
        /// up in a task.
        /// </summary>
        private void Answer(Action answer) => Workers.Run(Throws ? throw new IOException("The store has crashed.") : answer);
    }
}
