using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Markets;

/// <summary>The home screen's shop tab: a short list that unfolds into the full one, and is rebuilt only when it has changed.</summary>
public sealed class MarketController : Component
{
    private const float RetryDelay = 1;
    private const int AllSlots = -1;

    private bool _hasStaleCards;
    private Node? _footer;

    public required BundleList SnapShotList { get; init; }
    public required BundleList FullShopList { get; init; }
    public required BundleList SnapShotListForExp10GroupBC { get; init; }
    public required BundleList FullShopListForExp10GroupBC { get; init; }

    /// <summary>Ends the short list. Its child "Footer" is the button that unfolds.</summary>
    public required Template Footer { get; init; }
    public required Node LoadingObject { get; init; }
    public required Node ErrorObject { get; init; }
    public required ShopListView ListView { get; init; }
    public bool IsShrink { get; private set; }
    public bool IsListDirty { get; private set; }

    /// <summary>The main level at the last rebuild.</summary>
    public int RecordLevel { get; private set; }

    private static int MainLevel => ReactStore.Store.Instance.Player.MainLevel.Value;

    protected override void OnCreate()
    {
        Broker.Default.Subscribe<BundleTimeoutMessage>(OnBundleTimeout).AddTo(this);
        Broker.Default.Subscribe<ExpandShopMessage>(_ => SetShrink(false)).AddTo(this);
        Broker.Default.Subscribe<BundleChangeMessage>(_ => IsListDirty = _hasStaleCards = true).AddTo(this);
        ListView.OnItemBindSuccessEvent += ShopListView.StyleLeadingPacks;
        SetShrink(true);
    }

    /// <summary>What happened while another screen covered the tab is shown as soon as the tab is uncovered.</summary>
    protected override void OnUpdate()
    {
        if (_hasStaleCards && !HasPlayerMovedOn())
            RefreshCards();
        if (ListView.IsNextPackDue && !HasPlayerMovedOn())
        {
            IsListDirty = true;
            SetShrink(IsShrink);
        }
    }

    /// <summary>The player sees an offer leave the list that was bought in a dialog.</summary>
    private void RefreshCards()
    {
        _hasStaleCards = false;
        ListView.Node.AllBelow<BasicBundleController>().ForEach(card => card.Refresh());
    }

    private void OnBundleTimeout(BundleTimeoutMessage message)
    {
        if (message.List == ListView)
            ListView.DeleteItem(message.Index);
        IsListDirty = true;
    }

    /// <summary>The first home screen of a run may open one offer by itself.</summary>
    public void OnHomeStarted()
    {
        if (SceneWatcher.Default.IsHomeFromMain)
            PopBundlePreference.PopEnd();
        else
            CheckPopBundle().Detach();
    }

    private async Task CheckPopBundle()
    {
        PopBundlePreference.StartPendingPop();
        await PurchaseClient.FirstFetchedCompletion;
        if (IsInvalidated() || HasPlayerMovedOn() || !PurchaseClient.FetchedSuccess || !new HomePopUp(LoadBundles).TryPop(MainLevel))
            PopBundlePreference.PopEnd();
    }

    /// <summary>
    /// Whether another screen covers the home screen. The player can open one while the home screen is still coming in, and an
    /// offer must not open on top of it.
    /// </summary>
    private bool HasPlayerMovedOn() => Node.GetAbove<View>() is { IsPaused: true };

    private bool IsInvalidated() => IsDestroyed;

    public void Retry()
    {
        IsListDirty = true;
        SetShrink(IsShrink, needDelay: true);
    }

    /// <summary>Shows the short list or the full one.</summary>
    public void SetShrink(bool shrink, bool needDelay = false)
    {
        if (IsShrink == shrink && !IsListDirty && !IsDirty())
            return;
        IsShrink = shrink;
        IsListDirty = false;
        RecordLevel = MainLevel;
        ShowLoading();
        Rebuild(needDelay).Detach();
    }

    private bool IsDirty() => GetBundles(IsShrink).Any(HasRunOut) || MainLevel > RecordLevel;

    /// <summary>
    /// Whether it was the last to be shown in its slot, and its time is over. What another group of an experiment was shown there does
    /// not count: this list never puts anything in its place.
    /// </summary>
    private static bool HasRunOut(BundleWithOrder entry) =>
        entry.BundleId == BundleStorage.GetShopBundleId(entry.Order) && BundleManager.Default.GetBundle(entry.BundleId)?.IsTimeout() == true;

    private async Task Rebuild(bool needDelay)
    {
        await PurchaseClient.FirstFetchedCompletion;
        if (needDelay)
            await Wait.Seconds(RetryDelay, Token);
        if (!IsInvalidated() && !PurchaseClient.FetchedSuccess)
            await PurchaseClient.Refresh();
        if (IsInvalidated())
            return;
        if (PurchaseClient.FetchedSuccess)
            Fill();
        else
            ShowError();
    }

    private void Fill()
    {
        if (!IsShrink && _footer.Alive())
            Unfold(_footer);
        else
            ListView.SetBundles(LoadBundles(AllSlots));
        if (IsShrink)
        {
            _footer = Footer.Instantiate(ListView.ListViewContainer);
            _footer.Find("Footer")!.Require<Button>().Clicked.AddListener(Expand);
        }
        ShowContent();
    }

    /// <summary>
    /// Puts the other offers where the button was, and moves nothing else. The next pack in place of one that has left comes only when
    /// the list is set anew, because it would push away what the player sees.
    /// </summary>
    private void Unfold(Node footer)
    {
        footer.Destroy();
        var known = GetBundles(isShrink: true).Select(entry => entry.BundleId);
        ListView.AddBundles(BundleFilters.LoadBundles(GetBundles(isShrink: false).ExceptBy(known, entry => entry.BundleId)));
    }

    private Bundle[] LoadBundles(int order) =>
        BundleFilters.LoadBundles(GetBundles(IsShrink).Where(entry => order == AllSlots || entry.Order == order));

    private IReadOnlyList<BundleWithOrder> GetBundles(bool isShrink) => (LocalGroupUtils.IsExp10GroupBC()
        ? isShrink ? SnapShotListForExp10GroupBC : FullShopListForExp10GroupBC
        : isShrink ? SnapShotList : FullShopList).BundleOrder;

    private static void Expand()
    {
        if (!BundleManager.AdLoading)
            ExpandShopMessage.Instance.Publish();
    }

    private void ShowLoading() => Show(LoadingObject);

    private void ShowError() => Show(ErrorObject);

    private void ShowContent() => Show(ListView.Node);

    private void Show(Node shown)
    {
        foreach (var node in (Node[])[ListView.Node, LoadingObject, ErrorObject])
            node.SetActive(node == shown);
    }
}
