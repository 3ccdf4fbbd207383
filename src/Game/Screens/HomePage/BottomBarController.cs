using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.HomePage;

/// <summary>The two tabs at the foot of the home screen, which slide the home page and the shop page into view.</summary>
public sealed class BottomBarController : Component
{
    private const float SlideSeconds = 0.25f;

    private readonly Bag _whileEnabled = new();
    private Tween? _slide;
    private int _badgeDay;

    public required Tab Home { get; set; }

    public required Tab Shop { get; set; }

    public Color SelectedTextColor { get; set; } = Color.White;

    public Color UnselectedTextColor { get; set; } = Color.White;

    public Color SelectedOutlineColor { get; set; }

    public Color UnselectedOutlineColor { get; set; }

    /// <summary>Holds both pages.</summary>
    public required Rect Pager { get; set; }

    /// <summary>The badge that says that today's free gold is waiting.</summary>
    public required Node BadgeIcon { get; set; }

    public required MarketController MarketController { get; set; }

    /// <summary>The shop page's list; the bar does nothing with it.</summary>
    public ScrollView? Scrollview { get; set; }

    /// <summary>The size for which the pages were designed.</summary>
    public Vector2 TargetSize { get; set; } = CanvasMetrics.ReferenceSize;

    /// <summary>Nothing reads this, because the banner adapter sets the size of the bar.</summary>
    public Vector2 ViewSize { get; set; }

    /// <summary>The width of the canvas, and so of a page.</summary>
    public float OffsetWidth { get; private set; }

    protected override void OnCreate() => Adapt();

    public void Adapt() => OffsetWidth = Math.Max(TargetSize.X, TargetSize.Y * Screen.Width / Screen.Height);

    protected override void OnEnable()
    {
        Broker.Default.Subscribe<SwitchMarketMessage>(_ => SelectedShop()).AddTo(_whileEnabled);
        Broker.Default.Subscribe<DailyFreeGoldMessage>(_ => ShowBadge()).AddTo(_whileEnabled);
        ShowBadge();
    }

    private void ShowBadge()
    {
        _badgeDay = Clock.DayNumber;
        BadgeIcon.SetActive(BundleFilters.IsDailyFreeGoldEnable());
    }

    /// <summary>Midnight can pass while the home screen is open.</summary>
    protected override void OnUpdate()
    {
        if (_badgeDay != Clock.DayNumber)
            ShowBadge();
    }

    protected override void OnStart()
    {
        ShowPage(Home, 0, TrackerScene.home);
        _slide?.Complete();
    }

    public void SelectedHome()
    {
        if (!BundleManager.AdLoading)
            ShowPage(Home, 0, TrackerScene.home);
    }

    public void SelectedShop()
    {
        if (BundleManager.AdLoading)
            return;

        if (Shop.Button.Interactable)
            Tracker.SendEvent("gold_mall_pv", ("level_id", ReactStore.Store.Instance.Player.MainLevel.Value));
        MarketController.SetShrink(true);
        ShowPage(Shop, OffsetWidth, TrackerScene.shop);
    }

    private void ShowPage(Tab selected, float pagerX, TrackerScene scene)
    {
        ShowTab(Home, selected == Home);
        ShowTab(Shop, selected == Shop);
        _slide?.Kill();
        _slide = Pager.AnchoredMoveTo(new Vector2(pagerX, 0), SlideSeconds).Unscaled();
        TrackerDataTool.Instance.UpdateTrackScene(scene);
    }

    private void ShowTab(Tab tab, bool isSelected)
    {
        tab.Button.Interactable = !isSelected;
        tab.Icon.Checked = tab.Background.Checked = isSelected;
        tab.Text.Color = isSelected ? SelectedTextColor : UnselectedTextColor;
        tab.Text.SetBorderColor(isSelected ? SelectedOutlineColor : UnselectedOutlineColor);
    }

    protected override void OnDisable() => _whileEnabled.Clear();

    public sealed record Tab(Button Button, SwitchImage Icon, SwitchImage Background, GlyphtexOGUIEntrance Text);
}
