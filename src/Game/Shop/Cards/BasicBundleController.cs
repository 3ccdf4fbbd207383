using Vantrel.Game.Core.State;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>A card that shows one bundle and sells it.</summary>
public abstract class BasicBundleController : Component
{
    private Text? _timerText;
    private long _shownSeconds;

    /// <summary>Raised after a purchase, once the dialog that shows its goods has closed.</summary>
    public event Action<BasicBundleController>? BundlePurchaseEvent;

    public Text? ButtonText { get; set; }

    /// <summary>The analytics scene of this card's purchases.</summary>
    public string? Scene { get; set; }
    public Bundle? Bundle { get; private set; }

    /// <summary>The start of the offer's time, as it was when the countdown began.</summary>
    public long BundleStartedTime { get; private set; }
    public bool IsEnable => IsActiveAndEnabled;

    protected static BundleManager Catalogue => BundleManager.Default;

    public void SetScene(string? sceneName) => Scene = sceneName;

    public virtual void BindBundle(Bundle bundle)
    {
        Bundle = bundle;
        ButtonText?.Value = bundle.Currency switch
        {
            Currency.Money => bundle.LocalizedPrice,
            Currency.Coin => $"Coin {(int)bundle.Price}",
            _ => "Ads",
        };
        StopTimer();
        Bind(bundle);
    }

    protected abstract void Bind(Bundle bundle);

    /// <summary>Counts a limited offer down in the text. For any other bundle, the text's parent node is hidden.</summary>
    public void StartTimer(Text? timerText)
    {
        var isLimited = Bundle?.LimitedTime > 0;
        timerText?.Node.Parent?.SetActive(isLimited);
        _timerText = isLimited ? timerText : null;
        _shownSeconds = 0;
        BundleStartedTime = isLimited ? BundleStorage.GetBundleStartTime(Bundle!.ProductId) : 0;
    }

    public void StopTimer() => _timerText = null;

    protected override void OnStart() => OnUpdate();

    protected override void OnUpdate()
    {
        if (_timerText is null || Bundle is null)
            return;
        var seconds = BundleStartedTime + Bundle.LimitedSeconds - BundleStorage.GetTimeSeconds();
        if (seconds <= 0)
        {
            StopTimer();
            OnBundleOutOfLimitedTime();
        }
        else if (seconds != _shownSeconds)
        {
            _shownSeconds = seconds;
            _timerText.Value = TimeSpan.FromSeconds(seconds).ToString(@"h\:mm\:ss");
        }
    }

    protected virtual void OnBundleOutOfLimitedTime() => ShopListView.RemoveShopItemIfNeeded(this);

    /// <summary>Withdraws the offer if it has been taken elsewhere: in another list, or in a dialog.</summary>
    public virtual void Refresh()
    {
        if (Bundle is { } bundle && (!bundle.IsMatched() || bundle.IsTimeout()))
            ShopListView.RemoveShopItemIfNeeded(this);
    }

    /// <summary>The buy button's handler.</summary>
    public virtual void StartPurchase()
    {
        if (!BundleManager.AdLoading)
            StartPurchase(Bundle);
    }

    public void StartPurchase(Bundle? bundle)
    {
        if (bundle is null)
            return;
        var level = ReactStore.Store.Instance.Player.MainLevel.Value;
        PurchaseClient.StartPurchase(level, Scene, bundle, success => OnPurchaseResult(bundle, success));
    }

    private void OnPurchaseResult(Bundle bundle, bool success)
    {
        Log.Info($"{bundle.LocalizedName} 购买结束=>{(success ? "成功" : "失败")}");
        if (!success || bundle.Products.Count == 0)
            return;
        if (bundle.IsComeback)
            BundleStorage.DisableRecall(true);
        if (bundle.LimitedTime > 0)
            BundleStorage.ForceBundleTimeout(bundle.ProductId);
        BundleResult.Show(BundleSuccessController.Path, bundle, OnPurchaseSuccess);
    }

    private void OnPurchaseSuccess()
    {
        StopTimer();
        BundlePurchaseEvent?.Invoke(this);
    }
}
