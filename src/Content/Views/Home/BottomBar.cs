/*
 * Builds the bar at the foot of the home screen and the shop page that one of its tabs opens.
 * AddTo makes the shop page first, then the bar and its tabs, because the BottomBarController
 * needs them all. A tap plays a sound and then calls the controller, which holds the pager, the
 * tabs and the market. A tab's look follows the checked state of its images: the plate swaps its
 * sprite, and the icon's event moves and scales icon and text.
 */
using Vantrel.Content.Shop;
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Shop.Markets;

namespace Vantrel.Content.Views.Home;

/// <summary>The foot of the home screen with its two tabs, and the shop page behind the second.</summary>
internal static class BottomBar
{
    /// <summary>
    /// What the page leaves of the design height of 1920, so the bar follows any change of
    /// PageHeight.
    /// </summary>
    private const float Height = 1920 - HomeScreen.PageHeight;
    private const float TabWidth = 540;
    private const float RaiseSeconds = 0.2f;

    private static readonly CardShape _ground = new(new Tone(0x8A67F5, 0x5530C2, 0, 0), 0, Outline: 7);
    private static readonly PlateShape _raisedTab = new(Tone.Gold with { Top = Color.Hex(0xFFF2A8) }, 48, Gleams: false);
    /// <summary>
    /// Stands for the plate of a tab that is not selected: it has a size but paints nothing, so the
    /// plate can be switched without being hidden.
    /// </summary>
    private static readonly PaintedSprite _nothing = new(Vector2.One, static _ => { });

    public static void AddTo(HomeScreen home)
    {
        var market = AddShopPage(home);
        var bar = AddBar(home);
        var homeTab = AddTab(bar, "Home", 270);
        var shopTab = AddTab(bar, "Shop", 810);
        var controller = bar.Add(new BottomBarController
        {
            Home = homeTab,
            Shop = shopTab,
            SelectedOutlineColor = Tone.Gold.Line,
            UnselectedOutlineColor = Tone.Violet.Line,
            Pager = home.Pager,
            BadgeIcon = shopTab.Icon.Node.Badge("!", 156, 26, 42).Node,
            MarketController = market,
        });
        homeTab.Button.OnClick(() => Sounder.Play("Boo")).OnClick(controller.SelectedHome);
        shopTab.Button.OnClick(() => Sounder.Play("Boo")).OnClick(controller.SelectedShop);
        // The bar rises from 280 units below its place as part of the home screen's entry.
        home.Entry.On(bar).OffsetY((0, -280), (0.4f, 0, Ease.OutCubic));
    }

    private static MarketController AddShopPage(HomeScreen home)
    {
        var market = MarketTab.Build(home.ShopPage);
        market.Node.GoldCounter(865, 86, clickable: false, solid: true);
        // The market is told that home has started when the entry ends, not when the page is
        // built.
        home.EntryEnded.Bind(market.OnHomeStarted);
        return market;
    }

    private static Node AddBar(HomeScreen home)
    {
        var bar = home.Content.Node.Part("BottomBar", 540, 1920 - Height / 2, 1080, Height);
        bar.Rect().AnchorAt(new Vector2(0.5f, 0));
        bar.Add(new BannerAdapter { Pager = home.Pager, Market = home.ShopPage.Rect() });
        bar.Halo(540, 60, 1240, 130, Palette.Ink.WithAlpha(0.45f), 14);
        // Reaches 20 units past the bar on either side and 27 below it, which keeps the outline
        // there out of the bar's own area. Its top edge lies at 7, where the rim begins.
        bar.Image(_ground, 540, Height / 2 + 17, 1120, Height + 20).Named("Ground");
        bar.Image(null, 540, 11, 1120, 8).Faded(0.5f).Named("Rim");
        return bar;
    }

    private static BottomBarController.Tab AddTab(Node bar, string name, float x)
    {
        const float Middle = TabWidth / 2;
        var button = bar.Tappable(name, x, Height / 2, TabWidth, Height);
        var plate = button.Face.Image<SwitchImage>(_nothing, Middle, 108, 460, 270).Named("Plate");
        var icon = button.Face.Icon<SwitchImage>(name, Middle, 24, 156);
        var text = button.Face.Label<GlyphtexOGUIEntrance>(name, Middle, 136, 48);
        plate.CheckedSprite = _raisedTab;
        icon.OnCheckedChangeEvent += isSelected => Pose(isSelected, RaiseSeconds);
        // Sets the resting pose in no time, so that a new tab does not shrink visibly. Icon and
        // text must exist by now, since Pose uses both.
        Pose(isSelected: false, 0);
        return new BottomBarController.Tab(button, icon, plate, text);

        void Pose(bool isSelected, float seconds)
        {
            // A resting icon is 0.67 of its size and 46 lower; a selected one has full size and no
            // drop. The text changes less, from 0.8 and 10.
            Move(icon.Rect, isSelected ? 1 : 0.67f, isSelected ? 0 : 46, seconds);
            Move(text.Rect, isSelected ? 1 : 0.8f, isSelected ? 0 : 10, seconds);
        }
    }

    /// <summary>
    /// Scales and shifts the part at the same time. Offsets count upwards, so a drop is negated.
    /// The tween ignores the time scale and is linked to the node it moves.
    /// </summary>
    private static void Move(Rect part, float scale, float drop, float seconds) => Tweens.Sequence()
        .Join(part.Node.ScaleTo(scale, seconds).Ease(Ease.OutBack))
        .Join(part.OffsetTo(new Vector2(0, -drop), seconds).Ease(Ease.OutBack))
        .Unscaled().Link(part.Node);
}
