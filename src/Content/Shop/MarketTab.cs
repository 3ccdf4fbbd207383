using Vantrel.Content.Shop.Cards;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;

namespace Vantrel.Content.Shop;

/// <summary>The home screen's shop page.</summary>
public static class MarketTab
{
    internal const string Scene = "gold_mall_pv";

    private static readonly Template _footer = new("MoreOffers", root =>
        root.Sized(CardParts.Width, 136).Button("More offers", CardParts.Width / 2, 68, Tone.Blue, 560, 128).Named("Footer"));

    /// <summary>Fills a page that is as wide as the screen, and follows its height.</summary>
    public static MarketController Build(Node page)
    {
        var list = Stall(page, out var head);
        var loading = head.Overlay("Loading");
        var error = head.Overlay("Error").Hidden();
        loading.TurningRing(540, 860);
        loading.Label("Loading...", 540, 1010, 56);
        error.Icon("Shop", 540, 700, 280).Filter |= SpriteFilter.Greyed;
        error.Label("The shop is not available right now.", 540, 920, 50).Within(980);
        var retry = error.Button("Try again", 540, 1090, Tone.Green, 460, 150);
        var market = page.Add(new MarketController
        {
            SnapShotList = ShopAssets.ShortList,
            FullShopList = ShopAssets.FullList,
            SnapShotListForExp10GroupBC = ShopAssets.ShortListExp10,
            FullShopListForExp10GroupBC = ShopAssets.FullListExp10,
            Footer = _footer,
            LoadingObject = loading,
            ErrorObject = error,
            ListView = list,
        });
        retry.OnClick(market.Retry);
        return market;
    }

    /// <summary>
    /// Builds the ground, the list, and the awning under which the list scrolls.
    /// <paramref name="head"/> is a layer fixed to the page's top; positions on it are those of the screen.
    /// </summary>
    internal static ShopListView Stall(Node page, out Node head, float overhang = 0)
    {
        Hanging(page, "Ground").Backdrop(Backgrounds.Shop);
        var list = page.ShopList(new Edges(0, 150, 0, -overhang), new Edges(0, 118, 0, 90 + overhang), Scene);
        head = Hanging(page, "Head");
        head.Picture("Awning", 540, 155);
        head.Part("Cloth", 540, 110, 1080, 220).Add<Blocker>();
        head.Label("Shop", 60, 86, 84, Tone.Red).Left();
        return list;
    }

    private static Node Hanging(Node page, string name)
    {
        var layer = new Node(name, page).Sized(CanvasMetrics.ReferenceSize.X, CanvasMetrics.ReferenceSize.Y).Rect();
        layer.AnchorAt(layer.Pivot = new Vector2(0.5f, 1));
        return layer.Node;
    }
}
